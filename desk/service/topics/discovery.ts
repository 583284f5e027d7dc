import type * as m from '~/data/messages';
import type { Answers, Init } from '../answers';
import { dictionary } from '../dictionary';
import type { Entry } from '../entries';
import type { Learner } from '../learner/learner';
import { drawLots } from '../lots';
import { clientPage, shareCard } from '../sharing';

const channels = ['推荐', '旅行', '自然', '生活', '动物', '励志'].map((name, index) => ({
  id: BigInt(index + 1),
  name,
}));

export const discovery = {
  channelList: () => ({ channelList: channels }),

  /** Clips drawn by lot: a later page may bring some again. Now and then there is a cell that isn't a clip. */
  feedList: (learner, { channelId, count }) => {
    const entries = drawLots(dictionary.withClip, `${channelId}/${learner.now}`).slice(0, count);
    const [first, ...others] = entries.map((entry) => clipCell(learner, entry, channelId));
    return { cellList: first ? [first, { cellType: 2, slideBarCell: { cellId: 'more' } }, ...others] : [] };
  },
} satisfies Partial<Answers>;

/** A clip in a list of clips. */
export function clipCell(learner: Learner, { id, clip, meta }: Entry, channelId = 0n): Init<typeof m.CellSchema> {
  const channel = channels.find((other) => other.id === channelId);
  const context = { group_id: clip?.itemMeta?.groupId, channel_id: String(channelId), channel_name: channel?.name };
  return {
    cellType: 1,
    itemCell: {
      cellId: String(id),
      itemInfo: {
        itemMeta: clip?.itemMeta,
        itemSchema: clientPage(`video_detail?gd_ext_json=${encodeURIComponent(JSON.stringify(context))}`),
        itemExtra: { playCount: playCounts[Number(id % BigInt(playCounts.length))] },
        userItemInfo: { hasStudy: Number(learner.vocabulary.words.has(id)) },
      },
      itemDetail: clip ?? undefined,
      share: shareCard(clip?.itemMeta?.title ?? '', `跟着视频学 ${meta.vocabulary}`),
    },
  };
}

const playCounts = [9999, 10_000, 123_456, 870, 45_200];
