import type { RespOfBindInvitationByCodeSchema } from '~/data/messages';
import { pictureUrl } from '../addresses';
import type { Answers, MessageInit } from '../answers';
import { Learner } from '../learner/learner';
import { largestTeamSize } from '../learner/teams';
import { PushType } from '../push';
import { people } from '../sample/people';
import { coinsForInvitation } from '../sample/shop';
import { clientLink, invitationCard, inviteCodeOf } from '../sharing';
import { idOf, teamMessage } from './teams';

/** An invite code as it stands in the texts that learners send each other. */
const codeInText = /邀请码[^A-Za-z0-9]*([A-Z0-9]{6})(?![A-Za-z0-9])/;

export const invitations = {
  GetInviteInfo: (learner) => ({
    share: invitationCard(learner),
  }),

  CheckFirstInvitation: (_, { module }) => ({
    banner: {
      uri: pictureUrl(`invitation_banner_normal${module === 'home' ? '_home' : ''}`),
      schema: clientLink('invite_code'),
    },
    firstInvitationDialog: pictureUrl('invitation_dialog_normal'),
    withdrawFirstInvitation: `每邀请一位好友，可得${coinsForInvitation}奖学金`,
    firstInvitationSchema: clientLink('invite_code'),
  }),

  GetMyInviteInfo: (learner) => ({
    showInputInvitePage: Number(!learner.inviterCode),
    myInviteCode: inviteCodeOf(learner),
    invitePeople: learner.friends.map(({ name, avatar, joinedAt }) => ({
      avatarUrl: avatar,
      nickName: name,
      inviteTime: joinedAt,
    })),
    totalInviteCoins: learner.friends.length * coinsForInvitation,
    slideInvitation: people.slice(30, 33).map(({ name, avatar }, index) => ({
      avatarUrl: avatar,
      nickName: name,
      inviteCount: index + 2,
      inviteCoins: (index + 2) * coinsForInvitation,
    })),
    firstInvitationCoins: coinsForInvitation,
    share: invitationCard(learner),
    shareBackup: `我在知岚看视频背单词，填我的邀请码 ${inviteCodeOf(learner)}，两个人都有奖学金。`,
  }),

  BindInvitationByCode: (learner, { inviteCode }) => acceptInvitation(learner, inviteCode),

  /** A code that was given at the sign-in counts like one that is entered later. */
  BindInviteRelation: (learner, { token }) => {
    const { errNo, errTips } = token ? acceptInvitation(learner, token) : {};
    return { errNo, errTips };
  },

  ExtractInviteCode: (learner, { text }) => {
    const code = codeInText.exec(text)?.[1];
    return { inviteCode: code && ownerOfCode(learner, code) && code };
  },
} satisfies Partial<Answers>;

/** The person who has an invite code: a learner, or one of the made-up people. */
const ownerOfCode = (learner: Learner, code: string) =>
  [...learner.allLearners(), ...people].find((person) => person.id && inviteCodeOf(person) === code);

/**
 * Takes a friend's invite code, once, and pays the learner, and the friend too unless that is a made-up one. May also
 * offer a place in the friend's team.
 */
function acceptInvitation(learner: Learner, inviteCode: string): MessageInit<typeof RespOfBindInvitationByCodeSchema> {
  const code = inviteCode.toUpperCase();
  const inviter = ownerOfCode(learner, code);
  if (!inviter) return { errNo: -3, errTips: '邀请码不存在，请检查后重新输入' };
  if (inviter === learner) return { errNo: -3, errTips: '不能填写自己的邀请码' };
  if (learner.inviterCode) return { errNo: -3, errTips: '你已经填写过邀请码了' };
  learner.inviterCode = code;
  learner.wallet.add(coinsForInvitation, '填写好友邀请码', learner.now);
  if (inviter instanceof Learner) payInviter(inviter, learner);
  const team = learner.teams.all.find(({ members }) => members.some((member) => idOf(member) === inviter.id));
  const hasPlace = team && !learner.team && team.members.length < largestTeamSize;
  return {
    description: `恭喜获得${coinsForInvitation}奖学金`,
    ...(hasPlace && { teamInfo: teamMessage(team), teamTips: '加入好友的队伍，打卡奖学金翻倍' }),
  };
}

export function payInviter(inviter: Learner, { name, avatar, now, nowInSeconds }: Learner): void {
  inviter.friends.unshift({ name, avatar, joinedAt: nowInSeconds });
  inviter.wallet.add(coinsForInvitation, `邀请好友${name}`, now);
  inviter.notify(PushType.FriendsCame, {
    invite_num: 1,
    coin_num: coinsForInvitation,
    button: '去看看',
    schema: clientLink('my_coin_detail'),
  });
}
