import { WebUtil } from '~/features/web/web-util';
import { LandingStageData } from '~/features/welcome/landing-stage-data';
import { reportAppActive } from '~/features/welcome/report-app-active';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { type HostValue, isHostMap } from '~/host/port';
import { listenToRouter } from '~/host/router';
import { KivoRouter, type LinkOptions } from '~/kit/router/kivo-router';
import { rootNavigator } from '~/kit/router/root-navigator';
import type { Routes } from '~/kit/router/routes';
import { Timer } from '~/toolkit/clock';
import { stringifyJson } from '~/toolkit/json';
import { targetPlatform } from '~/toolkit/platform';
import { UriUtil } from '~/toolkit/router/uri-util';

const tag = 'KivoRouter';

/** Milliseconds in which the first page can come up, before links open other pages over it. */
const startDelay = 1000;
/** The only parameters that a link from outside the app can give to pages that show texts from them. */
const safeParameters = new Map([
  ['//coin_withdrawal', []],
  ['//root_sell_page', ['equipment_is_free']],
]);

/** Opens what the host asks for: a tapped notification, a word on the lock screen, a search from outside. */
export function listenToNativeRoutes(): void {
  Alog.info(tag, 'zembo eventChannel -> listen');
  Timer.run(startDelay, () => {
    listenToRouter(
      (event) => onEvent(event).catch((error) => Alog.info(tag, `routerEvent error = ${error}`)),
      (error) => Alog.error(tag, `zembo eventChannel -> listen error = ${error}`),
    );
  });
}

async function onEvent(event: HostValue): Promise<void> {
  if (event == null) {
    Alog.info(tag, 'routerEvent is null');
    return;
  }
  Alog.info(tag, `routerEvent = ${typeof event === 'string' ? UriUtil.withoutQuery(event) : stringifyJson(event)}`);
  if (typeof event === 'string') await openAddress(event);
  else if (isHostMap(event)) onDeviceKnown(event.deviceId);
}

async function openAddress(link: string): Promise<void> {
  const address = await withSafeParameters(link.trim());
  const context = rootNavigator.current;
  if (!context) return;
  const open = (options?: LinkOptions) => void KivoRouter.openLink(context, address, options);
  const query = UriUtil.sliceUrlParams(address);
  const inPlaceOfOpenPages: LinkOptions = { navigatorType: 'pushAndRemoveUntil', predicate: (route) => route.isFirst };

  if (address.includes('//search?') && query.source) {
    // A search must not lead a newcomer away from the welcome.
    if ((await LandingStageData.getLandingStageData(true))?.showWelcome) return;
    open({ ...inPlaceOfOpenPages, params: { log_enter_from: query.source } });
  } else if (address.includes('//word_detail_page?')) {
    const params: Routes['//word_detail_page'] = {
      voc_id: parseId(query.vocId),
      pack_id: Number(parseId(query.packId)),
      word_detail_entry_from: 'words_detail_lock_screen',
    };
    open({ ...inPlaceOfOpenPages, params });
  } else if (address.includes('//lock_screen_setting?')) {
    const { content, button_type } = query;
    if (content && button_type) AppLogUtil.onEventV3('click_button', { content, button_type });
    open(inPlaceOfOpenPages);
  } else {
    open();
  }
}

/**
 * Anybody can send a link. So it can't choose what the client itself says, nor the look of a web page that isn't the
 * service's own: the bar above such a page names its host.
 */
async function withSafeParameters(address: string): Promise<string> {
  const route = UriUtil.getRealRouteUrl(address);
  const params = UriUtil.sliceUrlParams(address);
  const safeNames = safeParameters.get(route);
  if (safeNames) {
    const safeParams = Object.entries(params).filter(([name]) => safeNames.includes(name));
    return `${route}?${new URLSearchParams(safeParams)}`;
  }
  const { url } = params;
  if (route !== '//webview' || !url || (await WebUtil.isOwnPage(url))) return address;
  return `${route}?url=${encodeURIComponent(url)}&title=${encodeURIComponent(WebUtil.hostForTitle(url))}`;
}

function parseId(text: string | undefined): bigint {
  if (!/^-?\d+$/.test(text ?? '')) throw new Error(`${text} is no id`);
  return BigInt(text as string);
}

/** On Android, the host may learn the device's id only after the client has started. The launch is reported then. */
function onDeviceKnown(deviceId: HostValue): void {
  if (!deviceId || targetPlatform() !== 'android') return;
  Alog.info(tag, 'start call reportAppActive');
  void reportAppActive();
}
