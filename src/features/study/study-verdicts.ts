import type { RespOfNextStudyUnit } from '~/data/messages';
import { NewWordUtil } from '~/data/new-word-util';
import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { parseJson, stringifyJson } from '~/toolkit/json';
import { ExerciseType } from '../session/exercise-type';
import { LearnData } from '../session/learn-data';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';

/** What the learner said of a word, as the service wants it. */
interface Verdict {
  vocId: bigint;
  groupId: bigint;
  reqType: number;
  action: number;
}

interface KeptVerdict {
  verdict: Verdict;
  /** Null for one of an earlier run. */
  record: VideoStudyDataWrapper | null;
}

/**
 * Brings the learner's verdicts to the service. The phone keeps each until the service has taken it, so that no failure,
 * and no end of the client, loses one; and as one request follows the other, none is sent twice.
 */
export class StudyVerdicts {
  static readonly instance = new StudyVerdicts();

  private readonly _requests = new AsyncMutex();
  private _kept: KeptVerdict[] = [];
  private _isRestored = false;

  private constructor() {
    User.instance.learnerNotifier.addListener(() => {
      this._kept = [];
      this._isRestored = false;
    });
  }

  give(record: VideoStudyDataWrapper, status: VocStudyStatus): void {
    record.studyStatus = status;
    if (!record.needReportStudy || !record.vocMeta) return;
    const verdict = {
      vocId: record.vocMeta.vocId,
      groupId: toId(record.itemMeta?.groupId),
      reqType: status.reqType,
      action: status.actionType,
    };
    this._kept = [...this._kept.filter((kept) => kept.verdict.vocId !== verdict.vocId), { verdict, record }];
    void this._store();
  }

  /** Asks for the next unit, and brings along what the learner said of the word before it. */
  askForNext(
    request: Parameters<typeof service.NextStudyUnit>[0],
    previous: VideoStudyDataWrapper | null = null,
  ): Promise<RespOfNextStudyUnit | null> {
    return this._requests.run(() => {
      const kept = previous && this._kept.find(({ record }) => record === previous);
      return this._send({ ...request, reqNext: 1 }, kept ?? null);
    });
  }

  /** Sends what no request for a next unit has brought along. */
  report(): Promise<void> {
    const report = this._requests.run(async () => {
      await this._restore();
      for (const kept of this._kept) {
        const isTaken = async () => (await this._send({ reqNext: 0 }, kept))?.errNo === 0;
        if (!(await isTaken())) await isTaken();
      }
    });
    LearnData.instance.reportStudyUnitStatusFuture = report;
    return report;
  }

  private async _send(
    request: Parameters<typeof service.NextStudyUnit>[0],
    kept: KeptVerdict | null,
  ): Promise<RespOfNextStudyUnit | null> {
    const isUnknown = kept?.verdict.action === VocStudyStatus.UNKNOWN.actionType;
    const isForNewWords = isUnknown && (await SpUtil.getInstance()).getBool(SpKeys.autoAdd, false);
    const response = await service.NextStudyUnit({
      ...request,
      exerciseCapable: ExerciseType.getExerciseTypeCapable(),
      ...kept?.verdict,
      ...(isForNewWords && { addUnknownList: 1 }),
    });
    if (kept && response?.errNo === 0) {
      if (kept.record) kept.record.needReportStudy = false;
      this._kept = this._kept.filter((other) => other !== kept);
      void this._store();
      if (isForNewWords) void NewWordUtil.updateNewWordCount(true);
    }
    return response;
  }

  /** Takes up what an earlier run of the client had no time to send. */
  private async _restore(): Promise<void> {
    if (this._isRestored) return;
    const preferences = await SpUtil.getInstance();
    if (this._isRestored) return;
    this._isRestored = true;
    const stored = parseJson(preferences.getString(storageKey()) ?? '[]') as { [key in keyof Verdict]: number }[];
    const earlier = stored
      .map(({ vocId, groupId, ...codes }) => ({ ...codes, vocId: BigInt(vocId), groupId: BigInt(groupId) }))
      .filter(({ vocId }) => !this._kept.some(({ verdict }) => verdict.vocId === vocId));
    this._kept = [...earlier.map((verdict) => ({ verdict, record: null })), ...this._kept];
  }

  private async _store(): Promise<void> {
    await this._restore();
    const verdicts = this._kept.map(({ verdict }) => verdict);
    void (await SpUtil.getInstance()).putString(storageKey(), stringifyJson(verdicts));
  }
}

const storageKey = () => `${SpKeys.studyVerdicts}${User.instance.userId ?? ''}`;

/** A group's id comes as text. One that is no number is none. */
const toId = (text = '') => (/^-?\d+$/.test(text) ? BigInt(text) : 0n);
