import { expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import { readProfile } from './read-profile';

const ownPicture = `https://${deployment.imageStorageMarks[0]}/me.png`;
const foreignPicture = 'https://pictures.example/me.png';
const linkedAccounts = [
  { platform: 'apple', platformScreenName: '', profileImageURL: null },
  { platform: 'weixin', platformScreenName: '小微', profileImageURL: foreignPicture, level: 3 },
];

test.each([
  [
    'its own name and picture',
    { screenName: 'Ann', avatarURL: ownPicture, connects: linkedAccounts },
    ['Ann', ownPicture],
  ],
  ['its `name` if it has no `screenName`', { name: 'Ann' }, ['Ann', null]],
  [
    'a linked account’s name and picture if it has no name and the service doesn’t store its picture',
    { screenName: '', avatarURL: foreignPicture, connects: linkedAccounts },
    ['小微', foreignPicture],
  ],
  [
    'no picture if the service doesn’t store its own and no account is linked',
    { screenName: '', avatarURL: foreignPicture },
    [null, null],
  ],
])('an account shows %s', (_, account, [name, avatarUrl]) => {
  expect(readProfile(account)).toMatchObject({ name, avatarUrl });
});

test('linked accounts are kept whole, and ids with every digit', () => {
  const profile = readProfile({ userID: 9223372036854775807n, mobile: '+86138', gender: 2, connects: linkedAccounts });
  expect(profile).toMatchObject({
    userId: 9223372036854775807n,
    phone: '+86138',
    genderType: 2,
    thirdPlatforms: linkedAccounts,
  });
});
