import type { ShareSchema } from '~/data/messages';
import { pageUrl, pictureUrl } from './addresses';
import type { MessageInit } from './answers';

type Card = MessageInit<typeof ShareSchema>;

/** What a chat app shows for a shared link to the service: a picture, with a title and a line for the occasion. */
export const shareCard = (title: string, description: string): Card => ({
  title,
  description,
  thumbUrl: pictureUrl('share'),
  pageUrl: pageUrl('/m/invitation'),
});

/** A card that invites a friend, with the learner's invite code. */
export function invitationCard(learner: { id: bigint }): Card {
  const code = inviteCodeOf(learner);
  const card = shareCard('和我一起看视频学单词吧', `填写我的邀请码 ${code}，两个人都有奖学金`);
  return { ...card, pageUrl: `${card.pageUrl}?code=${code}` };
}

/** Six letters and digits, made from the learner's id. */
export const inviteCodeOf = ({ id }: { id: bigint }): string =>
  (id + 2_176_782_336n).toString(36).slice(-6).toUpperCase();

export const clientLink = (route: string): string => `zqschema1638://${route}`;
