import { AppLogUtil, type EventParameters } from '~/host/app-log';
import { type ShareContent, ShareMethodChannel } from '~/host/share';
import { ToastUtil } from '../toasts/toast-util';

/** Where a page is shared to, by the numbers that the host knows. */
export enum ShareType {
  WX_FRIEND = 0,
  WX_MOMENTS = 1,
}

export interface ShareOptions {
  shareType: ShareType;
  title?: string;
  webUrl?: string;
  imgUrl?: string;
  summary?: string;
  /** Goes with the analytics event. */
  logParams?: EventParameters | undefined;
  /** Runs once the share has been tried, whether or not it went well. */
  callback?: (() => void) | undefined;
}

export const ShareUtil = {
  /** Shares a web page through the host, and says how that went. */
  async doShare({ shareType, logParams, callback, ...content }: ShareOptions): Promise<void> {
    const platform = shareType === ShareType.WX_FRIEND ? 'wechat' : 'moment';
    AppLogUtil.onEventV3('share_to_platform', { ...logParams, platform });
    const isShared = (content.webUrl || content.title) && (await share(shareType, content));
    ToastUtil.showShortToast(isShared ? '分享成功' : '分享失败', { position: { align: 'bottom', offset: -30 } });
    callback?.();
  },
};

/** Whether it went well. Not every host answers a share that did. */
function share(shareType: ShareType, content: ShareContent): Promise<boolean> {
  return ShareMethodChannel.doShare(shareType, content).then(
    (answer) => answer !== false,
    () => false,
  );
}
