import type { ReactNode } from 'react';
import type { VocInfo } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { TrianglePointerWidget } from '~/kit/display/triangle-pointer-widget';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { S } from '~/kit/texts';
import { clamp } from '~/toolkit/animation/curves';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { Point } from '~/toolkit/gestures/pointer';
import { Navigator } from '~/toolkit/navigation/navigator';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { routeOf } from '~/toolkit/navigation/route-view';
import { seeThrough } from '~/toolkit/stillness';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './search-word-popup.module.css';
import { WordExplanation } from './word-explanation';

export interface SearchWordOptions {
  /** Called once when the card closes, whatever has closed it. */
  dismissCallback?: () => void;
  /** Further parameters of the analytics event that tells whether the word was found. */
  logParam: Record<string, string>;
}

interface SearchWordPopupProps extends SearchWordOptions {
  word: string;
  originPosition: Point;
}

type Outcome = VocInfo | 'nothing' | 'failed';

const resultCodes = { failed: '2', nothing: '0', found: '1' };
const minHeight = 130;
const maxHeight = 263;

/** The card that explains a tapped word, right above it. There is one at a time. */
export class SearchWordPopup extends StatefulWidget<SearchWordPopupProps> {
  private static _closeOpenCard: (() => void) | null = null;

  /** Whether a card is open. Until it closes, subtitles keep their line, and no clip counts as ended. */
  static get willShowSearchWordPopUp(): boolean {
    return SearchWordPopup._closeOpenCard !== null;
  }

  /**
   * Opens the card with its tip at a place on the screen. It closes by itself when the learner leaves the page. The
   * function that this returns closes it earlier, for a widget that may go while the page stays.
   */
  static showAtOriginPosition(
    word: string,
    context: BuildContext,
    originPosition: Point,
    options: SearchWordOptions,
  ): () => void {
    SearchWordPopup.dismiss();
    const layer = Navigator.of(context)?.layers.insert(
      <SearchWordPopup word={word} originPosition={originPosition} {...options} />,
    );
    const close = () => {
      if (SearchWordPopup._closeOpenCard !== close) return;
      SearchWordPopup._closeOpenCard = null;
      stopFollowing();
      layer?.remove();
      options.dismissCallback?.();
    };
    SearchWordPopup._closeOpenCard = close;
    const stopFollowing = followPage(context, close);
    return close;
  }

  /** Closes the card. False when there is none. */
  static dismiss(this: void): boolean {
    const close = SearchWordPopup._closeOpenCard;
    close?.();
    return close !== null;
  }

  private _outcome: Outcome | null = null;
  private _height = minHeight;
  /** The card has been open for half a second. From then on, it shows the loading bar while it looks the word up. */
  private _isSlow = false;
  /** The explanation has replaced the loading bar, and so fades in. */
  private _fadesIn = false;

  override initState() {
    const beSlow = () => {
      this._isSlow = true;
    };
    this.own(Timer.run(500, () => this.setState(beSlow)));
    void this._lookUp();
  }

  private async _lookUp() {
    const { word, logParam } = this.props;
    const outcome = await query(word);
    if (!this.mounted) return;
    this.setState(() => {
      this._outcome = outcome;
      this._fadesIn = this._isSlow;
    });
    const result = typeof outcome === 'string' ? resultCodes[outcome] : resultCodes.found;
    AppLogUtil.onEventV3('press_vocabulary_result', { ...logParam, result });
  }

  private readonly _retry = () => {
    this.setState(() => {
      this._outcome = null;
    });
    void this._lookUp();
  };

  private readonly _takeHeight = (height: number) =>
    this.setState(() => {
      this._height = clamp(height, minHeight, maxHeight);
    });

  override build() {
    const { word, originPosition } = this.props;
    const { x, y } = originPosition;
    return (
      <div className={styles.popup}>
        <KivoGestureDetector
          className={styles.outside}
          aria-label="关闭"
          tabIndex={-1}
          {...seeThrough}
          onTap={() => SearchWordPopup.dismiss()}
        />
        <div className={styles.card} style={{ bottom: `calc(100% - ${y}px)` }} role="dialog" aria-label={word}>
          <TrianglePointerWidget
            backgroundColor="#fff"
            cornerRadius={16}
            trianglePointerWidth={18}
            trianglePointerHeight={12}
            trianglePointerInsets={{ left: `clamp(25px, ${x - 16}px, 100% - 25px)` }}
          >
            <div className={styles.body} style={{ height: this._height }}>
              {this._buildBody()}
            </div>
          </TrianglePointerWidget>
        </div>
      </div>
    );
  }

  private _buildBody(): ReactNode {
    switch (this._outcome) {
      case null:
        return this._isSlow && <LoadingBar initialShow />;
      case 'nothing':
        return <p>暂无查询结果</p>;
      case 'failed':
        return (
          <div className={styles.failure}>
            <p>加载失败</p>
            <KivoCornflowerButton text={S.failure.retry} width={80} height={32} fontSize={14} onPressed={this._retry} />
          </div>
        );
      default:
        return (
          <div className={this._fadesIn ? styles.foundLate : styles.found} style={{ height: this._height }}>
            <WordExplanation
              vocInfo={this._outcome}
              canBeAdded={!this.props.word.includes("'")}
              onMeasured={this._takeHeight}
            />
          </div>
        );
    }
  }
}

async function query(text: string): Promise<Outcome> {
  try {
    if ((await Connectivity.check()) === 'none') return 'failed';
    const answer = answerOf(await service.QueryText({ text }));
    return answer ? (answer.vocInfo ?? 'nothing') : 'failed';
  } catch {
    return 'failed';
  }
}

/**
 * Calls `onLeave` when the page of a widget is covered or closed, when the back key is pressed on it, and when the
 * window or the learner changes.
 */
function followPage(context: BuildContext, onLeave: () => void): () => void {
  const stops = [windowMetrics.subscribe(onLeave), User.instance.learnerNotifier.subscribe(onLeave)];
  const route = routeOf(context) ?? Navigator.of(context)?.currentRoute;
  if (route) {
    const follower = { didPushNext: onLeave };
    routeObserver.subscribe(follower, route);
    void route.popped.then(onLeave);
    stops.push(() => routeObserver.unsubscribe(follower), route.addLocalHistoryEntry({ onRemove: onLeave }));
  }
  return () => {
    for (const stop of stops) stop();
  };
}
