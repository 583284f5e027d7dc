import type { EventParameters } from '~/host/app-log';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { kivoShowModalBottomSheet } from '../dialogs/bottom-sheet';
import { UIUtil } from '../dialogs/show-dialog';
import { BottomPicker } from '../pickers/bottom-picker';
import { S } from '../texts';
import styles from './share-dialog.module.css';
import { type SharedPage, ShareType, ShareUtil } from './share-util';

export interface ShareDialogProps extends SharedPage {
  /** Goes with the share's analytics event. */
  logParams?: EventParameters;
  /** A heading above the two targets. */
  shareWidgetTitle?: string | undefined;
  /** Runs once the share has been tried. */
  callback?: () => void;
}

/** Asks whether to share a web page with one friend or with all of them. */
export class ShareDialog extends StatefulWidget<ShareDialogProps> {
  static async showDialog(
    context: BuildContext,
    { shareDialogTitle, ...page }: Omit<ShareDialogProps, 'shareWidgetTitle'> & { shareDialogTitle?: string },
  ): Promise<void> {
    const dialog = <ShareDialog {...page} shareWidgetTitle={shareDialogTitle} />;
    if (isLandscape()) {
      const builder = () => <div className={styles.landscape}>{dialog}</div>;
      await UIUtil.showDialogWithoutSafeArea(context, { builder, onWillPop: () => false });
    } else {
      await kivoShowModalBottomSheet(context, { builder: () => dialog });
    }
  }

  private _close() {
    routeOf(this)?.close();
  }

  private _doShare(shareType: ShareType) {
    const { title, pageUrl, thumbUrl, description, logParams, callback } = this.props;
    void ShareUtil.doShare({ shareType, title, description, thumbUrl, pageUrl, logParams, callback });
    this._close();
  }

  override build() {
    const { shareWidgetTitle } = this.props;
    return (
      <BottomPicker
        leftIcon="wx_moments"
        leftTitle="朋友圈"
        onLeftTab={() => this._doShare(ShareType.WX_MOMENTS)}
        rightIcon="wx_friend"
        rightTitle="微信"
        onRightTab={() => this._doShare(ShareType.WX_FRIEND)}
        topChild={
          shareWidgetTitle && (
            <div className={styles.heading}>
              <h2>{shareWidgetTitle}</h2>
            </div>
          )
        }
        topChildHeight={54}
        bottomChild={
          <KivoGestureDetector className={styles.cancel} onTap={() => this._close()}>
            {S.cancel}
          </KivoGestureDetector>
        }
        bottomChildHeight={52}
        bottomPadding={isLandscape() ? 0 : undefined}
      />
    );
  }
}
