import { create } from '@bufbuild/protobuf';
import { type Share, ShareSchema } from '~/data/messages';
import { Refusal } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';

/** The invitation that the learner can send to friends, loaded before it is needed. */
export class ShareData {
  static readonly instance = new ShareData();

  inviteShare: Share | null = null;
  /** The service's reason for giving no invitation, to be shown to the learner. */
  inviteErrTips: string | null = null;

  private constructor() {}

  async getInviteInfo(): Promise<Share | null> {
    this.inviteShare = null;
    this.inviteErrTips = null;
    const isSameLearner = User.instance.watchLearner();
    const reply = await service.GetInviteInfo({});
    if (!reply || !isSameLearner()) return null;
    if (reply instanceof Refusal) this.inviteErrTips = reply.errTips || null;
    else this.inviteShare = reply.share ?? create(ShareSchema);
    return this.inviteShare;
  }
}
