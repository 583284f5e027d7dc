import type { ReactNode } from 'react';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { KivoRouter } from '~/kit/router/kivo-router';
import { Timer } from '~/toolkit/clock';
import { Place } from '~/toolkit/navigation/place';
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
import { type CellPlace, PlayingItemSwitch, titleRoom } from './playing-item-switch';
import type { VideoItem } from './video-item';
import { VideoItemUtil } from './video-item-util';

export interface VideoListPlaybackProps {
  videoListNotifier: BaseVideoListNotifier;
  /** The list's own. */
  scrollController: ScrollController;
  scriptNotifier: VideoScriptLanguageNotifier;
  /** The list, in the words of the analytics. */
  source: 'feed' | 'search';
  /** Stands out in titles and subtitles. */
  keyword?: string | undefined;
  /** The learner has come near the end of what there is. It may be told again and again. */
  onNearEnd(): void;
  children: ReactNode;
}

/** A drag whose last step was longer than this flings the list. */
const flingStep = 5;
/** How long a list rests after a fling before a clip plays. */
const restTime = 300;
/** The list follows the pager over it once a swipe there has ended. */
const followTime = 1000;
/** By then the list is there, and the phone has time for what comes after it. */
const idleTime = 1000;
/** A channel begins with so many clips. */
const firstCells = 3;
/** How close to the list's top a cell has to be to play there. */
const topRoom = 80;

const detailsPage = () => import('./details/video-details-page');

/**
 * Goes around a list of clips. While one plays and the list scrolls, the clip that the learner comes to plays on; a fast
 * fling is silent, and a clip plays where it ends. The list goes along with the pager that lies over it.
 */
export class VideoListPlayback extends LifecycleState<VideoListPlaybackProps> {
  private readonly _cells = new Map<Element, VideoItem>();
  private readonly _switch = new PlayingItemSwitch();
  private readonly _rest = this.own(new Timer(restTime, () => this._playAtRest()));
  private readonly _following = this.own(new Timer(followTime, () => this._followPager()));
  private readonly _seen = new IntersectionObserver(
    (changes) => {
      for (const { target, intersectionRatio } of changes) if (intersectionRatio > 0) this._onSeen(target);
    },
    // The page beside the one on the screen touches it, and isn't in sight.
    { threshold: 0.01 },
  );
  private _lastDragDelta = 0;
  /** The turn of a clip that a fling has silenced. Unless something else happens, another one plays where it ends. */
  private _flungTurn: number | null = null;
  private _pagerPosition = -1;

  override initState() {
    super.initState();
    this.own(() => this._seen.disconnect());
    this.own(Timer.run(idleTime, () => void detailsPage()));
    this.own(this.props.videoListNotifier.subscribe(() => this._onPager()));
  }

  /** Shows a clip on a page of its own, where it goes on. */
  openPager({ props: { itemPosition }, position }: VideoItem): Promise<unknown> {
    return this.act(async () => {
      const { VideoDetailsPage } = await detailsPage();
      // No pager comes over another page, and the list would go on waiting for it.
      if (Place.isLeft(this)) return;
      const { videoListNotifier, scriptNotifier, keyword } = this.props;
      videoListNotifier.setCurrentPosition(itemPosition);
      videoListNotifier.setCurrentVideoMilliseconds(position);
      await KivoRouter.navigatorPushByWidget(this, <VideoDetailsPage {...{ videoListNotifier, keyword }} />);
      scriptNotifier.value = scriptLanguageDiscover.value;
    });
  }

  /** Takes a cell that has come, until the function that it gives back is called. */
  add(cell: VideoItem, element: Element): () => void {
    this._cells.set(element, cell);
    this._seen.observe(element);
    return () => {
      this._cells.delete(element);
      this._seen.unobserve(element);
    };
  }

  /** With the first clip of a channel that comes in sight, all that the channel begins with counts as shown. */
  private _onSeen(element: Element) {
    const isFirst = ({ props: { itemPosition } }: VideoItem) =>
      this.props.source === 'feed' && itemPosition < firstCells;
    for (const [other, cell] of this._cells) {
      if (other === element || isFirst(cell)) ChannelEventHelper.cellShow(cell.itemCellWrapper);
    }
  }

