import { AsyncMutex } from '~/toolkit/async-mutex';
import type { ReqOfUpdateUserMeta, RespOfGetUserMeta, RespOfUpdateUserMeta } from './messages';
import type { Reply } from './reply';
import { service } from './service';
import { User } from './user';

/** The numbers by which `validField` names the changed field. */
const fieldNumbers = { remindTime: 2, lockScreen: 3, skipVideo: 4 };

const changeQueue = new AsyncMutex();
let changeCount = 0;

/** The settings that the service keeps. */
export const UserMeta = {
  /** Loads the settings once no change is under way: an older answer would undo the change on the screen. */
  async load(): Promise<Reply<RespOfGetUserMeta>> {
    const isSameLearner = User.instance.watchLearner();
    for (;;) {
      await changeQueue.run(() => {});
      if (!isSameLearner()) return null;
      const count = changeCount;
      const response = await service.getUserMeta();
      if (count === changeCount) return response;
    }
  },

  /** Saves a change after those before it, if the learner is still the same by then. */
  save<Name extends keyof typeof fieldNumbers>(
    name: Name,
    value: ReqOfUpdateUserMeta[Name],
  ): Promise<Reply<RespOfUpdateUserMeta>> {
    const isSameLearner = User.instance.watchLearner();
    changeCount++;
    // An empty `remindTime` is sent with `lockScreen`. The service ignores it, since `validField` doesn't name it.
    const besides = name === 'lockScreen' && { remindTime: '' };
    return changeQueue.run(() =>
      isSameLearner() ? service.updateUserMeta({ ...besides, [name]: value, validField: [fieldNumbers[name]] }) : null,
    );
  },
};
