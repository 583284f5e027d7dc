import { afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { HostValue } from '~/host/port';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { setTargetPlatform } from '~/toolkit/platform';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { kivoShowModalBottomSheet } from '../dialogs/bottom-sheet';
import { untilStill } from '../rest.testing';
import { OKToast } from '../toasts/ok-toast';
import { ImagePickerWidget } from './image-picker';

afterEach(() => setTargetPlatform('other'));

const camera = '拍摄';
const album = '从相册选择';
const cameraDenied = Object.assign(new Error(), { code: 'camera_access_denied' });
const albumDenied = Object.assign(new Error(), { code: 'photo_access_denied' });

type Platform = 'ios' | 'android';

test.each<[string, row: string, Platform, answer: HostValue | Error, images: unknown[], told: string]>([
  ['a picture from the camera may be a gif', camera, 'ios', '/pictures/1.2.gif', ['1.2.gif'], ''],
  ['leaving the camera without a picture gives the page null, and no message', camera, 'ios', null, [null], ''],
  [
    'if an iPhone denies access to the camera, a dialog says how to allow it',
    camera,
    'ios',
    cameraDenied,
    [],
    '请在设备的"设置-隐私-相机"选项中，允许访问您的相机',
  ],
  [
    'if an Android phone denies access to the camera, the learner is told nothing',
    camera,
    'android',
    cameraDenied,
    [],
    '',
  ],
  ['a picture from the album may be called my.gif.jpg', album, 'android', '/pictures/my.gif.jpg', ['my.gif.jpg'], ''],
  ['a gif from the album is refused with a toast', album, 'android', '/pictures/1.2.gif', [], '不支持的图片格式'],
  ['if the album gives no picture, a toast says so', album, 'android', null, [], '相册获取失败'],
  [
    'if an iPhone denies access to the album, a dialog says how to allow it',
    album,
    'ios',
    albumDenied,
    [],
    '请在设备的"设置-隐私-照片"选项中，允许访问您的照片',
  ],
])('%s', async (_, row, platform, answer, images, shownMessage) => {
  setTargetPlatform(platform);
  const host = RecordingHost.install();
  host.answers = { 'image_picker pick': answer, 'files read': new Uint8Array([1, 2, 3]) };
  let navigator!: Navigator;
  const box = show(
    <OKToast>
      <Navigator
        ref={(widget) => {
          if (widget) navigator = widget;
        }}
        initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'page' })}
      />
    </OKToast>,
  );
  const givenImages: (File | null)[] = [];
  const builder = () => <ImagePickerWidget onImage={(file) => givenImages.push(file)} />;
  void kivoShowModalBottomSheet(navigator, { builder });
  await untilStill(box);
  await tap(...middle([...box.querySelectorAll('[role=button]')].find((e) => e.textContent === row) ?? null));
  await untilStill(box);
  const source = row === camera ? 'camera' : 'album';
  expect(host.argumentsOf('image_picker pick')).toEqual([{ source, maxWidth: 750, maxHeight: 1334 }]);
  expect(givenImages.map((file) => file?.name ?? null)).toEqual(images);
  expect(givenImages.every((file) => !file || file.size === 3)).toBe(true);
  expect(box.textContent?.includes(album)).toBe(false);
  expect(box.textContent?.replace('page', '')).toContain(shownMessage);
  if (!shownMessage) expect(box.textContent).toBe('page');
});
