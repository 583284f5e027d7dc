import { isInImageStorage } from '~/data/image-storage';
import { UserGenderType, type UserUpdate } from '~/data/user';
import { type HostMap, type HostValue, isHostMap } from '~/host/port';
import type { JsonMap } from '~/toolkit/json';

/**
 * What the client keeps of an account. If it has no name, or no picture that the service stores, that of a linked
 * account is taken.
 */
export function readProfile(account: HostMap): UserUpdate {
  const linkedAccounts = Array.isArray(account.connects) ? account.connects.filter(isHostMap) : [];
  const avatar = firstText([account.avatarURL]);
  return {
    name: firstText([account.screenName ?? account.name, ...linkedAccounts.map((other) => other.platformScreenName)]),
    avatarUrl:
      avatar && isInImageStorage(avatar)
        ? avatar
        : firstText(linkedAccounts.map(({ profileImageURL }) => profileImageURL)),
    genderType: readGender(account.gender ?? UserGenderType.unknown),
    phone: firstText([account.mobile]),
    userId: account.userID == null ? null : BigInt(account.userID as number | bigint),
    thirdPlatforms: linkedAccounts as JsonMap[],
  };
}

function firstText(values: HostValue[]): string | null {
  return values.find((value): value is string => typeof value === 'string' && value !== '') ?? null;
}

function readGender(gender: HostValue): UserGenderType {
  if (typeof gender !== 'number' || !(gender in UserGenderType)) throw new TypeError(`There is no gender ${gender}`);
  return gender;
}
