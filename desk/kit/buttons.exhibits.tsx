import type { ReactNode } from 'react';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import type { Gallery } from './exhibit';

const withMargin = (button: ReactNode) => <div style={{ padding: '8px 20px' }}>{button}</div>;

export default {
  title: 'Buttons',
  exhibits: [
    { name: 'Main button', show: () => withMargin(<KivoCornflowerButton text="确认保存" />) },
    { name: 'Disabled', show: () => withMargin(<KivoCornflowerButton text="提交" isEnabled={false} />) },
    {
      name: 'Secondary',
      show: () => withMargin(<KivoCornflowerButton text="再学一遍" backgroundColor="#F1F3F6" textColor="#32374E" />),
    },
    {
      name: 'Secondary, disabled',
      show: () =>
        withMargin(
          <KivoCornflowerButton text="再学一遍" isEnabled={false} backgroundColor="#F1F3F6" textColor="#32374E" />,
        ),
    },
    {
      name: 'In a list',
      show: () => withMargin(<KivoCornflowerButton text="兑换" width={68} height={32} fontSize={14} />),
    },
    { name: 'Without a text', show: () => withMargin(<KivoCornflowerButton />) },
    {
      name: 'Text too long',
      show: () =>
        withMargin(<KivoCornflowerButton text="A text that finds no room on it" width={160} textPadding="0 16px" />),
    },
  ],
} satisfies Gallery;
