import type { RespOfNextStudyUnit } from '~/data/messages';
import { NewWordUtil } from '~/data/new-word-util';
import { type Letter, letterTimeout, Outbox } from '~/data/outbox';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { addsUnknownWords } from '~/data/study-flags';
import { within } from '~/toolkit/clock';
import { newWords } from '../new-words/new-words-book';
import { ExerciseType } from '../session/exercise-type';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';

type Request = NonNullable<Parameters<typeof service.NextStudyUnit>[0]>;

const letters = new WeakMap<VideoStudyDataWrapper, Letter<'NextStudyUnit'>>();

/** Sends the learner's verdicts to the service, if possible in the request for the next unit. */
export const StudyVerdicts = {
  /** Notes what the learner says of a word, and tells the service if the word's unit has come. */
  give(record: VideoStudyDataWrapper, status: VocStudyStatus): void {
    record.studyStatus = status;
    // No verdict is sent before the word's unit has come, since the service would then send another word instead. One
    // that skips the word is stored for the client's next run. After any other, that run still has to show the word.
    if (record.isLoaded || status.isSkipped) StudyVerdicts.send(record, { isForNextRun: !record.isLoaded });
  },

  send(record: VideoStudyDataWrapper, { isForNextRun = false } = {}): void {
    const { studyStatus: status } = record;
    if (!record.needReportStudy || !record.vocMeta) return;
    const { vocId } = record.vocMeta;
    // The service is asked to add the word to the new-words book. The client shows it as added at once.
    const isForNewWords = status === VocStudyStatus.UNKNOWN && addsUnknownWords.value;
    if (isForNewWords) newWords.noteChange([vocId], true);
    const verdict = {
      reqNext: 0,
      reqTaskType: 0,
      exerciseCapable: ExerciseType.getExerciseTypeCapable(),
      ...idsOf(record),
      reqType: status.reqType,
      action: status.actionType,
      ...(isForNewWords && { addUnknownList: 1 }),
    };
    const subject = `word ${vocId}`;
    const letter = session.tell('NextStudyUnit', verdict, { subject, replacesOlder: true, isForNextRun });
    letters.set(record, letter);
    void letter.answer.then(() => {
      // Frees the letter, whose answer may hold the whole next unit.
      letters.delete(record);
      record.needReportStudy = false;
      // `addUnknownList` is missing if the verdict doesn't add the word to the new-words book, and 0 if the learner has
      // taken it out again.
      if (!letter.request.addUnknownList) return;
      void NewWordUtil.updateNewWordCount(1);
      // Only now does the service have the word in the new-words book, so lists of that book hear of it again.
      newWords.lastChange.value = { vocIds: [vocId], isInBook: true };
    });
  },

  /** Asks for the next unit, and brings along the verdict on the word before it, unless that was sent already. */
  async askForNext(
    request: Request,
    previous: VideoStudyDataWrapper | null = null,
  ): Promise<RespOfNextStudyUnit | null> {
    const letter = previous && letters.get(previous);
    // Older verdicts are sent first, or their words would come once more.
    if (!letter || Outbox.instance.lettersOf('NextStudyUnit').length > 1) await Outbox.instance.settle();
    // The request for the next unit mustn't overtake a verdict that is under way already.
    if (letter && !letter.isWaiting) await within(letterTimeout, letter.deliver());
    const unitRequest = { reqTaskType: 0, ...request, reqNext: 1 };
    const reply = letter?.isWaiting
      ? letter.deliver(unitRequest)
      : service.NextStudyUnit({
          reqType: 0,
          ...unitRequest,
          ...idsOf(previous),
          exerciseCapable: ExerciseType.getExerciseTypeCapable(),
          ...(previous && { action: 0 }),
        });
    return answerOf(await reply);
  },
};

/** The ids of a word and its clip, which are 0 where there is none. */
const idsOf = (record: VideoStudyDataWrapper | null) => ({
  vocId: record?.vocMeta?.vocId ?? 0n,
  groupId: toId(record?.itemMeta?.groupId),
});

/** A clip's id comes as text. If that is no number, it counts as missing. */
const toId = (text = '') => (/^-?\d+$/.test(text) ? BigInt(text) : 0n);
