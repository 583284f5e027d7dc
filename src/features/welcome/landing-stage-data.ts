import { create } from '@bufbuild/protobuf';
import { forceLandingProcessEnabled } from '~/data/debug-settings';
import { type UserVocPackagePlan, UserVocPackagePlanSchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { Alog } from '~/host/alog';
import { EventLogUtil } from '~/host/event-log-util';
import { isJsonMap, type JsonMap, stringifyJson } from '~/toolkit/json';
import { hasClockedInHere, LandingChecker } from '../session/landing-checker';

/** How far a newcomer has come in the welcome, in the numbers that phones store. A stored 2 means the same as 1. */
export enum LandingStage {
  /** The phone needs no welcome. Never stored. */
  notNeeded = -1,
  beginning = 0,
  bookChosen = 1,
  finished = 3,
  vocabularyTested = 99,
}

/**
 * Whether the welcome is unfinished at this stage. If a tester forces the welcome, an unfinished one goes on, and any
 * other begins anew.
 */
const isUnderWay = (stage: number) => stage <= 2 || stage === LandingStage.vocabularyTested;

/** How far the welcome has come on this phone. If the client is closed in the middle, it goes on there. */
export class LandingStageData {
  constructor(
    readonly showWelcome: boolean,
    readonly stage: number,
    /** The plan for the word book that was chosen. */
    readonly plan: UserVocPackagePlan | null = null,
  ) {}

  /**
   * Whether the client shows the welcome or the home page, and the stage of the welcome. Null after an error, such as a
   * stored value of a wrong type. Then the home page opens.
   */
  static async getLandingStageData(checkForceLanding: boolean): Promise<LandingStageData | null> {
    try {
      return await readLandingData(checkForceLanding);
    } catch (error) {
      Alog.error('LandingStageData', String(error));
      return null;
    }
  }

  static async updateLandingStageData({ showWelcome, stage, plan }: LandingStageData): Promise<void> {
    const preferences = await SpUtil.getInstance();
    void preferences.putString(SpKeys.userLandingData, stringifyJson({ showWelcome, stage, plan: toJson(plan) }));
  }

  /** Changes these two fields of the stored plan, if there is one. */
  static async updateRemindTimeAndPlayCount(change: { remindTime: string; planCount: number }): Promise<void> {
    const preferences = await SpUtil.getInstance();
    const record = EventLogUtil.createJsonObject(preferences.getString(SpKeys.userLandingData));
    if (!record || !isJsonMap(record.plan)) return;
    Object.assign(record.plan, change);
    void preferences.putString(SpKeys.userLandingData, stringifyJson(record));
  }
}

async function readLandingData(checkForceLanding: boolean): Promise<LandingStageData> {
  const preferences = await SpUtil.getInstance();
  const mayWelcome = preferences.get(SpKeys.showWelcome) ?? true;
  // A phone whose settings are damaged isn't new, so this error leads to the home page.
  if (typeof mayWelcome !== 'boolean') throw new TypeError(`${SpKeys.showWelcome} is kept as a ${typeof mayWelcome}`);
  const isForced = checkForceLanding && (await forceLandingProcessEnabled.read());
  if (isForced) await hasClockedInHere.save(false);

  const record = EventLogUtil.createJsonObject(preferences.getString(SpKeys.userLandingData));
  // A damaged record counts as none. As an empty one, it would open the welcome even if somebody has clocked in here.
  if (!record) {
    if (isForced) return new LandingStageData(true, LandingStage.beginning);
    const needsWelcome = mayWelcome && !(await LandingChecker.shouldSkipLanding());
    return new LandingStageData(needsWelcome, needsWelcome ? LandingStage.beginning : LandingStage.notNeeded);
  }
  const stage = fieldOf(record, 'stage', 0);
  const plan = planOf(record.plan);
  if (isForced) return new LandingStageData(true, isUnderWay(stage) ? stage : LandingStage.beginning, plan);
  return new LandingStageData(fieldOf(record, 'showWelcome', true) && mayWelcome, stage, plan);
}

function toJson(plan: UserVocPackagePlan | null): JsonMap {
  if (!plan) return {};
  const { remindTime, needRemind, planCount, userStudyVocCount, vocPackage } = plan;
  const { vocCount = 0, packageId = 0, title = '' } = vocPackage ?? {};
  return { remindTime, needRemind, planCount, vocCount, userStudyVocCount, packageId, title };
}

function planOf(json: JsonMap[string] | undefined): UserVocPackagePlan | null {
  if (json === undefined || json === null) return null;
  if (!isJsonMap(json)) throw new TypeError('The plan that is kept is none');
  if (!Object.keys(json).length) return null;
  return create(UserVocPackagePlanSchema, {
    remindTime: fieldOf(json, 'remindTime', '20:00'),
    needRemind: fieldOf(json, 'needRemind', 0),
    planCount: fieldOf(json, 'planCount', 20),
    userStudyVocCount: fieldOf(json, 'userStudyVocCount', 0),
    vocPackage: {
      vocCount: fieldOf(json, 'vocCount', 0),
      packageId: fieldOf(json, 'packageId', 0),
      title: fieldOf(json, 'title', ''),
    },
  });
}

function fieldOf<T extends boolean | number | string>(json: JsonMap, key: string, otherwise: T): T {
  const value = json[key] ?? otherwise;
  if (typeof value !== typeof otherwise) throw new TypeError(`"${key}" is kept as a ${typeof value}`);
  return value as T;
}
