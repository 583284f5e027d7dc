import { expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { ScriptLanguage } from '../video/script-language';
import { scriptLanguageDiscover } from '../video/video-script-language-notifier';
import { scriptNotifierOf } from './script-notifier-of';

test('a word search uses the subtitle setting that it is given, or else shows both languages', async () => {
  new TestService();
  await scriptLanguageDiscover.save(ScriptLanguage.NONE);
  expect(scriptNotifierOf(new SmartBundle({ video_notifier_script: scriptLanguageDiscover }))).toBe(
    scriptLanguageDiscover,
  );
  for (const bundle of [{}, { video_notifier_script: 'ScriptLanguage.NONE' }]) {
    expect(scriptNotifierOf(new SmartBundle(bundle)).value).toBe(ScriptLanguage.ZH_EN);
  }
});
