import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { useState } from 'react';
import { AwardType, ReviewUnitSchema, type ReviewUnitSchema as Unit, WeekClockInSchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User, UserLoginType } from '~/data/user';
import { CalendarWeek, CalendarWeekTitle } from '~/features/calendar/calendar-week';
import { MonthItem } from '~/features/calendar/month-item';
import { InviteBanner } from '~/features/invites/invite-banner';
import { LearnMastery } from '~/features/learn/learn-mastery';
import { ReviewEntryCard } from '~/features/learn/review-entry-card';
import { WeekAttendance } from '~/features/learn/week-attendance';
import { LearnProgress, type LearnProgressProps } from '~/features/rewards/learn-progress';
import { LearnBaseState } from '~/features/session/learn-base-state';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { DateUtils } from '~/toolkit/date-utils';
import { ByAnswer } from './by-answer';
import { Choices } from './choices';
import type { Exhibit, Gallery } from './exhibit';
import { opener } from './opener';

const mastery = (master: number, remember: number, know: number, confuse: number, forget: number) => ({
  total: master + remember + know + confuse + forget,
  master,
  remember,
  know,
  confuse,
  forget,
});

/** Days in a row as the service sends them. */
function week(first: string, today: number, days: object[]) {
  const start = DateUtils.apiDayParse(first);
  const records = days.map((day, index) => ({
    statDate: DateUtils.apiDayFormat(new Date(start.getFullYear(), start.getMonth(), start.getDate() + index)),
    isToday: index === today,
    ...day,
  }));
  return create(WeekClockInSchema, { records });
}

const clockedIn = { clockIn: true };
const planDone = { clockIn: true, planFinish: true };
const coin = { coins: 5, awardType: AwardType.Coin, tips: '再学3天' };
const gift = { awardType: AwardType.Gift, tips: '神秘礼物' };
const monthEnd = week('2026-06-28', 2, [clockedIn, planDone, { planFinish: true }, {}, coin, {}, gift]);

const words = ['accommodate', 'ubiquitous', 'internationalization', 'run'].map((vocabulary, index) => ({
  vocabulary,
  vocId: BigInt(index),
  primaryExplains: ['v. 容纳；使适应；向…提供住处', '', 'adj. 无所不在的，普遍存在的'],
}));

function SignIn() {
  const [isSignedIn, setSignedIn] = useState(User.instance.isLoggedIn === true);
  const choose = async (isLoggedIn: boolean) => {
    await User.instance.update({ isLoggedIn, loginType: UserLoginType.phone, userId: 1n });
    setSignedIn(isLoggedIn);
  };
  return (
    <Choices
      names={['Signed in', 'Signed out']}
      chosen={isSignedIn ? 'Signed in' : 'Signed out'}
      onChoose={(name) => void choose(name === 'Signed in')}
    />
  );
}

const review = (name: string, unit: MessageInitShape<typeof Unit> | null): Exhibit => ({
  name: `Review entry: ${name}`,
  show: () => (
    <div
      style={{
        width: '43vw',
        maxWidth: 168,
        height: 168,
        margin: 20,
        borderRadius: 12,
        boxShadow: '0 4px 16px #3b3c4f1a',
      }}
    >
      <ReviewEntryCard reviewUnit={unit && create(ReviewUnitSchema, unit)} />
    </div>
  ),
});

const progress = (name: string, props: Partial<LearnProgressProps>): Exhibit => ({
  name: `Round progress: ${name}`,
  show: () => <ReplayedProgress props={props} />,
});

function ReplayedProgress({ props }: { props: Partial<LearnProgressProps> }) {
  const [run, setRun] = useState(0);
  return (
    <div style={{ display: 'grid', justifyItems: 'center', gap: 30, padding: 30, background: 'var(--accent)' }}>
      <LearnProgress
        key={run}
        radius={87}
        unitId={3}
        toadyTotalLearnWord={8}
        currentUnitAlreadyLearnedWord={40}
        currentUnitTotalWord={80}
        change={() => void ToastUtil.showShortToast('完成')}
        {...props}
      />
      <Choices names={['Again']} onChoose={() => setRun(run + 1)} />
    </div>
  );
}

/** The "new" badge, which goes for good once it has led to the calendar. Here, a button brings it back. */
function FreshBadge() {
  const [run, setRun] = useState(0);
  const showAgain = async () => {
    await (await SpUtil.getInstance()).putInt(SpKeys.studyCalendarEntryNewIconShowTime, 0);
    setRun(run + 1);
  };
  return (
    <>
      <WeekAttendance key={run} canShowNew clockIn={monthEnd} />
      <Choices names={['New badge']} onChoose={() => void showAgain()} />
    </>
  );
}

