import { useState } from 'react';
import { KivoCupertinoSwitch } from '~/kit/switch';
import type { Gallery } from './exhibit';

const rowStyle = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', padding: '8px 16px' };

function Row({ refuses, isOn = false }: { refuses?: boolean; isOn?: boolean }) {
  const [value, setValue] = useState(isOn);
  return (
    <div style={rowStyle}>
      自动加入生词本
      <KivoCupertinoSwitch
        aria-label="自动加入生词本"
        value={value}
        activeColor="var(--accent)"
        onChanged={(wanted) => !refuses && setValue(wanted)}
      />
    </div>
  );
}

export default {
  title: 'Switch',
  exhibits: [
    { name: 'Off', show: () => <Row /> },
    { name: 'On', show: () => <Row isOn /> },
    { name: 'Its owner refuses each change', show: () => <Row refuses /> },
    {
      name: "Can't be switched",
      note: 'It looks as any other.',
      show: () => (
        <div style={rowStyle}>
          每日提醒
          <KivoCupertinoSwitch aria-label="每日提醒" value activeColor="var(--accent)" />
        </div>
      ),
    },
  ],
} satisfies Gallery;
