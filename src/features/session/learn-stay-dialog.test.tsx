import { afterEach, expect, test, vi } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { showDialog } from '~/kit/dialogs/show-dialog';
import type { Navigator } from '~/toolkit/navigation/navigator';
import { until } from '~/toolkit/touch.testing';
import { LearnStayDialog } from './learn-stay-dialog';
import { VideoFirstLoadingState } from './video-first-loading-state';

afterEach(() => {
  VideoFirstLoadingState.isNewUserLanding = false;
});

test.each([
  [
    'a tap on 继续学习 calls only the listener for staying',
    { isNew: false, button: '继续学习', question: '一鼓作气学完今日单词效果最佳哦，确定要提前离开？' },
    'learning_quit_text',
  ],
  [
    'a new learner is reminded of the coins, and a tap on 离开 calls only the listener for leaving',
    { isNew: true, button: '离开', question: '完成学习，即可得到2000奖学金，真的要离开吗？' },
    'learning_quit_anchor',
  ],
])('%s', async (_, { isNew, button, question }, content) => {
  VideoFirstLoadingState.isNewUserLanding = isNew;
  const client = new TestClient();
  const [stay, leave] = [vi.fn(), vi.fn()];
  await client.show('study');
  void showDialog(client.navigator as Navigator, {
    builder: () => <LearnStayDialog coin={2000} positiveListener={stay} negativeListener={leave} />,
  });
  await until(() => client.find(question));
  await client.press(button);
  await until(() => stay.mock.calls.length + leave.mock.calls.length);
  expect([stay.mock.calls.length, leave.mock.calls.length]).toEqual(isNew ? [0, 1] : [1, 0]);
  expect(client.loggedEvents('notice_popup_show')).toEqual([{ content }]);
  expect(client.loggedEvents(isNew ? 'notice_popup_fail' : 'notice_popup_success')).toEqual([{ content }]);
});
