import type { ReactNode } from 'react';
import { debugPaintSizeEnabled } from '~/data/debug-settings';
import { SpUtil } from '~/data/preferences';
import { Setting } from '~/data/setting';
import { SpKeys } from '~/data/sp-keys';
import { VersionHelper } from '~/data/version-helper';
import { WebUtil } from '~/features/web/web-util';
import { LandingStage, LandingStageData } from '~/features/welcome/landing-stage-data';
import { PermissionDialog } from '~/features/welcome/permission-dialog';
import { Alog } from '~/host/alog';
import { NotificationPlugin } from '~/host/notification';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { KivoDialogTextListPrefixType } from '~/kit/dialogs/text-list';
import { ScreenUtil } from '~/kit/screen-util';
import { delay, Timer } from '~/toolkit/clock';
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';
import { targetPlatform } from '~/toolkit/platform';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './home-entry-page.module.css';
import { HomeTabPage } from './home-tab-page';

const notice = [
  '欢迎使用知岚背单词！为了更好地保障您的权益，请充分阅读并理解后，点击下面的按钮以接受我们的服务：',
  '1.我们会遵循隐私政策收集、使用信息，但不会仅因同意本隐私政策而采取强制捆绑的方式收集信息；',
  '2.在仅浏览时，为保障服务所必需，我们会收集设备与日志信息用于推荐学习内容；',
  '3.摄像头、相册权限均不会默认开启，只有经过明示授权才会在为实现功能或服务时使用，不会在功能或服务不需要时而通过您授权的权限收集信息；',
  '4.您可以查看完整版《用户协议》和《隐私政策》了解我们收集、使用、共享、存储信息的情况，以及对信息的保护措施。',
];

interface HomeEntryPageProps {
  tab: string;
  /** Whether the client has just started. If not, this page has replaced all others. */
  isFirstEntry?: boolean;
}

/** The first page, white until it is settled what to show: the welcome of a newcomer, or the home page. */
export class HomeEntryPage extends StatefulWidget<HomeEntryPageProps> {
  private _content: ReactNode = null;

  override initState() {
    (routeOf(this) as Route).name = '//main';
    ScreenUtil.setPortraitOrientation();
    void this._loadConfig().catch(logError);
    void this._chooseContent();
  }

  private async _loadConfig() {
    document.documentElement.toggleAttribute('data-outlined', await debugPaintSizeEnabled.read());
    await Setting.instance.getAppStoreInReview();
  }

  /** Decides what to show. If the welcome can't be loaded, that is the home page. */
  private async _chooseContent() {
    try {
      await this._showNoticeOnce();
    } catch (error) {
      logError(error);
    }
    const landing = await LandingStageData.getLandingStageData(this.props.isFirstEntry ?? false);
    if (landing?.stage === LandingStage.notNeeded) void this._askForNotifications().catch(logError);
    const welcome = landing?.showWelcome ? await buildWelcome(landing).catch(logError) : null;
    this.setState(() => {
      this._content = welcome ?? <HomeTabPage tab={this.props.tab} />;
    });
  }

  /** On an iPhone, shows the notice about personal data at the very first start, before anything else. */
  private async _showNoticeOnce() {
    if (targetPlatform() !== 'ios') return;
    const preferences = await SpUtil.getInstance();
    if (preferences.getBool(SpKeys.firstStartDialog, false)) return;
    void preferences.putBool(SpKeys.firstStartDialog, true);
    await delay(20);
    await showDialog(this, {
      builder: () =>
        KivoDialog.textListStyle({
          title: '个人信息保护指引',
          contents: notice,
          prefixTypes: notice.map(() => KivoDialogTextListPrefixType.none),
          urlLinkRanges: {
            4: [
              { start: 10, end: 16 },
              { start: 17, end: 23 },
            ],
          },
          linkOnTaps: { 4: [() => WebUtil.jumpToUserAgreement(this), () => WebUtil.jumpToUserPrivacy(this)] },
          positive: '我知道了',
          positiveTextColor: '#fff',
          positiveBgColor: 'var(--accent)',
        }),
    });
  }

  /** On iOS the system asks, on Android a dialog. The home page doesn't wait for the learner's answer. */
  private async _askForNotifications() {
    const permission = await NotificationPlugin.hasPermission();
    if (permission === 1) return;
    const preferences = await SpUtil.getInstance();
    const version = await VersionHelper.getVersion();
    if (preferences.getString(SpKeys.notificationDenied) === version) return;
    if (targetPlatform() === 'ios') {
      if (permission === -1) Timer.run(2000, () => void NotificationPlugin.reqRecordPermission());
      return;
    }
    void PermissionDialog.showPermissionDialog(this, {
      positiveListener: () => void NotificationPlugin.openNotificationSetting(),
      negativeListener: () => void preferences.putString(SpKeys.notificationDenied, version),
    });
  }

  override build() {
    return this._content ?? <div className={styles.white} />;
  }
}

async function buildWelcome(landing: LandingStageData): Promise<ReactNode> {
  const { WelcomePage } = await import('~/features/first-run/welcome-page');
  return <WelcomePage landingData={landing} />;
}

function logError(error: unknown): void {
  Alog.error('HomeEntryPage', String(error));
}
