import { afterEach, beforeEach, expect, test } from 'vitest';
import { NewWordUtil } from '~/data/new-word-util';
import { TestClient } from '~/kit/client.testing';
import { KivoRouter } from '~/kit/router/kivo-router';
import { rootNavigator } from '~/kit/router/root-navigator';
import { followLearners } from './follow-learners';

let client: TestClient;
let stopFollowing: () => void;

beforeEach(async () => {
  client = new TestClient();
  await client.show(<div>home</div>);
  rootNavigator.current = client.navigator;
  stopFollowing = followLearners();
  await client.signIn(1n);
  for (const route of ['//my_plan', '//video_pager', '//login', '//bind_phone']) {
    if (client.navigator) void KivoRouter.openLink(client.navigator, route);
    await client.see(route);
  }
});
afterEach(() => stopFollowing());

const openPageCount = () => client.navigator?.routes.length;

test('one learner’s pages close when another one signs in, but those of the sign-in stay open', async () => {
  await client.signOut();
  expect(openPageCount()).toBe(5);
  await client.signIn(2n);
  expect(openPageCount()).toBe(3);
  expect(client.find('//bind_phone')).not.toBeNull();
  expect(client.find('//video_pager')).toBeNull();
});

test('the pages stay open if the same learner signs out and in again, or edits the profile', async () => {
  await client.signOut();
  await client.signIn(1n);
  await client.signIn(1n);
  expect(openPageCount()).toBe(5);
});

test('the count of new words doesn’t outlast the session of the learner who kept them', async () => {
  client.host.platform = 'ios';
  expect(await NewWordUtil.updateNewWordCount(2)).toBe(2);
  await client.signOut();
  expect(await NewWordUtil.getNewWordCount()).toBe(0);
});
