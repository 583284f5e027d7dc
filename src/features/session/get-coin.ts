import type { RespOfBindInviteRelation, RespOfClockIn } from '~/data/messages';
import { answerOf, Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { TaskManager } from '../tasks/task-manager';
import { LandingChecker } from './landing-checker';
import { LearnData } from './learn-data';

const tag = 'GetCoin';
const attempts = 3;
/** The one answer after which it is worth asking again. */
const tryAgain = 10001;

/** Clocks the learner in for the day, and credits who invited them. */
export const GetCoin = {
  async clockIn(): Promise<RespOfClockIn | null> {
    const reply = await persist(() => service.ClockIn({ nonSense: 0 }));
    if (!reply) {
      void Alog.info(tag, 'clockIn failed');
      return null;
    }
    TaskManager.forceRefresh();
    await LandingChecker.updateClockInOnThisDevice();
    return answerOf(reply);
  },

  /** Reports a clock-in that succeeded; `type` says where it came from. */
  async clockInSuccessLog(result: RespOfClockIn | null, type: string): Promise<void> {
    if (!result) return;
    const daily = await LearnData.instance.getDailyVocPackageAndLoadingIfEmpty();
    AppLogUtil.onEventV3('clock_in_success', {
      book_type: daily?.pack?.title ?? '',
      word_plan: daily ? (daily.userVocPack?.dailyPlanCount ?? 0) : '',
      type,
      unit: String(daily?.packUnit?.id ?? 0),
      book_id: String(daily?.pack?.packageId ?? 0),
      book_label: daily?.pack?.label ?? '',
    });
  },

  async bind(): Promise<RespOfBindInviteRelation | null> {
    const user = User.instance;
    await user.initialize();
    const { fullPhoneNum, inviteCode } = user;
    if (!fullPhoneNum && !inviteCode) {
      void Alog.info(tag, 'bind phone num or invite code is null');
      return null;
    }
    void Alog.info(tag, 'bind');
    const request = {
      ...(fullPhoneNum !== null && { phone: fullPhoneNum }),
      ...(inviteCode !== null && { token: inviteCode }),
    };
    const reply = await persist(() => service.BindInviteRelation(request));
    if (!reply) void Alog.info(tag, 'bind failed');
    return answerOf(reply);
  },
};

async function persist<T>(send: () => Promise<Reply<T>>): Promise<Reply<T>> {
  for (let attempt = 0; attempt < attempts; attempt++) {
    const reply = await send();
    if (reply && !(reply instanceof Refusal && reply.errNo === tryAgain)) return reply;
  }
  return null;
}
