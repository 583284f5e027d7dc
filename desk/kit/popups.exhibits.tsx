import { create } from '@bufbuild/protobuf';
import { type RespOfClockIn, RespOfClockInSchema } from '~/data/messages';
import { FirstInvitationDialog } from '~/features/invites/first-invitation-dialog';
import { InviteSuccessDialog } from '~/features/invites/invite-success-dialog';
import { ClockInSuccessDialog } from '~/features/popups/clock-in-success-dialog';
import { FirstCompleteRedPacketDialog } from '~/features/popups/first-complete-red-packet-dialog';
import { LearnRemindBottomSheet } from '~/features/popups/learn-remind-bottom-sheet';
import { MakeAIPlanDialog } from '~/features/popups/make-ai-plan-dialog';
import { ClockInPathWidget } from '~/features/rewards/clock-in-path-widget';
import { DoubleCoinTitle } from '~/features/rewards/double-coin-title';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { Calendar } from '~desk/service/learner/calendar';
import type { Exhibit, Gallery } from './exhibit';
import { opener } from './opener';

const clockInPath = new Calendar().clockInPath('2026-05-20');
const clockIn = (days: number, change = {}) =>
  create(RespOfClockInSchema, { coins: 20, conseClockInDays: days, clockInPath, ...change });

const dialog = (name: string, show: () => React.ReactNode) =>
  opener(name, (context) => showDialog(context, { builder: show }));

const path = (name: string, days: number, isNormal: boolean, more = {}): Exhibit => ({
  name,
  show: () => (
    <ClockInPathWidget
      clockInPoints={clockIn(days).clockInPath}
      continueClockInDays={days}
      isNormal={isNormal}
      width={300}
      {...more}
    />
  ),
});

const title = (name: string, data: RespOfClockIn | null, more = {}): Exhibit => ({
  name,
  show: () => (
    <div style={{ padding: '24px 0 8px' }}>
      <DoubleCoinTitle data={data} {...more} />
    </div>
  ),
});

const friend = { inviteNum: 1, coinNum: 500, button: '我知道了', schema: '' };

export default {
  title: 'Pop-ups and rewards',
  exhibits: [
    dialog('Clock-in', () => (
      <ClockInSuccessDialog data={clockIn(6, { coinTimes: 3, titleTips: '再坚持1天，有新的奖励等着你' })} />
    )),
    dialog('Clock-in without tips', () => <ClockInSuccessDialog data={clockIn(128)} />),
    dialog('Red packet', () => <FirstCompleteRedPacketDialog coin={2000} />),
    dialog('Invitation that cannot be loaded', () => <FirstInvitationDialog url="" schema="" />),
    dialog('Friends who came', () => <InviteSuccessDialog data={[friend, friend]} />),
    opener('Reminder of teammates', (context) =>
      kivoShowModalBottomSheet(context, {
        customBarrierColor: 'transparent',
        builder: () => (
          <LearnRemindBottomSheet
            data={{ avatarUrl: '', content: '今天的单词还没背，快来一起学习吧', reminders: ['小明', '小红'] }}
          />
        ),
      }),
    ),
    opener('Word book made to measure', (context) => MakeAIPlanDialog.showDialog(context)),
    path('Clock-in path, on a coin', 5, true),
    path('Clock-in path, with a gift to open', 7, true),
    path('Clock-in path, between two gifts', 10, true),
    path('Clock-in path, with the last gift opened', 28, true, { isGiftToOpen: false }),
    path('Compact path, not yet begun', 0, false),
    path('Compact path, between two gifts, with the next reward', 12, false, {
      nRp: { point: clockIn(0).clockInPath[7], days: 2 },
    }),
    title('Coins', clockIn(6)),
    title('Coins, multiplied', clockIn(6, { coinTimes: 3 })),
    title('Gift to open', clockIn(14), { isGiftToOpen: true }),
    title('Coins that friends could multiply', clockIn(6), { isClockInPath: false }),
    title('Coins that friends have multiplied', clockIn(6, { coinTimes: 3 }), { isClockInPath: false }),
  ],
} satisfies Gallery;
