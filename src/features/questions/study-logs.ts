import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { within } from '~/toolkit/clock';
import { parseJson, stringifyJson } from '~/toolkit/json';

/** How one word was answered. */
interface StudyLog {
  vocId: bigint;
  exerciseType: bigint;
  result: number;
  source: number;
}

/** The part of the service's record that questions fill. */
const exercisePartType = 3;
const patience = 1000;

/**
 * Brings the learner's answers to the service, one after the other. The phone keeps each until the service has answered,
 * so that neither a lost network nor the end of the client loses one.
 */
export class StudyLogs {
  static readonly instance = new StudyLogs();

  private readonly _requests = new AsyncMutex();

  private constructor() {}

  async send(log: StudyLog): Promise<void> {
    await change((logs) => [stringifyJson(log), ...logs]);
    await this.sendKept();
  }

  /** Gives answers on their way a moment to arrive: what the service says next depends on those that it knows. */
  async settle(): Promise<void> {
    await within(patience, this.sendKept());
  }

  /** Sends whatever is still kept, the latest first. Where that one finds no way, the others wouldn't either. */
  sendKept(): Promise<void> {
    return this._requests.run(async () => {
      const isSameLearner = User.instance.watchLearner();
      const kept = await change((logs) => logs);
      for (const text of kept) {
        const isTaken = (await service.LogVocStudy(toRequest(text))) !== null;
        if (!isSameLearner() || (!isTaken && text === kept[0])) return;
        if (isTaken) await change((logs) => logs.toSpliced(logs.indexOf(text), 1));
      }
    });
  }
}

function toRequest(text: string) {
  const { vocId, exerciseType, result, source } = parseJson(text) as { [Name in keyof StudyLog]: number };
  return {
    partType: exercisePartType,
    vocId: BigInt(vocId),
    source,
    exercisePart: { exerciseType: BigInt(exerciseType), result },
  };
}

async function change(edit: (logs: string[]) => string[]): Promise<string[]> {
  const preferences = await SpUtil.getInstance();
  const key = `${SpKeys.studyLogs}${User.instance.userId ?? ''}`;
  const before = preferences.getStringList(key) ?? [];
  const logs = edit(before);
  if (logs !== before) void preferences.putStringList(key, logs);
  return logs;
}
