import { Gender } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { service } from '~/data/service';
import { User, UserGenderType } from '~/data/user';
import { failureOf } from '~/kit/failure-of';
import { S } from '~/kit/texts';
import { AsyncMutex } from '~/toolkit/async-mutex';

export interface ProfileEdit {
  name?: string;
  gender?: UserGenderType;
  /** The address of a picture that the service keeps. */
  avatar?: string;
}

/**
 * Edits are sent one after the other: each request also holds the name and the gender that weren't edited, and has to
 * take them from the edit before.
 */
const editQueue = new AsyncMutex();

const genders = {
  [UserGenderType.unknown]: Gender.GenderUnkown,
  [UserGenderType.male]: Gender.Male,
  [UserGenderType.female]: Gender.Female,
};

function requestOf({ name, gender, avatar }: ProfileEdit) {
  const nickname = name || User.instance.name;
  return {
    gender: genders[gender ?? User.instance.genderType ?? UserGenderType.unknown],
    ...(nickname && { nickname }),
    ...(avatar && { avatarUri: avatar.slice(avatar.lastIndexOf('/') + 1) }),
  };
}

/** Saves an edit. Tells whether that worked, and if not, why, in words for the learner. */
export function updateUserProfile(edit: ProfileEdit): Promise<{ success: boolean; message: string }> {
  const isSameLearner = User.instance.watchLearner();
  return editQueue.run(async () => {
    // The name from the sign-in may still wait in the outbox. It is sent first, or it would undo this edit later.
    const [nicknameLetter] = Outbox.instance.lettersOf('updateUser');
    await nicknameLetter?.deliver();
    const request = requestOf(edit);
    const failure = isSameLearner() ? failureOf(await service.updateUser(request)) : '';
    if (failure || !isSameLearner()) return { success: false, message: failure || S.tryLater };
    if (edit.name) nicknameLetter?.drop();
    else nicknameLetter?.amend({ gender: request.gender });
    void User.instance.update({ name: edit.name, genderType: edit.gender, avatarUrl: edit.avatar });
    return { success: true, message: '' };
  });
}

/** Tells the service the name that was typed at the sign-in, later if the service can't be reached now. */
export function sendNickname(name: string): Promise<void> {
  Outbox.instance.put('updateUser', requestOf({ name }), { subject: 'name', replacesOlder: true });
  return Outbox.instance.settle();
}
