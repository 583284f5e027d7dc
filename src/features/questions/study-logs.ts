import { Outbox } from '~/data/outbox';
import { delay, drawingTime } from '~/toolkit/clock';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';

/** How one word was answered. */
interface StudyLog {
  vocId: bigint;
  exerciseType: bigint;
  result: number;
  source: number;
}

/** The part of the service's record that questions fill. */
const exercisePartType = 3;

/** Tells the service how a word was answered. */
export async function sendStudyLog({ vocId, source, ...exercisePart }: StudyLog): Promise<void> {
  const subject = `word ${vocId}`;
  session.tell('LogVocStudy', { partType: exercisePartType, vocId, source, exercisePart }, { subject });
  await delay(drawingTime);
  await Outbox.instance.sendAll();
}
