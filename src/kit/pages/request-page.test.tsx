import { afterEach, beforeEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { setErrorHook } from '~/toolkit/errors';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { frame, middle, show, tap, until } from '~/toolkit/touch.testing';
import { untilStill } from '../rest.testing';
import { KivoRequestPageState } from './request-page';

interface Request {
  answer(text: string | null): void;
  fail(error: unknown): void;
}

let requests: Request[];
let builtTexts: string[];
let page: WordPage;
let errors: unknown[];
let previousErrorHook: ReturnType<typeof setErrorHook>;

beforeEach(() => {
  RecordingHost.install().answers['connectivity check'] = 'wifi';
  requests = [];
  builtTexts = [];
  errors = [];
  previousErrorHook = setErrorHook(({ error }) => errors.push(error));
});
afterEach(() => setErrorHook(previousErrorHook));

class WordPage extends KivoRequestPageState<object, string> {
  override initState() {
    page = this;
    super.initState();
  }
  override createRequestFuture() {
    return new Promise<string | null>((answer, fail) => requests.push({ answer, fail }));
  }
  override buildResponseWidget(text: string) {
    builtTexts.push(text);
    return <p>{text}</p>;
  }
}

const pageText = () => document.querySelector('main')?.textContent;
const routeTo = (widget: React.ReactNode) => new BackGestureCustomerPageRoute({ builder: () => widget });

test('the answer replaces the loading bar, and stays during a refresh with showLoading false', async () => {
  const box = show(<WordPage />);
  expect(box.querySelector('[role=status]')).not.toBeNull();
  requests[0]?.answer('abandon');
  await frame();
  expect(pageText()).toBe('abandon');
  page.refreshPage({ showLoading: false });
  await frame();
  expect(pageText()).toBe('abandon');
  page.refreshPage();
  await frame();
  expect(pageText()).toBe('');
});

test('an answer to an earlier request that comes late changes nothing', async () => {
  show(<WordPage />);
  page.refreshPage();
  requests[1]?.answer('new');
  await frame();
  requests[0]?.answer('old');
  await frame();
  expect(pageText()).toBe('new');
  page.refreshPage({ showLoading: false });
  page.refreshPage({ showLoading: false });
  requests[2]?.fail(new Error('old'));
  requests[3]?.answer('newest');
  await frame();
  expect(builtTexts).toEqual(['new', 'newest']);
});

test.each([
  ['without an answer', (request?: Request) => request?.answer(null), '呀，服务器开小差了'],
  ['with an exception', (request?: Request) => request?.fail(new Error('broken')), '呀，服务器开小差了'],
  ['with a thrown text', (request?: Request) => request?.fail('该词书已下架'), '该词书已下架'],
])('a request that ends %s shows a placeholder with a retry button', async (_, end, title) => {
  const box = show(<WordPage />);
  end(requests[0]);
  await frame();
  expect(box.querySelector('h2')?.textContent).toBe(title);
  const buttons = [...box.querySelectorAll('main [role=button]')];
  await tap(...middle(buttons.find((button) => button.textContent === '点击重试') ?? null));
  requests[1]?.answer('abandon');
  await until(() => pageText() === 'abandon');
});

test('an answer that comes after the learner has left the page is dropped', async () => {
  let navigator!: Navigator;
  const box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => routeTo('home')}
    />,
  );
  navigator.push(routeTo(<WordPage />));
  await untilStill(box);
  await tap(...middle(document.querySelector('[aria-label=返回]')));
  await until(() => pageText() === undefined);
  requests[0]?.answer('abandon');
  await frame();
  expect(builtTexts).toEqual([]);
  expect(errors).toEqual([]);
});
