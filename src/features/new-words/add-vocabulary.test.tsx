import { create, toBinary } from '@bufbuild/protobuf';
import { expect, test, vi } from 'vitest';
import { RespOfAddUnknownsVocsSchema } from '~/data/messages';
import { NewWordUtil } from '~/data/new-word-util';
import { TestService } from '~/data/service.testing';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { OKToast } from '~/kit/toasts/ok-toast';
import { Signal } from '~/toolkit/signal';
import { middle, show, tap, tapFirst, until } from '~/toolkit/touch.testing';
import { AddVocabulary } from './add-vocabulary';
import { addToNewWords, newWords } from './new-words-book';

const answer = (errNo: number, errTips: string): HostMap => ({
  status_code: 200,
  body: toBinary(RespOfAddUnknownsVocsSchema, create(RespOfAddUnknownsVocsSchema, { errNo, errTips })),
});

let vocId = 100n;

function showButton(inUnknownList: number) {
  vocId++;
  const host = RecordingHost.install();
  const onChange = vi.fn();
  const box = show(
    <OKToast>
      <AddVocabulary vocId={vocId} inUnknownList={inUnknownList} position="card" onAddOrRemoveNewWord={onChange} />
    </OKToast>,
  );
  const button = box.querySelector('[role=button]') as Element;
  return { host, onChange, box, button, label: () => button.getAttribute('aria-label') };
}

test.each([
  ['adds a word', 0, 'add_unknown_vocs', 1, '已添加至生词本', 'add_to_new_words_book', '从生词本移除'],
  ['removes a word', 2, 'remove_unknown_vocs', 0, '已从生词本移除', 'remove_from_new_words_book', '添加至生词本'],
])('a double tap on the button %s with a single request', async (_, mark, path, result, toast, event, label) => {
  const shownButton = showButton(mark);
  const secondTap = new Signal();
  shownButton.host.answers['wj_network send'] = async () => {
    await secondTap.reached;
    return answer(0, '');
  };
  await tap(...middle(shownButton.button));
  await tap(...middle(shownButton.button));
  secondTap.complete();
  await until(() => shownButton.box.textContent?.includes(toast));
  const requests = shownButton.host.argumentsOf('wj_network send') as HostMap[];
  expect(requests.map(({ url }) => new URL(url as string).pathname)).toEqual([`/qel/client/v2/${path}`]);
  expect(shownButton.onChange.mock.calls).toEqual([[result]]);
  expect(shownButton.label()).toBe(label);
  expect(shownButton.host.argumentsOf('applog onEventV3')).toEqual([
    { event: 'click_button', extJsonStr: JSON.stringify({ button_type: event, position: 'card' }) },
  ]);
});

test.each([
  ['a refusal with a reason', answer(5, '生词本已满'), '生词本已满'],
  ['a refusal without a reason', answer(5, ''), '请稍后重试'],
  ['a missing answer', { status_code: 0 }, '请稍后重试'],
])('%s shows a toast and changes nothing, and the button still works', async (_, response, toast) => {
  const { host, onChange, box, button, label } = showButton(0);
  host.answers['wj_network send'] = response;
  await tap(...middle(button));
  await until(() => box.textContent?.includes(toast));
  await tap(...middle(button));
  await until(() => host.argumentsOf('wj_network send').length === 2);
  expect(onChange).not.toHaveBeenCalled();
  expect(label()).toBe('添加至生词本');
});

test('a word put into the new-words book is marked wherever it shows, but only for that learner', async () => {
  const client = new TestClient();
  client.answers.AddUnknownVocs = {};
  const button = <AddVocabulary vocId={8n} inUnknownList={0} />;
  await client.show(
    <>
      {button}
      {button}
    </>,
  );
  const labels = () => [...client.box.querySelectorAll('[role=button]')].map(({ ariaLabel }) => ariaLabel);
  const countsAgain = await tapFirst(...middle(client.find('添加至生词本')));
  await until(() => String(labels()) === '从生词本移除,从生词本移除');
  expect(countsAgain(390)).toBe(false);

  await client.signIn(2n);
  await until(() => String(labels()) === '添加至生词本,添加至生词本');
  const release = client.holdAnswers();
  const saving = addToNewWords([8n]);
  await client.signIn(3n);
  release();
  await saving;
  expect(newWords.has(8n, 0)).toBe(false);
});

test('if several words are put into the new-words book together, each counts as new', async () => {
  const service = new TestService();
  service.host.platform = 'ios';
  service.answers.AddUnknownVocs = {};
  await NewWordUtil.resetNewWordCount();
  await addToNewWords([11n, 12n, 13n]);
  await until(async () => (await NewWordUtil.getNewWordCount()) === 3);
});
