import type * as m from '~/data/messages';
import type { Answers, MessageInit } from '../answers';
import { dictionary } from '../dictionary';
import type { Entry } from '../entries';
import type { Learner } from '../learner/learner';
import { themes } from '../sample/themes';
import { clientLink, shareCard } from '../sharing';
import { shuffle } from '../shuffle';

const channels = ['推荐', '旅行', '自然', '生活', '动物', '励志'].map((name, index) => ({
  id: BigInt(index + 1),
  name,
}));

/** How many clips there are in the first channel, which has clips of all themes, and in each other channel. */
const channelSizes = { everything: 240, theme: 40 };

/** A clip, or the same clip under another title, so that the client takes it for another clip. */
interface TitledClip {
  entry: Entry;
  /** 0 for the clip under its own title. */
  titleIndex: number;
}

const titlesOf = ({ clip }: Entry): string[] => {
  const title = clip?.itemMeta?.title ?? '';
  const lines = clip?.subtitles ?? [];
  const quotes = [...lines.map(({ target = '' }) => target), ...lines.map(({ source = '' }) => source)];
  return [title, ...quotes.map((line) => `${line.replace(/[。.]$/, '')}｜${title}`)];
};

const clips = dictionary.withClip.filter(({ clip }) => clip?.itemMeta?.vid);
const titledClips = clips.flatMap((entry) =>
  titlesOf(entry).map((_, titleIndex): TitledClip => ({ entry, titleIndex })),
);

function programmeOf(channelId: bigint): TitledClip[] {
  const words = themes.get(channels.find(({ id }) => id === channelId)?.name ?? '');
  const eligibleClips = words ? titledClips.filter(({ entry }) => words.includes(entry.meta.vocabulary)) : titledClips;
  // No clip comes again under another title before all have come.
  return shuffle(eligibleClips, `channel ${channelId}`)
    .sort((a, b) => a.titleIndex - b.titleIndex)
    .slice(0, words ? channelSizes.theme : channelSizes.everything);
}

export const discovery = {
  channelList: () => ({ channelList: channels }),

  /** The next clips of a channel. Each page also has a cell that isn't a clip, and a clip that came before. */
  feedList: (learner, { channelId, count }) => {
    const programme = programmeOf(channelId);
    const seenCount = learner.clipsSeen.get(channelId) ?? 0;
    learner.clipsSeen.set(channelId, seenCount + count);
    const page = Array.from(
      { length: count },
      (_, index) => programme[(seenCount + index) % programme.length] as TitledClip,
    );
    const repeatedClip = programme[Math.max(0, seenCount - 1) % programme.length] as TitledClip;
    const [first, ...others] = [...page, repeatedClip].map((clip) => clipCell(learner, clip, channelId));
    return { cellList: first ? [first, { cellType: 2, slideBarCell: { cellId: 'more' } }, ...others] : [] };
  },
} satisfies Partial<Answers>;

/** A clip as the client lists it, on the discovery page and among search results. */
export function clipCell(
  learner: Learner,
  { entry, titleIndex }: TitledClip,
  channelId = 0n,
): MessageInit<typeof m.CellSchema> {
  const { id, clip, meta } = entry;
  const channel = channels.find((other) => other.id === channelId);
  const groupId = String(BigInt(clip?.itemMeta?.groupId ?? 0) + 1000n * BigInt(titleIndex));
  const context = { group_id: groupId, channel_id: String(channelId), channel_name: channel?.name };
  const itemMeta = {
    ...(clip?.itemMeta as MessageInit<typeof m.ItemMetaSchema>),
    groupId,
    title: titlesOf(entry)[titleIndex] ?? '',
    vid: (clip?.itemMeta?.vid ?? '').replace(/\.webm$/, titleIndex ? `.${titleIndex}.webm` : '.webm'),
  };
  return {
    cellType: 1,
    itemCell: {
      cellId: `${id}-${titleIndex}`,
      itemInfo: {
        itemMeta,
        itemSchema: clientLink(`video_detail?gd_ext_json=${encodeURIComponent(JSON.stringify(context))}`),
        itemExtra: { playCount: playCounts[(Number(id % 97n) + titleIndex) % playCounts.length] },
        userItemInfo: { hasStudy: Number(learner.vocabulary.isLearned(id)) },
      },
      itemDetail: { ...clip, itemMeta },
      share: shareCard(itemMeta.title ?? '', `跟着视频学 ${meta.vocabulary}`),
    },
  };
}

const playCounts = [9999, 10_000, 123_456, 870, 45_200, 3120, 21_800];
