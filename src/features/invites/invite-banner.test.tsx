import { createRef } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { middle, tap } from '~/toolkit/touch.testing';
import { updateWindow, windowMetrics } from '~/toolkit/window';
import { FirstInvitationDialogData } from './first-invitation-dialog-data';
import { InviteBanner } from './invite-banner';

const { width } = windowMetrics.value;
let client: TestClient;
const banner = createRef<InviteBanner>();
const onLoaded = vi.fn();
const show = () => client.show(<InviteBanner ref={banner} module="award" dataLoaded={onLoaded} />);
const picture = () => client.box.querySelector('img');
const ownPicture = expect.stringContaining('invitation_banner_normal');

beforeEach(() => {
  client = new TestClient();
  onLoaded.mockClear();
  updateWindow({ width: 375 });
});
afterEach(() => updateWindow({ width }));

test('the banner loads the service’s picture in the width of the screen, and a tap opens its page', async () => {
  client.answers = { CheckFirstInvitation: { banner: { uri: 'https://pictures/banner', schema: '//invite_friends' } } };
  await show();
  await expect
    .poll(() => client.host.argumentsOf('wj_image fetchImage'))
    .toContainEqual(expect.objectContaining({ url: 'https://pictures/banner~1125x411.webp' }));
  expect(picture()?.src).toEqual(ownPicture);
  await tap(...middle(picture()));
  await expect.poll(() => client.opened).toHaveLength(1);
  expect(client.opened[0]).toEqual([
    '//invite_friends',
    expect.objectContaining({ log_content: 'invite_friends', log_enter_from: 'banner_scholarship' }),
  ]);
});

test('no banner shows if the service has none or refuses, but the client’s own shows if no answer comes', async () => {
  client.answers = { CheckFirstInvitation: { withdrawFirstInvitation: 'hint' } };
  await show();
  await expect.poll(() => onLoaded.mock.calls).toHaveLength(1);
  expect(picture()).toBeNull();
  expect(FirstInvitationDialogData.invitationData?.withdrawFirstInvitation).toBe('hint');
  client.answers = {};
  await banner.current?.refresh();
  expect(picture()?.src).toEqual(ownPicture);
  client.answers = { CheckFirstInvitation: { errNo: 5 } };
  await banner.current?.refresh();
  expect(picture()).toBeNull();
  expect(onLoaded.mock.calls.map(([data]) => data?.withdrawFirstInvitation)).toEqual(['hint', undefined, '']);
});
