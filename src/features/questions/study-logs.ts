import { type Letter, Outbox } from '~/data/outbox';
import { delay, drawingTime } from '~/toolkit/clock';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';

/** How one word was answered. */
interface StudyLog {
  vocId: bigint;
  exerciseType: bigint;
  result: number;
  source: number;
}

/** The `partType` of a log that holds an answer to a question. */
const exercisePartType = 3;

export function sendStudyLog({ vocId, source, ...exercisePart }: StudyLog): Letter<'LogVocStudy'> {
  const subject = `word ${vocId}`;
  const letter = session.tell('LogVocStudy', { partType: exercisePartType, vocId, source, exercisePart }, { subject });
  void delay(drawingTime).then(() => Outbox.instance.sendAll());
  return letter;
}
