function setting(name: string): string {
  const value = import.meta.env[name];
  if (!value) throw new Error(`The build gives no ${name}: see the file .env`);
  return value;
}

/** What differs from one deployment of the service to the next. The build takes it from its environment. */
export const deployment = {
  /** The production service host, without scheme and path. */
  serviceHost: setting('VITE_SERVICE_HOST'),
  /** The service host of the test environment, which testers can choose. */
  testServiceHost: setting('VITE_TEST_SERVICE_HOST'),
  /** A developer's machine, with its port, which testers can choose as well. */
  developerHost: setting('VITE_DEVELOPER_HOST'),
  /** Where testers have the analytics events checked, unless they give another address. */
  eventVerifyUrl: setting('VITE_EVENT_VERIFY_URL'),
  /** The host of the service's web pages. */
  webHost: setting('VITE_WEB_HOST'),
  pushHost: setting('VITE_PUSH_HOST'),
  testPushHost: setting('VITE_TEST_PUSH_HOST'),
  /** What the push service knows this client by: 32 hexadecimal digits. */
  pushAccessKey: setting('VITE_PUSH_ACCESS_KEY'),
  /** An address that holds one of these leads to the service's own image storage, which cuts pictures to size. */
  imageStorageMarks: [setting('VITE_IMAGE_DOMAIN'), setting('VITE_IMAGE_STORAGE_MARK')],
  /** To be followed by the id of a picture. */
  imageStorageUrl: `https://${setting('VITE_IMAGE_DOMAIN')}${setting('VITE_IMAGE_STORAGE_MARK')}`,
  /** The picture of the coins that a new learner gets, unless the remote settings name another. */
  newUserCoinUrl: setting('VITE_NEW_USER_COIN_URL'),
  /** The picture of those who answer feedback. */
  feedbackAvatarUrl: setting('VITE_FEEDBACK_AVATAR_URL'),
  /** The maker whose phones show no words on their lock screen. */
  manufacturerWithoutLockScreen: setting('VITE_MANUFACTURER_WITHOUT_LOCK_SCREEN'),
  /** The picture of a team that has chosen none. */
  teamAvatarUrl: setting('VITE_TEAM_AVATAR_URL'),
  /** If the address of a learner's picture contains this, the service has given the picture, and not the learner. */
  defaultAvatarMark: setting('VITE_DEFAULT_AVATAR_MARK'),
  /** Who runs the service, and answers for the learners' data. */
  companyName: setting('VITE_COMPANY_NAME'),
  /** Deciphers the rounds of the challenge game: 32 hexadecimal digits. */
  gameKey: setting('VITE_GAME_KEY'),
};
