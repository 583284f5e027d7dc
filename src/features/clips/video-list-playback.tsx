import type { ReactNode } from 'react';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { KivoRouter } from '~/kit/router/kivo-router';
import { Timer } from '~/toolkit/clock';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import {
  ScrollEndNotification,
  ScrollNotification,
  ScrollStartNotification,
  ScrollUpdateNotification,
} from '~/toolkit/scrolling/notifications';
import { KivoSpecialScrollable } from '~/toolkit/scrolling/scrollable';
import { scriptLanguageDiscover, type VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import type { BaseVideoListNotifier } from './base-video-list-notifier';
import { ChannelEventHelper } from './channel-event-helper';
import { clipTurns } from './clip-turns';
import { type CellPlace, heightBelowClip, PlayingItemSwitch } from './playing-item-switch';
import type { VideoItem } from './video-item';
import { VideoItemUtil } from './video-item-util';

export interface VideoListPlaybackProps {
  videoListNotifier: BaseVideoListNotifier;
  scrollController: ScrollController;
  scriptNotifier: VideoScriptLanguageNotifier;
  /** The list, in the words of the analytics. */
  source: 'feed' | 'search';
  /** The searched text, which stands out in titles and subtitles. */
  keyword?: string | undefined;
  /** Called when the learner is near the end of the list, perhaps many times in a row. */
  onNearEnd(): void;
  children: ReactNode;
}

/** A drag whose last step was longer than this many pixels counts as a fling. */
const flingStep = 5;
/** Milliseconds that a list rests after a fling before a clip plays. */
const playDelay = 300;
/** Milliseconds after the pager has turned until the list behind it follows. By then the swipe has ended. */
const followDelay = 1000;
/** Milliseconds after a list has opened until it loads the code of the pager. By then the phone has time for that. */
const prepareDelay = 1000;
/** How many clips at the top of a channel count as shown together. */
const firstCellCount = 3;
/** A cell counts as the one at the list's top if its upper edge lies less than this many pixels below that top. */
const topReach = 80;

const loadDetailsPage = () => import('./details/video-details-page');

/**
 * Plays the clips of the list that it is wrapped around. While a clip plays and the learner scrolls, the clip that they
 * come to takes over. A fling pauses the clip. Where the fling ends, the clip there plays. While the pager lies over
 * the list, the list follows it.
 */
export class VideoListPlayback extends LifecycleState<VideoListPlaybackProps> {
  private readonly _cells = new Map<Element, VideoItem>();
  private readonly _switch = new PlayingItemSwitch();
  private readonly _idleTimer = this.own(new Timer(playDelay, () => this._playAtRest()));
  private readonly _followTimer = this.own(new Timer(followDelay, () => this._followPager()));
  private readonly _sightObserver = new IntersectionObserver(
    (changes) => {
      for (const { target, intersectionRatio } of changes) if (intersectionRatio > 0) this._onCellSeen(target);
    },
    // The clips of the next channel touch the edge of the screen. At a threshold of 0, that would already count as an
    // intersection, and nothing would be reported when they come into sight.
    { threshold: 0.01 },
  );
  private _lastDragDelta = 0;
  /**
   * Null unless a fling has paused the playing clip. Once the list rests, a clip plays again, unless `turnCount` has
   * changed: then another clip has played since, or all were stopped.
   */
  private _turnCountAtFling: number | null = null;
  private _pagerPosition = -1;

  override initState() {
    super.initState();
    this.own(() => this._sightObserver.disconnect());
    this.own(Timer.run(prepareDelay, () => void loadDetailsPage()));
    this.own(this.props.videoListNotifier.subscribe(() => this._onPagerChange()));
  }

  /** Opens the pager at a clip of the list, which plays on there. */
  openPager({ props: { itemPosition }, position }: VideoItem): Promise<unknown> {
    return this.act(async () => {
      const { VideoDetailsPage } = await loadDetailsPage();
      // If the learner has left this page, the pager won't open, and the list would wait forever for it to close.
      if (PageOrTab.hasLearnerLeft(this)) return;
      const { videoListNotifier, scriptNotifier, keyword } = this.props;
      videoListNotifier.setCurrentPosition(itemPosition);
      videoListNotifier.setCurrentVideoMilliseconds(position);
      await KivoRouter.navigatorPushByWidget(this, <VideoDetailsPage {...{ videoListNotifier, keyword }} />);
      scriptNotifier.value = scriptLanguageDiscover.value;
    });
  }

  /** Registers a cell of the list. The function that this returns removes it again. */
  add(cell: VideoItem, element: Element): () => void {
    this._cells.set(element, cell);
    this._sightObserver.observe(element);
    return () => {
      this._cells.delete(element);
      this._sightObserver.unobserve(element);
    };
  }

  /**
   * Tells the analytics that a clip was shown. The first three clips of a channel count as shown as soon as any of its
   * clips is.
   */
  private _onCellSeen(element: Element) {
    const isFirst = ({ props: { itemPosition } }: VideoItem) =>
      this.props.source === 'feed' && itemPosition < firstCellCount;
    for (const [other, cell] of this._cells) {
      if (other === element || isFirst(cell)) ChannelEventHelper.cellShow(cell.itemCellWrapper);
    }
  }

  protected override onPause() {
    this._turnCountAtFling = null;
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollNotification) || notification.depth) return;
    if (notification instanceof ScrollStartNotification) {
      this._lastDragDelta = 0;
      this._idleTimer.cancel();
    } else if (notification instanceof ScrollUpdateNotification) {
      this._onScroll(notification);
    } else if (notification instanceof ScrollEndNotification && this._turnCountAtFling !== null) {
      this._idleTimer.start();
    }
  }

  private _onScroll({ dragDetails, metrics }: ScrollUpdateNotification) {
    const { videoListNotifier, scrollController, onNearEnd } = this.props;
    if (dragDetails) {
      this._lastDragDelta = dragDetails.primaryDelta;
    } else {
      if (Math.abs(this._lastDragDelta) > flingStep) this._onFling();
      this._lastDragDelta = 0;
    }
    // While the pager is open, the pager itself loads more clips.
    if (videoListNotifier.currentPosition >= 0) return;
    // When the client scrolls the list back to the top, for newer clips, those on the way must not play.
    if (metrics.activity !== 'driven') this._playNeighbour();
    if (scrollController.offset > videoListNotifier.getPrestrainLocation()) onNearEnd();
  }

  private get _playingCell(): VideoItem | null {
    return [...this._cells.values()].find(({ isPlaying }) => isPlaying) ?? null;
  }

  private _onFling() {
    const playing = this._playingCell;
    if (!playing) return;
    // Pauses the clip as a tap does.
    playing.onClipTap();
    this._turnCountAtFling = clipTurns.turnCount;
  }

  private _listBoxOf(cell: VideoItem): DOMRect {
    return (cell.find(KivoSpecialScrollable) as KivoSpecialScrollable).element.getBoundingClientRect();
  }

  private _placeOf(element: Element, listTop: number): CellPlace {
    const { top, height } = element.getBoundingClientRect();
    return { top: top - listTop, height };
  }

  private _playNeighbour() {
    const playing = this._playingCell;
    if (!playing) {
      this._switch.reset();
      return;
    }
    const list = this._listBoxOf(playing);
    const place = this._placeOf(playing.element, list.top);
    const successor = this._switch.cellToPlay(place, list.height, VideoItemUtil.getVideoHeight());
    if (!successor) return;
    const index = playing.props.itemPosition + { next: 1, previous: -1, atTop: 0 }[successor];
    const isCellToPlay = (cell: VideoItem) => {
      if (successor !== 'atTop') return cell.props.itemPosition === index;
      const { top } = this._placeOf(cell.element, list.top);
      return cell !== playing && top >= 0 && top < topReach;
    };
    const cell = [...this._cells.values()].find(isCellToPlay);
    if (!cell) return;
    this._switch.reset();
    cell.playInTurn();
  }

  /** Plays the first clip whose top is in sight, or nearly so. */
  private _playAtRest() {
    const isTurnOver = this._turnCountAtFling !== clipTurns.turnCount;
    this._turnCountAtFling = null;
    if (isTurnOver) return;
    const cells = [...this._cells.values()].sort((a, b) => a.props.itemPosition - b.props.itemPosition);
    const leastBottom = VideoItemUtil.getVideoHeight() + heightBelowClip;
    const isTopInSight = (cell: VideoItem) => {
      const { top, height } = this._placeOf(cell.element, this._listBoxOf(cell).top);
      return top + height >= leastBottom;
    };
    cells.find(isTopInSight)?.playInTurn();
  }

  /** Scrolls the list to the clip that the pager shows, so that it is in sight when the pager closes. */
  private _onPagerChange() {
    const { currentPosition } = this.props.videoListNotifier;
    if (currentPosition === this._pagerPosition) return;
    if (currentPosition >= 0) {
      this._pagerPosition = currentPosition;
      this._followTimer.start();
      return;
    }
    if (this._followTimer.isActive) this._followPager();
    this._followTimer.cancel();
    this._pagerPosition = -1;
  }

  private _followPager() {
    const [cell] = this._cells.values();
    if (!cell) return;
    const { videoListNotifier, scrollController } = this.props;
    // Finds where the clips begin, since other rows may stand above them.
    const { top } = this._placeOf(cell.element, this._listBoxOf(cell).top);
    const start = top + scrollController.offset - videoListNotifier.offsetOf(cell.props.itemPosition);
    scrollController.jumpTo(start + videoListNotifier.offsetOf(this._pagerPosition));
  }

  override build() {
    return this.props.children;
  }
}
