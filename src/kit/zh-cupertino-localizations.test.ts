import { expect, test } from 'vitest';
import { ZhCupertinoLocalizations as labels } from './zh-cupertino-localizations';

test('a date is written as weekday, month and day, the day padded to two characters', () => {
  expect(labels.datePickerMediumDate(new Date(2021, 0, 5))).toBe('二 一 5 ');
  expect(labels.datePickerMediumDate(new Date(2023, 11, 31))).toBe('日 十二 31');
});
