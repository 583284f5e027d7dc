import { expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { RouteName } from '~/kit/router/routes';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { MissingPage } from './missing-code';
import { routeTable } from './route-table';

test('the page with the testers’ tools opens only once the host has said that this is a build for testers', async () => {
  const host = RecordingHost.install();
  const open = () => routeTable.findTarget('//project_mode', new SmartBundle());
  host.answers['project_mode isProjectMode'] = false;
  expect(await open()).toBeNull();
  host.answers['project_mode isProjectMode'] = true;
  expect(await open()).not.toBeNull();
});

test.each<[RouteName, string, object]>([
  ['//wrong_content_feedback', 'since it can give “content” only as a text', { entryFrom: 'word', content: 'melt' }],
  ['//study_completed', 'without “isNewUserLanding”', {}],
  ['//study_completed', 'since it can give “isNewUserLanding” only as a text', { isNewUserLanding: 'true' }],
  ['//first_complete_video', 'since it can give “isNewUserLanding” only as a text', { isNewUserLanding: 'true' }],
  ['//video_pager', 'since it can give “isNewUserLanding” only as a text', { isNewUserLanding: 'true' }],
])('a link can’t open %s %s', async (route, _, params) => {
  expect(await routeTable.findTarget(route, new SmartBundle(params))).toBeNull();
});

test('if the code of a page doesn’t load, a page that says so opens in its place', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.doMock('~/features/coins/my-redeem-page', () => {
    throw new TypeError('Failed to fetch');
  });
  expect(await routeTable.findTarget('//my_redeem', new SmartBundle())).toMatchObject({ type: MissingPage });
});
