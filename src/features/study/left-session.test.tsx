import { create, type MessageInitShape } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { RespOfNextStudyUnitSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { Signal } from '~/toolkit/signal';
import { studyPager } from './opened-pager';
import { VideoFirstLoading } from './video-first-loading';

const word = { vocId: 7n, vocabulary: 'silent', explains: ['adj. 寂静的'] };
const unit: MessageInitShape<typeof RespOfNextStudyUnitSchema> = {
  taskType: 1,
  currentPackId: 1,
  nextTaskType: 1,
  videoUnit: { vocMeta: word },
};
const exercises = { taskType: 2, currentPackId: 1, exerciseUnit: { exerciseList: [] } };

test.each<[string, object, () => ReactNode, string[]]>([
  [
    'the first word still loads',
    unit,
    () => <VideoFirstLoading bundle={new SmartBundle({ book_id: 1 })} />,
    ['退出学习'],
  ],
  [
    'the questions after a word still load',
    exercises,
    () => studyPager(new SmartBundle({ isNewUserLanding: false, response: create(RespOfNextStudyUnitSchema, unit) })),
    ['认识', '返回'],
  ],
])('a learner who leaves the session while %s stays on the home page', async (_, answer, page, presses) => {
  const client = new TestClient();
  client.answers.NextStudyUnit = answer;
  await client.show(<p>home</p>);
  const release = client.holdAnswers();
  client.open(page());
  for (const button of presses) await client.press(button);
  await client.press('离开');
  release();
  await client.seeNoMore('离开');
  await untilStill(client.box);
  expect(client.text).toBe('home learn');
});

test('taps on 返回 and the back key, on a word that didn’t load, ask only once about leaving on a slow phone', async () => {
  const client = new TestClient();
  const response = create(RespOfNextStudyUnitSchema, unit);
  await client.show(studyPager(new SmartBundle({ isNewUserLanding: false, response })));
  await client.press('认识');
  await client.see('点击重试');
  const { reached, complete } = new Signal();
  client.host.answers['common getAppSettingItemByKey'] = () => reached.then(() => null);
  const buttons = () => [...client.box.querySelectorAll('[role=button]')];
  // Not the arrow in the title bar, which has the same name, but no text.
  const pressBack = () => client.press(() => buttons().find(({ textContent }) => textContent === '返回') ?? null);
  await pressBack();
  await pressBack();
  await client.navigator.maybePop();
  complete();
  await client.see('离开');
  expect(client.navigator.routes).toHaveLength(2);
});
