import { create } from '@bufbuild/protobuf';
import { type Share, ShareSchema } from '~/data/messages';
import { service } from '~/data/service';
import { User } from '~/data/user';

/** The page that invites friends into the learner's team, loaded before it is wanted. */
export class ShareData {
  static readonly instance = new ShareData();

  inviteShare: Share | null = null;
  /** Why the service gave none, in its own words. */
  inviteErrTips: string | null = null;

  private constructor() {}

  async getInviteInfo(): Promise<Share | null> {
    this.inviteShare = null;
    this.inviteErrTips = null;
    const isSameLearner = User.instance.watchLearner();
    const response = await service.GetInviteInfo({});
    if (!response || !isSameLearner()) return null;
    // A positive number refuses nothing.
    if (response.errNo >= 0) this.inviteShare = response.share ?? create(ShareSchema);
    else this.inviteErrTips = response.errTips || null;
    return this.inviteShare;
  }
}
