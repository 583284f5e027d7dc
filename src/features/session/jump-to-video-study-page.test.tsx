import { expect, test } from 'vitest';
import { User } from '~/data/user';
import { TestClient } from '~/kit/client.testing';
import { KivoRouter } from '~/kit/router/kivo-router';
import { jumpToVideoStudyPage } from './jump-to-video-study-page';
import { LearnData } from './learn-data';

test('a guest who signs in to relearn a unit studies the learner’s own book instead', async () => {
  const client = new TestClient();
  const book = (packageId: number) => ({ vocPackage: { pack: { packageId, title: `book ${packageId}` } } });
  client.host.answers['preferences getAll'] = { hasClockInOnThisDeviceBefore: true };
  client.answers.GetMyStudy = () => book(Number(User.instance.userId));
  await client.show('home');
  await User.instance.update({ isLoggedIn: false });
  await LearnData.instance.loadingStudyData();
  const home = client.navigator;
  if (!home) throw new Error('There is no page to start from');
  void jumpToVideoStudyPage(home, false, 'test', { isRelearn: true, relearnUnitId: 3 });
  await client.see('//login');
  await client.signIn(7n);
  home.pop(true);
  await client.see('//video_study');
  expect(client.opened.at(-1)?.[1]).toMatchObject({ book_id: 7, is_relearn: false, relearn_unit_id: 0 });
  KivoRouter.navigatorBackToHome(home);
});
