import { pictureUrl } from '../addresses';
import type { Answers } from '../answers';
import type { Learner } from '../learner/learner';
import { people } from '../sample/people';
import { coinsForInvitation } from '../sample/shop';
import { clientPage, shareCard } from '../sharing';
import { teamMessage } from './teams';

/** An invite code as it stands in the texts that learners send each other. */
const codeInText = /邀请码[^A-Za-z0-9]*([A-Z0-9]{6})(?![A-Za-z0-9])/;

export const invitations = {
  GetInviteInfo: () => ({
    share: invitation,
  }),

  CheckFirstInvitation: (_, { module }) => ({
    banner: {
      uri: pictureUrl(`invitation_banner_normal${module === 'home' ? '_home' : ''}`),
      schema: clientPage('invite_code'),
    },
    firstInvitationDialog: pictureUrl('first-invitation'),
    withdrawFirstInvitation: '邀请一位好友，就能提现',
    firstInvitationSchema: clientPage('invite_code'),
  }),

  GetMyInviteInfo: (learner) => ({
    showInputInvitePage: Number(!learner.inviterCode),
    myInviteCode: codeOf(learner),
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
    share: invitation,
    shareBackup: `我在知岚看视频背单词，填我的邀请码 ${codeOf(learner)}，两个人都有奖学金。`,
  }),

  /** Each learner can enter one friend's code. It also shows them that friend's team. */
  BindInvitationByCode: (learner, { inviteCode }) => {
    if (!/^[A-Z0-9]{6}$/i.test(inviteCode)) return { errNo: -3, errTips: '邀请码不存在，请检查后重新输入' };
    if (inviteCode.toUpperCase() === codeOf(learner)) return { errNo: -3, errTips: '不能填写自己的邀请码' };
    if (learner.inviterCode) return { errNo: -3, errTips: '你已经填写过邀请码了' };
    learner.inviterCode = inviteCode;
    learner.wallet.book(coinsForInvitation, '填写好友邀请码', learner.now);
    const team = learner.team ? undefined : learner.teams.all[0];
    return {
      description: `恭喜获得${coinsForInvitation}奖学金`,
      teamInfo: team && teamMessage(team),
      teamTips: team && '加入好友的队伍，打卡奖学金翻倍',
    };
  },

  BindInviteRelation: (learner, { token }) => {
    learner.inviterCode ||= token;
    return {};
  },

  ExtractInviteCode: (_, { text }) => ({ inviteCode: codeInText.exec(text)?.[1] }),
} satisfies Partial<Answers>;

const invitation = shareCard('和我一起看视频学单词吧', '填写我的邀请码，两个人都有奖学金');

/** Six letters and digits, made from the learner's id. */
const codeOf = ({ id }: Learner): string => (id + 2_176_782_336n).toString(36).slice(-6).toUpperCase();
