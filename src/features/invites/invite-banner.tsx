import { create } from '@bufbuild/protobuf';
import { pictureOfSize } from '~/data/image-storage';
import { type RespOfCheckFirstInvitation, RespOfCheckFirstInvitationSchema } from '~/data/messages';
import { Refusal } from '~/data/reply';
import { service } from '~/data/service';
import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { FirstInvitationDialogData } from './first-invitation-dialog-data';
import { jumpToInvitationWebPage } from './jump-to-invitation-web-page';

/** Where a banner stands, in the service's words. */
export type Module = 'home' | 'award' | 'group';

/** The analytics' names for these places. */
const enterFrom: Record<Module, string> = {
  home: 'banner_study',
  award: 'banner_scholarship',
  group: 'group_info',
};

/** The banner's height, divided by its width. */
const heightRatio = 274 / 750;
/** Pixels of the service's picture for each pixel of the layout, on all phones alike. */
const pixelRatio = 3;

export interface InviteBannerProps {
  module: Module;
  dataLoaded?(data: RespOfCheckFirstInvitation | null): void;
}

/**
 * A picture that invites to bring friends, as wide as the screen. The client's own picture shows until the service has
 * sent one, and again after a request without an answer. If the service has none to show, there is no banner.
 */
export class InviteBanner extends StatefulWidget<InviteBannerProps> {
  private _data: RespOfCheckFirstInvitation | null = null;

  override initState() {
    void this.refresh();
  }

  /** Asks the service which picture to show. */
  async refresh(): Promise<void> {
    const reply = await service.CheckFirstInvitation({ module: this.props.module });
    // A service that refuses has no banner to show.
    const data = reply instanceof Refusal ? create(RespOfCheckFirstInvitationSchema) : reply;
    this.setState(() => {
      this._data = data;
    });
    if (data) FirstInvitationDialogData.invitationData = data;
    this.props.dataLoaded?.(data);
  }

  override build() {
    const { module } = this.props;
    if (this._data && !this._data.banner?.uri) return null;
    const { width } = this.follow(windowMetrics);
    const height = width * heightRatio;
    const defaultBanner = (
      <Picture
        name={module === 'home' ? 'invitation_banner_normal_home' : 'invitation_banner_normal'}
        width="100%"
        height={height}
        fit="cover"
      />
    );
    return (
      <KivoGestureDetector
        aria-label="邀请好友"
        onTap={() => jumpToInvitationWebPage(this, this._data?.banner?.schema, enterFrom[module])}
      >
        {this._data ? (
          <AdvancedImage
            url={pictureOfSize(
              this._data.banner?.uri ?? '',
              Math.trunc(width) * pixelRatio,
              Math.trunc(height) * pixelRatio,
            )}
            width="100%"
            height={height}
            fit="cover"
            useFadeAnimation={false}
            placeHolder={defaultBanner}
          />
        ) : (
          defaultBanner
        )}
      </KivoGestureDetector>
    );
  }
}
