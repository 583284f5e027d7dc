import { expect, test } from 'vitest';
import { RecordingHost } from './host.testing';
import { ShareMethodChannel } from './share';

const page = { title: 'Kivo', webUrl: 'https://a.example', summary: 'Words' };

test.each([
  [
    'a web page is shared with its picture at 300x300',
    { ...page, imgUrl: 'https://a.example/p.png' },
    { ...page, contentType: 4, imgUrl: 'https://a.example/p.png~300x300.jpg' },
  ],
  [
    'the address of a picture stays as it is if it already names a size',
    { ...page, imgUrl: 'p~9x9.png' },
    { ...page, contentType: 4, imgUrl: 'p~9x9.png' },
  ],
  [
    'a web page without a picture is shared without one',
    { ...page, imgUrl: '' },
    { ...page, contentType: 4, imgUrl: '' },
  ],
  [
    'without a web page, only the title is shared',
    { title: 'Kivo', webUrl: '', imgUrl: 'p.png' },
    { title: 'Kivo', contentType: 0 },
  ],
])('%s', async (_, content, sent) => {
  const host = RecordingHost.install();
  host.answers['share do_share'] = true;
  expect(await ShareMethodChannel.doShare(1, content)).toBe(true);
  expect(host.argumentsOf('share do_share')).toEqual([{ shareType: 1, ...sent }]);
});

test('without a web page and a title, nothing is shared', async () => {
  const host = RecordingHost.install();
  expect(await ShareMethodChannel.doShare(1, { title: '', imgUrl: 'p.png' })).toBeNull();
  expect(host.calls).toEqual([]);
});
