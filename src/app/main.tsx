import { setRequestLog } from '~/data/network-config';
import { Outbox } from '~/data/outbox';
import { User } from '~/data/user';
import { followSentNickname } from '~/features/account/given-name';
import { noSignIn, unsettledSignIn } from '~/features/account/learner-change';
import { Purchases } from '~/features/coins/purchase';
import { Withdrawals } from '~/features/coins/withdrawal';
import { logResponse } from '~/features/debug/http-log';
import { DialogManager } from '~/features/popups/dialog-manager';
import { MessageManager } from '~/features/push/message-manager';
import { WsChannelManager } from '~/features/push/ws-channel-manager';
import { SearchHistory } from '~/features/search/search-history';
import { GetCoin } from '~/features/session/get-coin';
import { LearnData } from '~/features/session/learn-data';
import { WebUtil } from '~/features/web/web-util';
import { Alog } from '~/host/alog';
import { hostPort } from '~/host/port';
import { ProjectModePlugin } from '~/host/project-mode';
import { runMonitoredApp } from '~/host/run-monitored-app';
import { HostWindow } from '~/host/window';
import { KivoRouter } from '~/kit/router/kivo-router';
import { rootNavigator } from '~/kit/router/root-navigator';
import { pageRoute } from '~/kit/router/route-builders';
import { KivoScaffold } from '~/kit/scaffold';
import { ScreenUtil } from '~/kit/screen-util';
import { StatusBar } from '~/kit/status-icons';
import { OKToast } from '~/kit/toasts/ok-toast';
import '~/kit/theme.css';
import { reportAppActive } from '~/features/welcome/report-app-active';
import { runApp } from '~/toolkit/app';
import { setErrorHook } from '~/toolkit/errors';
import { Navigator } from '~/toolkit/navigation/navigator';
import { setTargetPlatform } from '~/toolkit/platform';
import { BouncingScrollPhysics, setAmbientScrollPhysics } from '~/toolkit/scrolling/physics';
import { StatefulWidget, setErrorView } from '~/toolkit/widget';
import { followLearners } from './follow-learners';
import { HomeEntryPage } from './home-entry-page';
import styles from './main.module.css';
import { listenToNativeRoutes } from './native-routes';
import { routeTable } from './route-table';

/** Starts the client. Nothing here waits: each step that talks to the host runs on by itself. */
export function main(element: HTMLElement): void {
  const { platform } = hostPort();
  setTargetPlatform(platform);
  if (platform === 'ios') setAmbientScrollPhysics(new BouncingScrollPhysics());
  KivoRouter.init({
    pages: routeTable,
    homePage: (tab) => <HomeEntryPage tab={tab} />,
    notFoundAddress: WebUtil.notFoundAddress,
    bindInvite: async () => {
      await GetCoin.bind();
    },
  });
  setRequestLog(logResponse);
  listenToNativeRoutes();
  listenToMessages();
  listenToLearners();
  followSentNickname();
  Outbox.instance.start();
  DialogManager.instance.setColdStart();
  LearnData.instance.startLoading();
  runMonitoredApp(() => runApp(element, <MyApp />));
  printPointerErrors();
  void initErrorView();
  if (platform === 'ios') void reportAppActive();
}

function listenToMessages(): void {
  MessageManager.instance.popupNotifier.addListener(() => DialogManager.instance.tryShowDialog());
}

/** Takes up what the learner has left unfinished, now and whenever somebody signs in or out. */
function listenToLearners(): void {
  const takeUpUnfinishedWork = () => {
    // The client may have ended, or the learner may have signed out, in the middle of a payment.
    void Purchases.instance.settle();
    void Withdrawals.instance.settle();
    void SearchHistory.takeOverGuestSearches();
  };
  const signIn = settleEarlierSignIn();
  // No letter is sent before that has ended, since it could go out in another learner's name.
  void Outbox.instance.holdUntil(signIn);
  void signIn.then(() => User.instance.initialize()).then(takeUpUnfinishedWork);
  User.instance.learnerNotifier.addListener(takeUpUnfinishedWork);
}

/** Settles a sign-in or sign-out that an earlier run of the client has left open. */
async function settleEarlierSignIn(): Promise<void> {
  if ((await unsettledSignIn.read()) === noSignIn) return;
  const { LoginBusiness } = await import('~/features/account/login-business');
  await LoginBusiness.settleEarlierSignIn();
}

/** Only prints errors in the handling of taps and other input, and doesn't report them to the host's monitor. */
function printPointerErrors(): void {
  const report = setErrorHook((error) => {
    if (error.kind === 'pointer') {
      console.error(error.error);
      return;
    }
    try {
      report(error);
    } catch {
      // If the report fails, too, the client still goes on.
    }
  });
}

/** In place of a widget that fails, testers see the error, and learners only that there was one. */
async function initErrorView(): Promise<void> {
  if (await ProjectModePlugin.isProjectMode()) return;
  setErrorView(() => <KivoScaffold body={<div className={styles.error}>Error appeared.</div>} />);
}

class MyApp extends StatefulWidget {
  override initState() {
    ScreenUtil.setPortraitOrientation();
    void HostWindow.start((error) => Alog.error('MyApp', String(error)));
    HostWindow.onBack(async () => (await rootNavigator.current?.maybePop()) ?? false);
    WsChannelManager.instance.init();
    this.own(WsChannelManager.instance);
    this.own(followLearners());
  }

  override build() {
    return (
      <OKToast>
        <StatusBar>
          <Navigator
            ref={rootNavigator}
            initialRoute={() => pageRoute(<HomeEntryPage tab="learn" isFirstEntry={!rootNavigator.current} />)}
          />
        </StatusBar>
      </OKToast>
    );
  }
}
