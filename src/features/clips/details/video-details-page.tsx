import { createRef } from 'react';
import { AppLogUtil } from '~/host/app-log';
import { BackButtonStyle, KivoCustomAppBar } from '~/kit/app-bar';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { StatusIcons } from '~/kit/status-icons';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { VectorAnimation } from '~/kit/vector-animation';
import { clamp } from '~/toolkit/animation/curves';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import {
  OverscrollNotification,
  ScrollEndNotification,
  ScrollStartNotification,
  ScrollUpdateNotification,
} from '~/toolkit/scrolling/notifications';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { AlwaysScrollableScrollPhysics } from '~/toolkit/scrolling/physics';
import { decisive } from '~/toolkit/stillness';
import { ScriptLanguage } from '../../video/script-language';
import { LoadType, VideoSource } from '../base-video-list-notifier';
import { shareClip } from '../inherited-video-base-widget';
import { DetailsPager, type DetailsPagerOptions } from './details-pager';
import { VideoDetailBottomWidget } from './video-detail-bottom-widget';
import { VideoDetailsItemPage } from './video-details-item-page';
import styles from './video-details-page.module.css';

/** More clips are loaded once fewer than this many are left, counted from the one on the screen. */
const loadMoreReach = 3;
/** Pixels by which the first page has to be pulled down to load new clips. */
const pullLength = 40;
const tipTime = 2000;
/** A page that slides in counts as there once this fraction of its way is left: the last pixels take long. */
const unnoticedFraction = 0.02;

const tips = {
  [ScriptLanguage.ZH_EN]: '- 已显示中英字幕 -',
  [ScriptLanguage.EN]: '- 已显示英文字幕 -',
  [ScriptLanguage.NONE]: '',
};

