import type { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { type DialogOptions, showDialog } from '~/kit/dialogs/show-dialog';
import { WholeWords } from '~/kit/display/whole-words';
import { clock } from '~/toolkit/clock';
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { hasMakeAIPlanBefore } from '../books/plan-saving';
import { showFirstInvitation } from '../invites/first-invitation-dialog';
import { FirstInvitationDialogData } from '../invites/first-invitation-dialog-data';
import { InviteSuccessDialog } from '../invites/invite-success-dialog';
import type { MessageManager } from '../push/message-manager';
import { ClockInManager } from '../session/clock-in-manager';
import { FirstCompleteRedPacketDialogData } from '../session/first-complete-red-packet-dialog-data';
import { LearnData } from '../session/learn-data';
import { ClockInSuccessDialog } from './clock-in-success-dialog';
import { DialogInPageType } from './dialog-in-page-type';
import { dealExcitationToast } from './excitation-toast';
import { FirstCompleteRedPacketDialog } from './first-complete-red-packet-dialog';
import { LearnRemindBottomSheet } from './learn-remind-bottom-sheet';
import { MakeAIPlanDialog } from './make-ai-plan-dialog';

/** What decides which pop-up is due. */
export interface PopupMoment {
  pageType: DialogInPageType;
  /** Whether this is the first time since the start of the client that a due pop-up is looked for. */
  isColdStart: boolean;
  isLogin: boolean;
  preferences: SpUtil;
  messages: MessageManager;
  newUserCoin: number;
  disableShowExcitationToast: boolean;
}

interface HomePopup {
  isDue(moment: PopupMoment): boolean;
  /** Opens the pop-up at once. The promise resolves when another one may open. */
  show(context: BuildContext, moment: PopupMoment): Promise<void>;
}

const remindPause = 3 * 60 * 1000;
const homeTabs = new Set([
  DialogInPageType.tabLearn,
  DialogInPageType.tabDiscovery,
  DialogInPageType.tabScholarShip,
  DialogInPageType.tabMine,
]);

const isOnLearnTab = ({ pageType }: PopupMoment) => pageType === DialogInPageType.tabLearn;
const isLearnerOnLearnTab = (moment: PopupMoment) => moment.isLogin && isOnLearnTab(moment);

const redPacket: HomePopup = {
  isDue: (moment) => isOnLearnTab(moment) && FirstCompleteRedPacketDialogData.needShow,
  async show(context, { newUserCoin }) {
    AppLogUtil.onEventV3('notice_popup_show', { content: 'sign_in_get_scholarship', status: 'learn_tab_popup' });
    await showDialog(context, { builder: () => <FirstCompleteRedPacketDialog coin={newUserCoin} /> });
    FirstCompleteRedPacketDialogData.needShow = false;
  },
};

const invitation: HomePopup = {
  isDue: (moment) => isOnLearnTab(moment) && moment.isColdStart && FirstInvitationDialogData.isDue(moment.preferences),
  show: (context, { preferences }) => showFirstInvitation(context, preferences),
};

const inviteSuccess: HomePopup = {
  isDue: (moment) => isLearnerOnLearnTab(moment) && moment.messages.getInviteSuccessData().length > 0,
  async show(context, { messages }) {
    const data = messages.getInviteSuccessData();
    void messages.readInviteSuccessMessage();
    await showToLearner(context, () => <InviteSuccessDialog data={data} />);
  },
};

const clockIn: HomePopup = {
  isDue: (moment) => isLearnerOnLearnTab(moment) && ClockInManager.instance.getClockInfo() !== null,
  async show(context) {
    const data = ClockInManager.instance.getClockInfo();
    ClockInManager.instance.clearData();
    await showToLearner(context, () => <ClockInSuccessDialog data={data} />);
  },
};

const team: HomePopup = {
  isDue: (moment) => isLearnerOnLearnTab(moment) && Boolean(moment.messages.getGroupData()),
  async show(context, { messages }) {
    // `messageWidget` scrolls, while `message` is cut after six lines, which may not hold the whole text.
    const message = <WholeWords text={messages.getGroupData() ?? ''} style={{ textAlign: 'center' }} />;
    void messages.readGroupMessage();
    await showToLearner(context, () => <KivoDialog messageWidget={message} positive="我知道了" />);
  },
};

const learnRemind: HomePopup = {
  isDue: ({ isLogin, pageType, preferences, messages }) =>
    isLogin &&
    homeTabs.has(pageType) &&
    !LearnData.instance.isCompletedClockIn({ defaultValue: true }) &&
    clock.since(preferences.getInt(SpKeys.lastLearnRemindShowTime, 0)) > remindPause &&
    messages.getRemindData() !== null,
  async show(context, { preferences, messages }) {
    void preferences.putInt(SpKeys.lastLearnRemindShowTime, clock.now());
    const data = messages.getRemindData();
    void messages.readRemindMessage();
    await kivoShowModalBottomSheet(context, {
      barrierDismissibleFlag: false,
      customBarrierColor: 'rgb(0 0 0 / 0.4%)',
      builder: () => <LearnRemindBottomSheet data={data} />,
    });
  },
};

/**
 * The toast for a new record of study time or words. It counts as due even if there is no record: then nothing shows,
 * and the pop-ups after it in `homePopups` wait for the next occasion.
 */
const excitationToast: HomePopup = {
  isDue: (moment) =>
    !moment.disableShowExcitationToast && isLearnerOnLearnTab(moment) && LearnData.instance.useTargetStyleABTest,
  async show(_context, { preferences }) {
    dealExcitationToast(preferences);
  },
};

const makeAIPlan: HomePopup = {
  isDue: (moment) =>
    isLearnerOnLearnTab(moment) &&
    !hasMakeAIPlanBefore.value &&
    !moment.preferences.getBool(SpKeys.hasShowMakeAIPlanDialog, false) &&
    LearnData.instance.isCompletedClockIn() &&
    !LearnData.instance.getDailyVocPackage()?.pack?.isSmartPack,
  async show(context, { preferences }) {
    void preferences.putBool(SpKeys.hasShowMakeAIPlanDialog, true);
    await MakeAIPlanDialog.showDialog(context);
  },
};

/** What may come up on the home page, the most important first. */
export const homePopups = [
  redPacket,
  invitation,
  inviteSuccess,
  clockIn,
  team,
  learnRemind,
  excitationToast,
  makeAIPlan,
];

/** Shows a pop-up that is about the learner. It closes when they sign out, or when another learner signs in. */
async function showToLearner(context: BuildContext, build: DialogOptions['builder']): Promise<void> {
  let route: Route | null = null;
  const unsubscribe = User.instance.learnerNotifier.subscribe(() => route?.close());
  await showDialog(context, {
    builder(inside) {
      route = routeOf(inside);
      return build(inside);
    },
  });
  unsubscribe();
}
