import type { ReactNode } from 'react';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import type { Gallery } from './exhibit';

const room = (button: ReactNode) => <div style={{ padding: '8px 20px' }}>{button}</div>;

export default {
  title: 'Buttons',
  exhibits: [
    { name: 'Main button', show: () => room(<KivoCornflowerButton text="确认保存" />) },
    { name: 'Disabled', show: () => room(<KivoCornflowerButton text="提交" isEnabled={false} />) },
    {
      name: 'Secondary',
      show: () => room(<KivoCornflowerButton text="再学一遍" backgroundColor="#F1F3F6" textColor="#32374E" />),
    },
    {
      name: 'Secondary, disabled',
      show: () =>
        room(<KivoCornflowerButton text="再学一遍" isEnabled={false} backgroundColor="#F1F3F6" textColor="#32374E" />),
    },
    { name: 'In a list', show: () => room(<KivoCornflowerButton text="兑换" width={68} height={32} fontSize={14} />) },
    { name: 'Without a text', show: () => room(<KivoCornflowerButton />) },
    {
      name: 'Text too long',
      show: () =>
        room(<KivoCornflowerButton text="A text that finds no room on it" width={160} textPadding="0 16px" />),
    },
  ],
} satisfies Gallery;
