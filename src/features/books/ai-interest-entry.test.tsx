import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { UserVocPackagePlanSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import '~/kit/theme.css';
import { until } from '~/toolkit/touch.testing';
import { AIInterestEntry } from './ai-interest-entry';

const interestNames = ['国际新闻与时事评论', '旅行', '动物', '音乐'];

test('the row shows the learner’s first two interests, and changes only once a new choice is saved', async () => {
  const client = new TestClient();
  const plan = create(UserVocPackagePlanSchema, {
    smartTags: interestNames.map((tagText, tagId) => ({ tagId, tagText, selected: Number(tagId < 3) })),
  });
  let isAccepted = false;
  await client.show(<AIInterestEntry plan={plan} interestSelectedOKCallback={async () => isAccepted} />);
  const shownInterests = () =>
    [...client.box.querySelectorAll('[class*=label] + span > span')].map((e) => e.textContent);
  expect(shownInterests()).toEqual(interestNames.slice(0, 2));

  const leaveFirstOut = async () => {
    await client.press('我的学习兴趣');
    await client.press(() => client.box.querySelector('[role=checkbox]'));
    await until(() => client.box.querySelectorAll('[aria-checked=false]').length === 2);
    await client.press('我选好了');
  };
  await leaveFirstOut();
  await client.press('关闭');
  await until(() => !client.find('我选好了'));
  expect(shownInterests()).toEqual(interestNames.slice(0, 2));

  isAccepted = true;
  await leaveFirstOut();
  await until(() => String(shownInterests()) === '旅行,动物');
});

test('if new interests couldn’t be saved, choosing the old ones again still sends them', async () => {
  const client = new TestClient();
  const plan = create(UserVocPackagePlanSchema, { smartTags: [{ tagId: 1, tagText: '旅行', selected: 1 }] });
  const answers = [false, true];
  await client.show(<AIInterestEntry plan={plan} interestSelectedOKCallback={async () => answers.shift() ?? false} />);
  await client.press('我的学习兴趣');
  const chip = () => client.box.querySelector('[role=checkbox]');
  for (const isChosen of ['false', 'true']) {
    await client.press(chip);
    await until(() => chip()?.getAttribute('aria-checked') === isChosen);
    await client.press('我选好了');
  }
  await client.seeNoMore('我选好了');
  expect(answers).toEqual([]);
});
