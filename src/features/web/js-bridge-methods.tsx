import { User } from '~/data/user';
import { VersionHelper } from '~/data/version-helper';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { EyeBlinkSmallDialog } from '~/kit/dialogs/eye-blink-small-dialog';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { KivoRouter } from '~/kit/router/kivo-router';
import { fadeInAndOutRoute } from '~/kit/router/route-builders';
import { ShareDialog } from '~/kit/share/share-dialog';
import { ShareType, ShareUtil } from '~/kit/share/share-util';
import type { IconColor } from '~/kit/status-icons';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { JsonMap } from '~/toolkit/json';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';
import { readFlag, readInteger, readMap, readText } from './bridge-params';
import type { BridgeMethod } from './javascript-bridge-engine';
import { readExtension, readShareInfo } from './share-info';
import type { WebAppBar } from './web-app-bar';

/** What the operations need of the widget that shows the web page. */
export type BridgedPage = BuildContext & {
  /** Null where the page is shown without one. */
  readonly appBar: WebAppBar | null;
  updateWhenDomReady(): void;
  setStatusIcons(color: IconColor): void;
  /**
   * Hands the back button over to the web page until that is left: a tap then only sends the page an event. With
   * `enableInterceptBackPress`, the same goes for the phone's back key.
   */
  setupBackPressByJS(): void;
};

/** What the service's web pages may ask of the client. */
export function jsBridgeMethods(page: BridgedPage): Record<string, BridgeMethod> {
  return {
    'view.close': (params) => {
      routeOf(page)?.close(params);
    },
    'view.open': async (params) => {
      const navigatorType = readFlag(params, 'close_current') ? 'pushReplacement' : 'push';
      await KivoRouter.openLink(page, readText(params, 'url'), {
        navigatorType,
        routeBuilder: (_context, opened) => fadeInAndOutRoute(opened),
      });
    },
    'view.setTitle': (params) => {
      page.appBar?.updateAppBarTitle(readText(params, 'title') ?? '');
    },
    'view.setupBackPress': () => {
      page.setupBackPressByJS();
    },
    'view.setBackButtonStyle': (params) => {
      const color = readText(params, 'color');
      if (color) page.appBar?.updateBackButtonColor(color);
    },
    'view.setStatusBarStyle': (params) => {
      const color = readText(params, 'color');
      if (color !== undefined) page.setStatusIcons(color === 'black' ? 'dark' : 'light');
    },
    'view.changeNavBarByScroll': (params) => {
      Alog.info('test-test', `updateAppBarByScroll height = ${readInteger(params, 'height')}`);
    },

    'app.sendLogV3': (params) => {
      const event = readText(params, 'event');
      const details = readMap(params, 'params');
      if (event) AppLogUtil.onEventV3(event, details);
    },
    'app.domReady': () => {
      page.updateWhenDomReady();
    },
    'app.alert': async (params) => ({ code: (await askLearner(page, params)) ? 1 : 0 }),
    'app.setShareInfo': (params) => {
      const info = readShareInfo(params);
      if (info.title || info.pageUrl) page.appBar?.updateShowShareButton(info);
    },
    'app.showSharePanel': (params) => {
      void ShareDialog.showDialog(page, readShareInfo(params));
    },
    'app.share': (params) => {
      const shareType = shareTypes.get(readText(params, 'platform') ?? '');
      if (shareType !== undefined) void ShareUtil.doShare({ ...readShareInfo(params), shareType });
    },
    'app.checkLoginStatus': async () => ({ is_login: (await User.instance.isLogin()) ? 1 : 0 }),
    'app.login': async (params) => {
      const enterFrom = readExtension(params)?.enter_from;
      const isSignedIn = await KivoRouter.checkLogin(page, typeof enterFrom === 'string' ? enterFrom : '');
      return isSignedIn ? { code: 1, is_login: 1 } : { code: 0, is_login: 0 };
    },
    'app.toast': (params) => {
      const text = readText(params, 'text');
      if (text) ToastUtil.showShortToast(text);
    },
    'app.showVantelNavBar': ({ show }) => {
      if (show === 0 || show === 1) void page.appBar?.appShowVantelNavBar(show === 1);
    },
    'app.update': async () => ({ code: (await update(page)) ? 1 : 0 }),
    'app.showAiWordPanel': () => {
      if (!LearnData.instance.getDailyVocPackage()?.pack?.isSmartPack) return;
      const title = '根据你最新的词汇量，已自动为你调整AI单词书的待学内容哦～';
      void EyeBlinkSmallDialog.showEyeBlinkDialog(page, { title, positiveButtonText: S.dialogs.understood });
    },
  };
}

const shareTypes = new Map([
  ['weixin', ShareType.WX_FRIEND],
  ['weixin_moments', ShareType.WX_MOMENTS],
]);

/** True when the learner agrees. */
async function askLearner(page: BridgedPage, params: JsonMap): Promise<boolean> {
  const message = readText(params, 'message');
  const title = readText(params, 'title');
  const negative = readText(params, 'cancel_text');
  // If the page names no button, there is one all the same, or the learner couldn't close the dialog.
  const positive = readText(params, 'confirm_text') || (negative ? undefined : '确定');
  const isConfirmed = await showDialog<boolean>(page, {
    builder: () => (
      <KivoDialog title={title || message} message={title && message} positive={positive} negative={negative} />
    ),
  });
  return isConfirmed === true;
}

/** Has the host update the app, and tells whether it does. If there is no update, a new home page opens. */
async function update(page: BridgedPage): Promise<boolean> {
  const isUpdating = await VersionHelper.update().catch(() => null);
  if (!isUpdating && page.mounted) {
    ToastUtil.showShortToast(isUpdating === null ? S.tryLater : '当前已经是最新版本');
    if (isUpdating === false) KivoRouter.navigatorBackToHomeNewCreate(page);
  }
  return isUpdating === true;
}