function Month() {
  const [selected, setSelected] = useState('2026-06-10');
  const month = new MonthItem(DateUtils.apiDayParse('2026-06-01'));
  [clockedIn, planDone, planDone, {}, { planFinish: true }, coin, gift, { ...coin, coins: 0 }, clockedIn].forEach(
    (day, index) => {
      const { records } = week(`2026-06-${String(index + 3).padStart(2, '0')}`, 0, [day]);
      const item = month.dayItemsMap.get(records[0]?.statDate ?? '');
      if (item && records[0]) item.clockInRecord = records[0];
    },
  );
  return (
    <div style={{ padding: 8 }}>
      <CalendarWeekTitle />
      {Array.from({ length: month.weekCount }, (_, row) => (
        <CalendarWeek
          key={month.dayItemsOfWeek(row)[0]?.dateTimeStr}
          isLearnTargetTest
          today="2026-06-11"
          monthItem={month}
          weekIndex={row}
          selectedDayItemStr={selected}
          onDayTapped={(day) => setSelected(day.dateTimeStr)}
        />
      ))}
    </div>
  );
}

export default {
  title: 'Learning home',
  exhibits: [
    {
      name: 'Mastery card',
      show: () => (
        <ByAnswer
          operation="GetMyVocMastery"
          answers={{
            Spread: mastery(30, 25, 20, 15, 12),
            'Small neighbours': mastery(300, 4, 3, 2, 5),
            'Long numbers': mastery(1200, 3400, 1000, 2300, 1500),
            'Two levels': mastery(3, 0, 1, 0, 0),
            'One level': mastery(0, 0, 9, 0, 0),
            'Nothing learned': {},
            Slow: { $delay: 2000, ...mastery(30, 25, 20, 15, 12) },
            'Service error': { errNo: 5 },
          }}
          // Each answer has its own word book, since a book that was loaded before shows its last answer at once.
          show={(answer) => (
            <div style={{ height: 190, background: 'var(--violet-gradient)' }}>
              <LearnMastery packId={answer + 1} shouldBackToMain={() => {}} />
            </div>
          )}
        />
      ),
    },
    {
      name: 'Week strip with a badge',
      show: () => <FreshBadge />,
    },
    {
      name: 'Week strip at the end of a month',
      show: () => <WeekAttendance canShowNew={false} clockIn={monthEnd} />,
    },
    { name: 'Week strip without days', show: () => <WeekAttendance canShowNew={false} clockIn={null} /> },
    { name: 'Calendar days', note: 'A tap selects a day.', show: () => <Month /> },
    { name: 'Learner', note: 'The review is for those who have signed in.', show: () => <SignIn /> },
    review('words and a short tip', { tips: '有4个单词快要忘记了', vocList: words, reviewMode: 1 }),
    review('a long tip', { tips: '今天已经复习完成，明天会有更多单词等着你来复习哦', vocList: words, reviewMode: 2 }),
    review('a long tip while words are due', {
      tips: '有4个单词快要忘记了，快去复习吧',
      vocList: words,
      reviewMode: 1,
    }),
    review('one word without a tip', { vocList: words.slice(0, 1), reviewMode: 1 }),
    review('a tip alone', { tips: '今日复习已完成，学习新单词后，明天继续来复习吧，坚持就是胜利', reviewMode: 2 }),
    review('nothing due', null),
    {
      name: 'Invitation banner',
      show: () => (
        <ByAnswer
          operation="CheckFirstInvitation"
          answers={{ 'Picture of the service': null, 'No answer': { $status: 500 }, 'No banner': {} }}
          show={() => <InviteBanner module="home" />}
        />
      ),
    },
    progress('half a unit', {}),
    progress('a finished unit', { currentUnitAlreadyLearnedWord: 80, toadyTotalLearnWord: 12 }),
    progress('nothing learned, no caption', { currentUnitAlreadyLearnedWord: 0, unitId: null }),
    progress('many words', { currentUnitAlreadyLearnedWord: 120, currentUnitTotalWord: 200, toadyTotalLearnWord: 120 }),
    opener('Leave a study session', (context) => LearnBaseState.showConfirmDialog(context)),
  ],
} satisfies Gallery;
