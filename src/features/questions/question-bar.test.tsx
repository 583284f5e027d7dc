import { expect, test } from 'vitest';
import '~/kit/theme.css';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { QuestionBar } from './question-bar';

test('a question takes no taps where it is scrolled under the bar', async () => {
  const pressed: string[] = [];
  const box = show(
    <>
      <KivoGestureDetector style={{ height: '100%' }} onTap={() => pressed.push('question')} />
      <QuestionBar
        title="title"
        position="1/3"
        settingsLabel="settings"
        onSettings={() => pressed.push('settings')}
        onBackPressed={() => {}}
      />
    </>,
  );
  await tap(...middle(box.querySelector('h1')));
  await tap(...middle(box.querySelector('[aria-label=settings]')));
  expect(pressed).toEqual(['settings']);
});
