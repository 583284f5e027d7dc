import { type HostValue, hostPort } from './port';

const textContentType = 0;
const webPageContentType = 4;

export interface ShareContent {
  title?: string | null;
  webUrl?: string | null;
  imgUrl?: string | null;
  summary?: string | null;
}

export const ShareMethodChannel = {
  /** Shares a web page, or only a title when there is no page. Gives the host's answer; null when nothing was sent. */
  async doShare(shareType: number, { title, webUrl, imgUrl, summary }: ShareContent): Promise<HostValue> {
    const share = (content: { [key: string]: HostValue }) =>
      hostPort().invoke('share', 'do_share', { shareType, ...content });
    if (webUrl) {
      const picture = imgUrl && !imgUrl.includes('~') ? `${imgUrl}~300x300.jpg` : imgUrl;
      return share({ contentType: webPageContentType, title, webUrl, imgUrl: picture, summary });
    }
    return title ? share({ contentType: textContentType, title }) : null;
  },
};
