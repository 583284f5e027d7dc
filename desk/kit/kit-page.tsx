import { useState } from 'react';
import { HostWindow } from '~/host/window';
import '~/kit/theme.css';
import { OKToast } from '~/kit/toasts/ok-toast';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { useValue } from '~/toolkit/notifier';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import type { Exhibit, Gallery } from './exhibit';
import styles from './kit-page.module.css';

const modules = import.meta.glob<Gallery>('./*.exhibits.tsx', { eager: true, import: 'default' });
const galleries = Object.values(modules).sort((a, b) => a.title.localeCompare(b.title));

/** The widgets in their states, live, in galleries. `?gallery=` names the gallery to begin with. */
export function KitPage() {
  return (
    <OKToast>
      <Navigator
        ref={(navigator) => {
          if (navigator) HostWindow.onBack(() => navigator.maybePop());
        }}
        initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => <Galleries /> })}
      />
    </OKToast>
  );
}

function Galleries() {
  const wanted = new URLSearchParams(location.search).get('gallery');
  const [gallery, setGallery] = useState(galleries.find(({ title }) => title === wanted) ?? galleries[0]);
  return (
    <div className={styles.page}>
      <nav className={styles.titles}>
        {galleries.map((each) => (
          <KivoGestureDetector
            key={each.title}
            className={each === gallery ? styles.chosen : styles.title}
            onTap={() => setGallery(each)}
          >
            {each.title}
          </KivoGestureDetector>
        ))}
        <SafeAreas />
      </nav>
      <div className={styles.exhibits}>
        <KivoSingleChildScrollView key={gallery?.title}>
          {gallery?.exhibits.map((exhibit) => (
            <Stand key={exhibit.name} exhibit={exhibit} />
          ))}
        </KivoSingleChildScrollView>
      </div>
    </div>
  );
}

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Gives the phone a notch and a home bar, or takes them away. */
function SafeAreas() {
  const hasNotch = useValue(windowMetrics).padding.top > 0;
  return (
    <KivoGestureDetector
      className={styles.safeAreas}
      role="checkbox"
      aria-checked={hasNotch}
      onTap={() => void window.desk?.set({ insets: hasNotch ? noInsets : { ...noInsets, top: 44, bottom: 34 } })}
    >
      {hasNotch ? '☑' : '☐'} Safe areas
    </KivoGestureDetector>
  );
}

function Stand({ exhibit: { name, note, show, height, dark } }: { exhibit: Exhibit }) {
  return (
    <section className={styles.stand}>
      <h2>{name}</h2>
      {note && <p>{note}</p>}
      <div className={dark ? styles.dark : styles.light} style={{ height }}>
        {show()}
      </div>
    </section>
  );
}
