import type { Subtitle } from '~/data/messages';

/** What the repeats of a focus sentence need of the page and the clip. All positions are in milliseconds. */
export interface RepeatStage {
  /** Whether a line with a text in both languages is on the screen. It then stays while the clip jumps back. */
  readonly isLineShown: boolean;
  showFocus(visible: boolean, repeatCount: number): void;
  /** Explains the repeats if the learner doesn't know them yet, and tells whether it did. */
  showTips(): boolean;
  seekTo(position: number): void;
  /** Plays the clip again from a position, after it has ended. */
  replay(position: number): void;
  log(message: string, options?: { showTime: boolean }): void;
}

const mostRepeats = 2;
const maxCompletions = 3;
/** Milliseconds before and after the end of the focus sentence in which it counts as played. */
const endWindow = 150;
/**
 * The least length of a jump back, in milliseconds. After the jump, the clip may still report positions from before it,
 * so only a position at least this far back shows that the clip has jumped.
 */
const leastJumpBack = 100;
const countLegend = '总共三次：原始0，重播1，重播2';

type Sentence = Pick<Subtitle, 'beginTime' | 'endTime'>;

/** Lets the focus sentence of a clip play three times in a row. */
export class FocusSentenceRepeat {
  private static readonly _repeatsByClip = new WeakMap<object, FocusSentenceRepeat>();

  /** The repeats of a clip, which go on when the phone is turned and the page around the clip is built anew. */
  static of(clip: object, stage: RepeatStage): FocusSentenceRepeat {
    const repeat = FocusSentenceRepeat._repeatsByClip.get(clip) ?? new FocusSentenceRepeat(stage);
    repeat._stage = stage;
    FocusSentenceRepeat._repeatsByClip.set(clip, repeat);
    return repeat;
  }

  private _isRepeating = false;
  /** A jump back has been asked for and not yet been seen. */
  private _awaitsJumpBack = false;
  private _jumpOrigin = 0;
  private _repeatCount = 0;
  private _completionCount = 0;

  constructor(private _stage: RepeatStage) {}

  /** Called with each position of the playing clip. Gives true if the line on the screen has to stay for now. */
  checkPosition(position: number, sentence: Sentence): boolean {
    const stage = this._stage;
    const { beginTime, endTime } = sentence;
    if (this._isRepeating) {
      if (this._awaitsJumpBack) {
        // The player reports `beginTime` itself as soon as it is asked to jump there, before the clip has jumped.
        if (position > this._jumpOrigin - leastJumpBack || position === beginTime) {
          stage.log('_checkRepeat: 合法性检查：当前进度无效直接忽略', { showTime: true });
          return stage.isLineShown;
        }
        this._awaitsJumpBack = false;
        this._repeatCount++;
        stage.log(`_checkRepeat: 认为重播成功，计数加1，mFocusRepeatCount = ${this._repeatCount}`);
      }
      stage.showFocus(true, this._repeatCount);
    } else if (position < beginTime || position > endTime) {
      stage.showFocus(false, 0);
    } else {
      this._isRepeating = true;
      stage.showFocus(true, this._repeatCount);
      if (stage.showTips()) return stage.isLineShown;
    }
    return this._checkEnd(position, sentence);
  }

  private _checkEnd(position: number, { beginTime, endTime }: Sentence): boolean {
    const stage = this._stage;
    const distance = Math.abs(position - endTime);
    if (distance <= endWindow) {
      stage.log(`_checkRepeat: delta = ${distance} `);
      if (this._repeatCount < mostRepeats) {
        if (this._awaitsJumpBack) stage.log('_checkRepeat: 等待计数');
        else this._jumpBack(position, beginTime);
        return stage.isLineShown;
      }
      stage.log(`_checkRepeat: 重复次数超了 mFocusRepeatCount = ${this._repeatCount} `);
      this._isRepeating = false;
    } else if (position > endTime && this._repeatCount >= mostRepeats) {
      stage.log('_checkRepeat: 播放到重点之后', { showTime: true });
      this._isRepeating = false;
    } else {
      const isBefore = position < beginTime - endWindow;
      stage.log(`_checkRepeat: 播放到重点之${isBefore ? '前' : '中'}`, { showTime: true });
    }
    return false;
  }

  private _jumpBack(position: number, target: number) {
    this._stage.log(`_checkRepeat: 开始重复播放 mFocusRepeatCount = ${this._repeatCount}， ${countLegend} `);
    this._awaitJumpFrom(position);
    this._stage.seekTo(target);
  }

  private _awaitJumpFrom(origin: number) {
    this._isRepeating = true;
    this._awaitsJumpBack = true;
    this._jumpOrigin = origin;
  }

  /** Takes the end of the clip. True when the clip goes on with another repeat. */
  onCompleted({ beginTime, endTime }: Sentence): boolean {
    const stage = this._stage;
    stage.log(`onCompleted: mIsRepeating = ${this._isRepeating}, mFocusRepeatCount = ${this._repeatCount}`);
    this._completionCount++;
    stage.log(`onCompleted: 视频播放完成的次数 videoCompleteCounts = ${this._completionCount}`);
    if (this._repeatCount < mostRepeats && this._completionCount < maxCompletions) {
      stage.log(`onCompleted: 开始重复播放 mFocusRepeatCount = ${this._repeatCount}, ${countLegend}`);
      this._awaitJumpFrom(endTime);
      stage.replay(beginTime);
      return true;
    }
    this._isRepeating = false;
    this._awaitsJumpBack = false;
    this._repeatCount = 0;
    this._completionCount = 0;
    return false;
  }
}
