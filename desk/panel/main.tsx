import '@fontsource/montserrat/400.css';
import '@fontsource/montserrat/500.css';
import '@fontsource/montserrat/600.css';
import { useCallback, useState } from 'react';
import { runApp } from '~/toolkit/app';
import type { Desk } from '../host/desk';
import { keepInAddress } from '../host/settings';
import { Controls } from './controls';
import { Log } from './log';
import css from './panel.module.css';
import { PhoneFrame } from './phone-frame';

function Panel() {
  const [desk, setDesk] = useState<Desk | null>(null);
  const onStart = useCallback((started: Desk) => {
    window.desk = started;
    keepInAddress(started.phone.settings);
    setDesk(started);
  }, []);

  return (
    <main className={css.panel}>
      <PhoneFrame desk={desk} onStart={onStart} />
      {desk && <Controls desk={desk} />}
      {desk && <Log desk={desk} />}
    </main>
  );
}

runApp(document.getElementById('panel') as HTMLElement, <Panel />);
