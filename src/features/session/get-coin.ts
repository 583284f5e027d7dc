import type { RespOfBindInviteRelation, RespOfClockIn } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { Preference } from '~/data/preference';
import { answerOf, BadAnswer, Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { studyDayOf } from '~/data/study-day';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { clock } from '~/toolkit/clock';
import { LandingChecker } from './landing-checker';
import { LearnData } from './learn-data';

const tag = 'GetCoin';
const mostAttempts = 3;
/** The only `errNo` of a refusal after which it is worth asking again. */
const retryErrNo = 10001;

/** When a clock-in was sent that hasn't been answered; 0 if there is none. */
const unansweredClockInTime = new Preference(SpKeys.openClockIn, 0, 'learner');

/** Clocks the learner in for the day, and has the service note which friend invited them. */
export const GetCoin = {
  /**
   * Whether a clock-in of today was sent but not answered. `ClockInManager` then sends another one, since the card that
   * shows the coins needs an answer.
   */
  async isClockInUnanswered(): Promise<boolean> {
    return (await unansweredClockInTime.read()) >= studyDayOf(clock.now()).start;
  },

  async clockIn(): Promise<RespOfClockIn | null> {
    let isRepeated = false;
    const reply = await withRetries(async () => {
      isRepeated ||= await GetCoin.isClockInUnanswered();
      unansweredClockInTime.value = clock.now();
      const attempt = await service.ClockIn({ nonSense: 0 });
      if (attempt) unansweredClockInTime.value = 0;
      return attempt;
    });
    if (!reply) {
      Alog.info(tag, 'clockIn failed');
      return null;
    }
    const answer = answerOf(reply);
    // An earlier clock-in, whose answer was lost, may have brought the coins. Then this answer names none.
    if (isRepeated && answer) answer.coins ||= await loadTodayCoins();
    await LandingChecker.updateClockInOnThisDevice();
    if (answer) {
      serviceChanges.days.notifyListeners();
      serviceChanges.coins.notifyListeners();
    }
    return answer;
  },

  /** Reports a successful clock-in to the analytics; `type` is their word for its kind. */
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
      Alog.info(tag, 'bind phone num or invite code is null');
      return null;
    }
    Alog.info(tag, 'bind');
    // A letter that still waits in the outbox may hold an invite code that is kept nowhere else.
    const [waiting] = Outbox.instance.lettersOf('BindInviteRelation');
    const request = {
      ...waiting?.request,
      ...(fullPhoneNum !== null && { phone: fullPhoneNum }),
      ...(inviteCode !== null && { token: inviteCode }),
    };
    const letter = Outbox.instance.put('BindInviteRelation', request, { replacesOlder: true });
    const reply = await withRetries(() => letter.deliver());
    if (!reply) Alog.info(tag, 'bind failed');
    return answerOf(reply);
  },
};

Outbox.onRefused('BindInviteRelation', (letter, { errNo }) => {
  if (errNo !== retryErrNo) letter.drop();
});

/** The coins that today's clock-in has brought. */
async function loadTodayCoins(): Promise<number> {
  const study = await LearnData.instance.loadingStudyData();
  const today = study?.weekClockIn?.records.find(({ isToday }) => isToday);
  return today?.clockIn ? today.coins : 0;
}

/** Sends up to three times, until an answer is final. */
async function withRetries<T>(send: () => Promise<Reply<T>>): Promise<Reply<T>> {
  for (let attempt = 0; attempt < mostAttempts; attempt++) {
    const reply = await send();
    const isWorthRetrying = reply instanceof BadAnswer || (reply instanceof Refusal && reply.errNo === retryErrNo);
    if (reply && !isWorthRetrying) return reply;
  }
  return null;
}
