import type { Share } from '~/data/messages';
import { AppLogUtil, type EventParameters } from '~/host/app-log';
import { ShareMethodChannel } from '~/host/share';
import { ToastUtil } from '../toasts/toast-util';

/** Where a page is shared to, by the numbers that the host knows. */
export enum ShareType {
  WX_FRIEND = 0,
  WX_MOMENTS = 1,
}

/** A web page to be shared, as the service describes it: a `Share` message is one. */
export type SharedPage = Pick<Share, 'title' | 'description' | 'thumbUrl' | 'pageUrl'>;

/** Without a `pageUrl`, only the title is shared. */
export interface ShareOptions extends Partial<SharedPage> {
  shareType: ShareType;
  /** Goes with the share's analytics event. */
  logParams?: EventParameters | undefined;
  /** Runs once the share has been tried, whether or not it went well. */
  callback?: (() => void) | undefined;
}

export const ShareUtil = {
  /** Shares a web page, or a title alone, through the host. A toast then says whether that worked. */
  async doShare({ shareType, logParams, callback, ...page }: ShareOptions): Promise<void> {
    const platform = shareType === ShareType.WX_FRIEND ? 'wechat' : 'moment';
    AppLogUtil.onEventV3('share_to_platform', { ...logParams, platform });
    const isShared = (page.pageUrl || page.title) && (await share(shareType, page));
    ToastUtil.showShortToast(isShared ? '分享成功' : '分享失败', { position: { align: 'bottom', offset: -30 } });
    callback?.();
  },
};

/** Whether the share succeeded. Some hosts answer a success with nothing, so only `false` or an error is a failure. */
function share(shareType: ShareType, page: Partial<SharedPage>): Promise<boolean> {
  const { title, pageUrl: webUrl, thumbUrl: imgUrl, description: summary } = page;
  return ShareMethodChannel.doShare(shareType, { title, webUrl, imgUrl, summary }).then(
    (answer) => answer !== false,
    () => false,
  );
}