/** The clips of a list on pages of their own, one below the other. The list under the pager scrolls along. */
export class VideoDetailsPage extends LifecycleState<DetailsPagerOptions> {
  private readonly _pager = new DetailsPager(this.props);
  private readonly _listNotifier = this.props.videoListNotifier;
  private _cellList = this._listNotifier.cellList;
  private _selectPosition = Math.max(0, this._listNotifier.currentPosition);
  private readonly _pages = this.own(new PageController(this._selectPosition));
  private readonly _physics = new AlwaysScrollableScrollPhysics();
  private readonly _pullSign = createRef<HTMLDivElement>();
  private _pullDistance = 0;
  private _showsTip = false;
  private readonly _tipTimer = this.own(new Timer(tipTime, () => this._showTip(false)));

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'video_play_detail', enter_from: 'discovery' });
    this.own(this._listNotifier.subscribe(() => this._onDataChange()));
    this.own(this._pager.scriptNotifier.subscribe(() => this._showTip(true)));
    this._loadMore();
  }

  override didPop() {
    this._listNotifier.setCurrentPosition(-1);
  }

  override dispose() {
    super.dispose();
    this._listNotifier.setCurrentPosition(-1);
  }

  private _onDataChange() {
    if (this._cellList === this._listNotifier.cellList) return;
    this.setState(() => {
      this._cellList = this._listNotifier.cellList;
    });
  }

  private _showTip(showsTip: boolean) {
    this.setState(() => {
      this._showsTip = showsTip;
    });
    if (showsTip) this._tipTimer.start();
  }

  private readonly _onPageChanged = (index: number) => {
    AppLogUtil.onEventV3('click_button', {
      content: 'video_play_detail',
      button_type: index > this._selectPosition ? 'up_splide' : 'next_splide',
      enter_from: 'discovery',
    });
    this._selectPosition = index;
    this._pager.stopRepeatingLine();
    this._listNotifier.setCurrentPosition(index);
    this._loadMore();
  };

  private _loadMore() {
    if (this._selectPosition <= this._cellList.length - loadMoreReach) return;
    void this._listNotifier.acquireData({ loadType: LoadType.LOAD_MORE });
  }

  /** Notes whether the pages move, and loads newer clips of a channel when its first page has been pulled down. */
  override onNotification(notification: object): undefined {
    const { turningNotifier } = this._pager;
    if (notification instanceof ScrollStartNotification) {
      this._showPull(0);
      turningNotifier.value = true;
    } else if (notification instanceof ScrollUpdateNotification) {
      if (notification.dragDetails) this._showPull(0);
      else if (Math.abs(this._pages.page - this._selectPosition) < unnoticedFraction) turningNotifier.value = false;
    } else if (notification instanceof OverscrollNotification && notification.dragDetails) {
      this._showPull(this._pullDistance - notification.overscroll);
    } else if (notification instanceof ScrollEndNotification) {
      turningNotifier.value = false;
      if (this._pullDistance >= pullLength) void this._refresh();
      this._showPull(0);
    }
  }

  private _showPull(distance: number) {
    if (distance === this._pullDistance) return;
    this._pullDistance = distance;
    this._pullSign.current?.style.setProperty('--pulled', String(clamp(distance, 0, 2 * pullLength)));
  }

  private async _refresh() {
    if (this._listNotifier.videoSource === VideoSource.SEARCH) {
      ToastUtil.showShortToast('已经是第一条了');
      return;
    }
    await this.act(async () => {
      const refresh = this._listNotifier.acquireData({ loadType: LoadType.REFRESH });
      const hasNewClips = await ToastUtil.showLoadingWhile(this, refresh, '刷新中');
      if (!hasNewClips && this.mounted)
        ToastUtil.showShortToast(this._listNotifier.failure?.message ?? S.discovery.nothingNew);
    });
  }

  private readonly _closeGuidance = () => {
    this._pager.videoDetailShowGuidanceNotifier.value = false;
  };

  private readonly _onWillPop = () => {
    this._pager.logButton('return');
    return true;
  };

  private readonly _onBack = () => {
    this._pager.logButton('return');
    routeOf(this)?.close();
  };

  private readonly _share = () => {
    this._pager.logButton('share');
    const cell = this._cellList[this._selectPosition];
    if (cell) shareClip(this, cell);
  };

  private readonly _buildPage = (index: number) => {
    const cell = this._cellList[index];
    return (
      cell && <VideoDetailsItemPage key={cell.key} pager={this._pager} itemCellWrapper={cell} currentIndex={index} />
    );
  };

  override build() {
    const tip = this._showsTip && tips[this._pager.scriptNotifier.value];
    return (
      <WillPopScope onWillPop={this._onWillPop}>
        <div className={styles.pager}>
          <StatusIcons color="light" />
          <KivoSpecialPageView
            scrollDirection="vertical"
            controller={this._pages}
            physics={this._physics}
            itemCount={this._cellList.length}
            itemBuilder={this._buildPage}
            onPageChanged={this._onPageChanged}
            pagesAhead={1}
            front={<VideoDetailBottomWidget pager={this._pager} />}
          />
          <div ref={this._pullSign} className={styles.pull} />
          {tip && <p className={styles.tip}>{tip}</p>}
          <div className={styles.top}>
            <KivoCustomAppBar
              backButtonStyle={BackButtonStyle.ARROW_WHITE}
              onLeftActionTab={this._onBack}
              rightAction={
                <KivoGestureDetector className={styles.share} aria-label="分享" onTap={this._share}>
                  <Picture name="video_share_white_icon" width={28} height={28} />
                </KivoGestureDetector>
              }
            />
          </div>
          {this.follow(this._pager.videoDetailShowGuidanceNotifier) && this._buildGuidance()}
        </div>
      </WillPopScope>
    );
  }

  private _buildGuidance() {
    return (
      <KivoGestureDetector
        {...decisive}
        className={styles.guidance}
        onTap={this._closeGuidance}
        onVerticalDragUpdate={this._closeGuidance}
      >
        <VectorAnimation
          file="video_detail_guide"
          animation="finger guide"
          width={130}
          height={160}
          onCompleted={this._closeGuidance}
        />
        上下滑动可切换视频
      </KivoGestureDetector>
    );
  }
}