  protected override onPause() {
    this._flungTurn = null;
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollNotification) || notification.depth) return;
    if (notification instanceof ScrollStartNotification) {
      this._lastDragDelta = 0;
      this._rest.cancel();
    } else if (notification instanceof ScrollUpdateNotification) {
      this._onScroll(notification);
    } else if (notification instanceof ScrollEndNotification && this._flungTurn !== null) {
      this._rest.start();
    }
  }

  private _onScroll({ dragDetails, metrics }: ScrollUpdateNotification) {
    const { videoListNotifier, scrollController, onNearEnd } = this.props;
    if (dragDetails) {
      this._lastDragDelta = dragDetails.primaryDelta;
    } else {
      if (Math.abs(this._lastDragDelta) > flingStep) this._fling();
      this._lastDragDelta = 0;
    }
    // The list that goes along with a pager leaves it to the pager to ask for more.
    if (videoListNotifier.currentPosition >= 0) return;
    // On its way back to the top, for newer clips, it passes many.
    if (metrics.activity !== 'driven') this._playNeighbour();
    if (scrollController.offset > videoListNotifier.getPrestrainLocation()) onNearEnd();
  }

  private get _playing(): VideoItem | null {
    return [...this._cells.values()].find(({ isPlaying }) => isPlaying) ?? null;
  }

  private _fling() {
    const playing = this._playing;
    if (!playing) return;
    // It looks as if the learner had paused it.
    playing.onClipTap();
    this._flungTurn = clipTurns.turn;
  }

  private _listBoxOf(cell: VideoItem): DOMRect {
    return (cell.find(KivoSpecialScrollable) as KivoSpecialScrollable).element.getBoundingClientRect();
  }

  private _placeOf(element: Element, listTop: number): CellPlace {
    const { top, height } = element.getBoundingClientRect();
    return { top: top - listTop, height };
  }

  private _playNeighbour() {
    const playing = this._playing;
    if (!playing) {
      this._switch.reset();
      return;
    }
    const list = this._listBoxOf(playing);
    const place = this._placeOf(playing.element, list.top);
    const next = this._switch.follow(place, list.height, VideoItemUtil.getVideoHeight());
    if (!next) return;
    const index = playing.props.itemPosition + { next: 1, previous: -1, atTop: 0 }[next];
    const isNext = (cell: VideoItem) => {
      if (next !== 'atTop') return cell.props.itemPosition === index;
      const { top } = this._placeOf(cell.element, list.top);
      return cell !== playing && top >= 0 && top < topRoom;
    };
    const cell = [...this._cells.values()].find(isNext);
    if (!cell) return;
    this._switch.reset();
    cell.playInTurn();
  }

  /** Plays the first cell that is there whole, or nearly so. */
  private _playAtRest() {
    const isLeft = this._flungTurn !== clipTurns.turn;
    this._flungTurn = null;
    if (isLeft) return;
    const cells = [...this._cells.values()].sort((a, b) => a.props.itemPosition - b.props.itemPosition);
    const end = VideoItemUtil.getVideoHeight() + titleRoom;
    const isWhole = (cell: VideoItem) => {
      const { top, height } = this._placeOf(cell.element, this._listBoxOf(cell).top);
      return top + height >= end;
    };
    cells.find(isWhole)?.playInTurn();
  }

  /** The pager turns, or closes: then the list must be at its place before it is in sight. */
  private _onPager() {
    const { currentPosition } = this.props.videoListNotifier;
    if (currentPosition === this._pagerPosition) return;
    if (currentPosition >= 0) {
      this._pagerPosition = currentPosition;
      this._following.start();
      return;
    }
    if (this._following.isActive) this._followPager();
    this._following.cancel();
    this._pagerPosition = -1;
  }

  private _followPager() {
    const [cell] = this._cells.values();
    if (!cell) return;
    const { videoListNotifier, scrollController } = this.props;
    // Other rows may stand above the clips.
    const { top } = this._placeOf(cell.element, this._listBoxOf(cell).top);
    const start = top + scrollController.offset - videoListNotifier.offsetOf(cell.props.itemPosition);
    scrollController.jumpTo(start + videoListNotifier.offsetOf(this._pagerPosition));
  }

  override build() {
    return this.props.children;
  }
}
