import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { Connectivity } from '~/host/connectivity';
import { type FeedbackEntry, feedbackList } from './feedback-service';

/** Whether the learner's conversation holds something that they haven't seen. */
export interface MessageInfo {
  hasNew: boolean;
  /** Whether the newest entry is an answer, and not the learner's own. True, too, if there is no entry. */
  isReply: boolean;
}

/** Looks for entries that the learner hasn't seen. If the conversation can't be loaded, that counts as none. */
export async function hasNewFeedBack(): Promise<MessageInfo> {
  const [latest] = await loadLatest();
  if (!latest) return { hasNew: false, isReply: true };
  return { hasNew: latest.id !== (await readLatestId()), isReply: latest.isReply };
}

/** Notes that the learner has seen the conversation up to this entry. */
export async function saveLatestId(id: bigint): Promise<void> {
  await (await SpUtil.getInstance()).putInt(SpKeys.latestFeedBackId, id);
}

/** Marks the learner's own new report as seen, unless there is an answer that they haven't seen yet. */
export async function skipOwnReport(): Promise<void> {
  const entries = await loadLatest();
  const seenId = await readLatestId();
  const seenIndex = entries.findIndex(({ id }) => id === seenId);
  const unseen = seenIndex < 0 ? entries : entries.slice(0, seenIndex);
  if (unseen[0] && !unseen.some(({ isReply }) => isReply)) await saveLatestId(unseen[0].id);
}

async function loadLatest(): Promise<FeedbackEntry[]> {
  if ((await Connectivity.checkOrNone()) === 'none') return [];
  return (await feedbackList(10))?.entries ?? [];
}

async function readLatestId(): Promise<bigint> {
  return (await SpUtil.getInstance()).getInt(SpKeys.latestFeedBackId, -1n);
}
