import { Alog } from '~/host/alog';
import { CommonPlugin } from '~/host/common';
import { deployment } from '~/host/deployment';
import { hostPort } from '~/host/port';
import { ProjectModePlugin } from '~/host/project-mode';
import { type JsonMap, parseJsonMap } from '~/toolkit/json';

/** The defaults of two settings, for callers that need a value before the host has given one. */
export const defaultRedoTimes = 3;
export const defaultClockInMinutes = 5;

/**
 * Values that the host supplies in groups. Each read asks the host again, and gives the default if the host has no
 * value. It fails if the value is of the wrong kind, which `orDefault` prevents.
 */
export class Setting {
  private static _instance: Setting | null = null;
  private static _isAppStoreInReview: boolean | null = null;

  static get instance(): Setting {
    if (!Setting._instance) {
      const setting = new Setting();
      Setting._instance = setting;
      CommonPlugin.prepare(() => setting.getAppStoreInReview());
    }
    return Setting._instance;
  }

  /**
   * Whether the app store is reviewing a release, so that invitations and the tasks for coins are hidden. On iOS, true
   * until the host has told.
   */
  static get isAppStoreInReview(): boolean {
    return Setting._isAppStoreInReview ?? hostPort().platform === 'ios';
  }

  private constructor() {}

  /** The seconds that the learner has to recall a word's meanings, before these show by themselves. */
  getLearnCountdownInterval(): Promise<number> {
    return read('app_config', 'learn_countdown_interval', 5);
  }

  /** How many wrong answers to a question are followed by another try. */
  getQuestionRedoTimes(): Promise<number> {
    return read('app_config', 'question_redo_times', defaultRedoTimes);
  }

  getInviteDialogTimes(): Promise<number> {
    return read('app_config', 'invite_stay_dialog_times', 2);
  }

  getExerciseCompleteInviteTimes(): Promise<number> {
    return read('app_config', 'exercise_complete_invite_times', 2);
  }

  getExerciseNext(): Promise<boolean> {
    return read('app_config', 'exercise_next', false);
  }

  /** The minutes of study that a day needs before the learner can clock in. */
  getClockInThresholdTimeMinutes(): Promise<number> {
    return read('app_config', 'learn_check_times', defaultClockInMinutes);
  }

  /** The coins that a new learner gets for the first completed day. */
  getNewUserCoin(): Promise<number> {
    return read('glod_coin', 'new_user_coin', 2000);
  }

  getNewUserCoinUrl(): Promise<string> {
    return read('glod_coin', 'new_user_coin_url', deployment.newUserCoinUrl);
  }

  /** Finds out anew whether the app store is reviewing a release. On Android, and for testers, it never is. */
  async getAppStoreInReview(): Promise<boolean> {
    const mayBeInReview = !(await ProjectModePlugin.isProjectMode()) && hostPort().platform === 'ios';
    const isInReview = mayBeInReview && (await read('app_config', 'appstore_in_review', true));
    Setting._isAppStoreInReview = isInReview;
    return isInReview;
  }
}

class WrongKind extends TypeError {
  constructor(
    key: string,
    value: unknown,
    readonly defaultValue: unknown,
  ) {
    super(`The setting ${key} must be like ${defaultValue}, not ${value}`);
  }
}

/**
 * The setting, or its default where the host gave a value of the wrong type. For callers that can't stop at that error.
 */
export async function orDefault<T>(setting: Promise<T>): Promise<T> {
  try {
    return await setting;
  } catch (error) {
    if (error instanceof WrongKind) return error.defaultValue as T;
    throw error;
  }
}

async function read<T extends number | boolean | string>(group: string, key: string, defaultValue: T): Promise<T> {
  const value = (await loadGroup(group))?.[key] ?? defaultValue;
  const isOfKind = typeof value === typeof defaultValue && (typeof value !== 'number' || Number.isInteger(value));
  if (!isOfKind) throw new WrongKind(key, value, defaultValue);
  return value as T;
}

async function loadGroup(name: string): Promise<JsonMap | null> {
  const text = await CommonPlugin.getAppSettingItemByKey(name);
  Alog.info('SettingsConfig', `zembo-settingString: ${text}`);
  try {
    return parseJsonMap(text as string);
  } catch {
    return null;
  }
}
