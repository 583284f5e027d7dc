import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { TickerMode } from '~/toolkit/animation/ticker';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ListView } from '~/toolkit/scrolling/list-view';
import { Signal } from '~/toolkit/signal';
import { frame, moveAsInLife, show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { lifecycle } from '~/toolkit/window';
import type { Desk } from '~desk/host/desk';
import { startFreshDesk } from '~desk/host/start';
import { AdvancedImage, type AdvancedImageProps } from './advanced-image';

let desk: Desk;
beforeEach(async () => {
  vi.restoreAllMocks();
  desk = await startFreshDesk();
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

/** Waits until a picture has failed, which is written to the console. */
const whenFailed = () => until(() => vi.mocked(console.log).mock.calls.length);

/** Makes a picture, and gives an address to fetch it from. `padding` is the number of bytes to add to its file. */
async function publishPicture(padding = 0): Promise<string> {
  const canvas = new OffscreenCanvas(80, 40);
  canvas.getContext('2d')?.fillRect(0, 0, 80, 40);
  return URL.createObjectURL(new Blob([await canvas.convertToBlob(), new Uint8Array(padding)]));
}

const countFetches = () => desk.calls.filter(({ method }) => method === 'fetchImage').length;
const countPictures = (box: ParentNode) => box.querySelectorAll('img').length;
const whenShown = (box: ParentNode, count = 1) => until(() => countPictures(box) === count);

/** Shows a widget, and gives its box and a function that puts another widget in its place. */
function showChanging(first: ReactNode): [HTMLElement, (next: ReactNode) => Promise<number>] {
  let change!: (next: ReactNode) => Promise<number>;
  class Changing extends StatefulWidget {
    private _content = first;
    override initState() {
      change = (next) => {
        this.setState(() => {
          this._content = next;
        });
        return frame();
      };
    }
    override build() {
      return this._content;
    }
  }
  return [show(<Changing />), change];
}

test.each([
  ['bytes', 0],
  ['a file', 300_000],
])('a picture that the host gives as %s is fetched once, fades in, and later shows at once', async (_, padding) => {
  const url = await publishPicture(padding);
  const animate = vi.spyOn(Element.prototype, 'animate');
  const box = show(
    <>
      <AdvancedImage url={url} width={30} height={30} fit="cover" />
      <AdvancedImage url={url} urlList={[url]} useFadeAnimation={false} />
    </>,
  );
  expect(box.firstElementChild?.clientHeight).toBe(30);
  await whenShown(box, 2);
  expect(animate.mock.contexts).toEqual([box.querySelector('img')]);
  expect(box.querySelector('img')?.getBoundingClientRect()).toMatchObject({ width: 30, height: 30 });

  const image = show(<AdvancedImage url={url} />).querySelector('img');
  expect([image?.complete, image?.naturalWidth]).toEqual([true, 80]);
  expect(animate).toHaveBeenCalledOnce();
  expect(countFetches()).toBe(1);
});

test.each<[string, string, Partial<AdvancedImageProps>]>([
  ['keeps its placeholder', 'waiting', { placeHolder: 'waiting', error: 'failed' }],
  ['shows its error if it has no placeholder', 'failed', { error: 'failed' }],
  [
    'shows what errorWidgetBuilder makes, and not its error',
    'built',
    { error: 'failed', errorWidgetBuilder: (_, error) => error instanceof Error && 'built' },
  ],
  ['leaves its place empty by default', '', {}],
])('a picture that can’t be loaded %s', async (_, remains, props) => {
  for (const url of ['/no-such-picture.webp', '/package.json', '']) {
    vi.mocked(console.log).mockClear();
    const box = show(<AdvancedImage url={url} {...props} />);
    expect(box.textContent).toBe(props.placeHolder ?? '');
    await whenFailed();
    await frame();
    expect([box.textContent, countPictures(box)]).toEqual([remains, 0]);
  }
});

test('a picture that failed appears everywhere once it has loaded in one place, and holds up no other', async () => {
  const url = await publishPicture();
  desk.presetAnswer('wj_image', 'fetchImage', { data: new Uint8Array(99) });
  const box = show(<AdvancedImage url={url} error="failed" />);
  await until(() => box.textContent === 'failed');
  const others = await Promise.all([publishPicture(), publishPicture(), publishPicture()]);
  const list = show(['/package.json', ...others, url].map((each) => <AdvancedImage key={each} url={each} />));
  await whenShown(list, 4);
  expect([countPictures(box), box.textContent]).toEqual([1, '']);
});

test('a covered page fetches no picture, and tries a failed one again when it comes back', async () => {
  const url = await publishPicture();
  const picture = <AdvancedImage url={url} />;
  const page = (isSeen: boolean) => (
    <TickerMode enabled={isSeen}>
      <TickerMode enabled>{picture}</TickerMode>
    </TickerMode>
  );
  const [box, change] = showChanging(page(false));
  await frame();
  expect(countFetches()).toBe(0);
  desk.set({ connectivity: 'none' });
  await change(page(true));
  expect(countFetches()).toBe(1);
  await whenFailed();
  desk.set({ connectivity: 'wifi' });
  await change(page(false));
  await change(page(true));
  await whenShown(box);
});

test('when the network changes, a failed picture loads again, even if the change came during the load', async () => {
  desk.set({ connectivity: 'none' });
  const box = show(<AdvancedImage url={await publishPicture()} error="failed" />);
  await until(() => box.textContent === 'failed');
  desk.set({ connectivity: 'wifi' });
  await whenShown(box);

  desk.presetAnswer('wj_image', 'fetchImage', async () => {
    await frame();
    desk.set({ connectivity: 'mobile' });
    throw new Error('The network has gone');
  });
  await whenShown(show(<AdvancedImage url={await publishPicture()} />));
});

test('a failed picture loads again when the learner comes back to the client', async () => {
  desk.presetAnswer('wj_image', 'fetchImage', { data: new TextEncoder().encode('<html>Welcome to our café</html>') });
  const box = show(<AdvancedImage url={await publishPicture()} error="failed" />);
  await until(() => box.textContent === 'failed');
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  await whenShown(box);
});

test('when the network changes, all failed pictures load again', async () => {
  const urls = await Promise.all([publishPicture(), publishPicture()]);
  for (const _ of urls) desk.presetAnswer('wj_image', 'fetchImage', new Error('The network has gone'));
  const box = show(urls.map((url) => <AdvancedImage key={url} url={url} error="failed" />));
  await until(() => box.textContent === 'failedfailed');
  desk.set({ connectivity: 'mobile' });
  await whenShown(box, 2);
});

test('a list that is flung fetches only the pictures at which it slows down', async () => {
  await moveAsInLife();
  const controller = new ScrollController();
  const url = await publishPicture();
  const row = (index: number) => (
    <div style={{ height: 100 }}>
      <AdvancedImage url={`${url}#${index}`} />
    </div>
  );
  const box = show(<ListView controller={controller} itemCount={1000} itemBuilder={row} />);
  await until(() => countPictures(box) > 8);
  const fetchesAtRest = countFetches();
  controller.position.goBallistic(8000);
  await until(() => !controller.position.isScrolling.value);
  const topRow = Math.floor(controller.position.pixels / 100);
  await until(() => box.querySelectorAll('img').length > 8);
  expect(topRow).toBeGreaterThan(30);
  expect(countFetches() - fetchesAtRest).toBeLessThan(topRow - 10);
});

test('at most two pictures are decoded at a time, and only those that are still wanted', async () => {
  const decode = HTMLImageElement.prototype.decode;
  let [running, mostAtOnce] = [0, 0];
  const decodeSpy = vi.spyOn(HTMLImageElement.prototype, 'decode').mockImplementation(async function (
    this: HTMLImageElement,
  ) {
    mostAtOnce = Math.max(mostAtOnce, ++running);
    // Holds the first picture until a second one comes. On a busy machine, the first could be done before that.
    await until(() => mostAtOnce > 1);
    await decode.call(this);
    running--;
  });
  const urls = await Promise.all(Array.from({ length: 6 }, () => publishPicture()));
  const list = (wanted: string[]) => wanted.map((url) => <AdvancedImage key={url} url={url} />);
  await whenShown(show(list(urls)), 6);
  expect(mostAtOnce).toBe(2);

  decodeSpy.mockClear();
  const lateUrl = await publishPicture();
  const [box, change] = showChanging(list([lateUrl]));
  await change(null);
  await until(() => desk.calls.at(-1)?.answer);
  await frame();
  expect(decodeSpy).not.toHaveBeenCalled();
  await change(list([lateUrl]));
  await whenShown(box);
  expect(countFetches()).toBe(8);
});

test.each([
  [false, 'the placeholder'],
  [true, 'the old picture'],
])('with gaplessPlayback %s, %s shows while the next picture loads', async (gapless) => {
  const [first, second] = [await publishPicture(), await publishPicture(1)];
  const picture = (url: string) => <AdvancedImage url={url} gaplessPlayback={gapless} placeHolder="waiting" />;
  const [box, change] = showChanging(picture(first));
  await whenShown(box);
  const { src } = box.querySelector('img') as HTMLImageElement;
  const answerSignal = new Signal();
  desk.presetAnswer('wj_image', 'fetchImage', async () => {
    await answerSignal.reached;
    return { data: new Uint8Array(await (await fetch(second)).arrayBuffer()) };
  });
  await change(picture(second));
  expect([box.querySelector('img')?.src, box.textContent]).toEqual(gapless ? [src, ''] : [undefined, 'waiting']);
  answerSignal.complete();
  await until(() => ![undefined, src].includes(box.querySelector('img')?.src));
});

test('when pictures take too much memory, those that nobody shows are dropped, the oldest first', async () => {
  const urls = await Promise.all([8_200_000, 8_200_000, 8_200_000, 0].map(publishPicture));
  const [box, change] = showChanging(null);
  const showEach = async (each: (string | undefined)[]) => {
    for (const url of each) {
      await change(<AdvancedImage url={url as string} />);
      await whenShown(box);
    }
    return countFetches();
  };
  expect(await showEach(urls)).toBe(4);
  expect(await showEach([urls[1], urls[2]])).toBe(4);
  expect(await showEach([urls[0]])).toBe(5);
});
