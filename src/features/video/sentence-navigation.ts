import { ChangeNotifier } from '~/toolkit/notifier';

/** What a clip on a page of its own repeats: itself, or one of its lines. */
export enum VideoPlayCirculationType {
  TYPE_ALL = 'TYPE_ALL',
  TYPE_SENTENCE = 'TYPE_SENTENCE',
}

/** The line that the learner asks for with a button: the previous one, the next one, or none. */
export enum VideoPlaySeekToActionType {
  SENTENCE_DEF = 'SENTENCE_DEF',
  SENTENCE_LAST = 'SENTENCE_LAST',
  SENTENCE_NEXT = 'SENTENCE_NEXT',
}

/** Tells the clip which line a button asks for, and the buttons whether the first or the last line plays. */
export class VideoPlaySeekToTypeNotifier extends ChangeNotifier {
  /** Whether the first or the last line plays, so that there is none before or after it. */
  isFirst = true;
  isFinally = false;
  actionType = VideoPlaySeekToActionType.SENTENCE_DEF;

  changeIsFirst(isFirst: boolean): void {
    this._change('isFirst', isFirst);
  }

  changeIsFinally(isFinally: boolean): void {
    this._change('isFinally', isFinally);
  }

  changeActionType(actionType: VideoPlaySeekToActionType): void {
    this._change('actionType', actionType);
  }

  private _change<Name extends 'isFirst' | 'isFinally' | 'actionType'>(name: Name, value: this[Name]): void {
    if (value === this[name]) return;
    this[name] = value;
    this.notifyListeners();
  }
}
