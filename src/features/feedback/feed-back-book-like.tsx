import type { RespOfGetLikePackType } from '~/data/messages';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { failureOf } from '~/kit/failure-of';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { FocusNode, TextEditingController, TextField } from '~/toolkit/text/text-field';
import styles from './feed-back-book-like.module.css';

const maxLength = 100;
const physics = new ClampingScrollPhysics();

export interface FeedBackBookLikeProps {
  /** Which of the library's two entries led here. */
  logPosition: 'upper' | 'bottom';
}

/** Asks the learner which kinds of word books to add. */
export class FeedBackBookLike extends KivoRequestPageState<FeedBackBookLikeProps, RespOfGetLikePackType> {
  private readonly _text = this.own(new TextEditingController());
  private readonly _focus = this.own(new FocusNode());
  private _ticked: string[] = [];
  private _isSending = false;

  override initState() {
    const { logPosition } = this.props;
    AppLogUtil.onEventV3('enter_page', { content: 'feedback_book', enter_from: 'library', position: logPosition });
    this._text.addListener(() => this.setState());
    super.initState();
  }

  override createRequestFuture() {
    return service.GetLikePackType();
  }

  private _tick(kind: string) {
    this.setState(() => {
      const others = this._ticked.filter((other) => other !== kind);
      this._ticked = others.length < this._ticked.length ? others : [...others, kind];
    });
  }

  private readonly _sendFeedBack = async () => {
    if (this._isSending || !this._ticked.length) return;
    this._isSending = true;
    const failure = await this._send();
    this._isSending = false;
    ToastUtil.showShortToast(failure || '已反馈');
    if (!failure) routeOf(this)?.close();
  };

  private async _send(): Promise<string> {
    const position = this.props.logPosition;
    AppLogUtil.onEventV3('click_button', { button_type: 'submit_feedback_book', position });
    if ((await Connectivity.checkOrNone()) === 'none') return S.failure.checkNetwork;
    this._focus.unfocus();
    return failureOf(await service.UpdateLikePackType({ packTypes: this._ticked, packExtra: this._text.value }));
  }

  override buildResponseWidget(data: RespOfGetLikePackType | null) {
    return (
      <KivoGestureDetector className={styles.page} excludeFromSemantics onTap={() => this._focus.unfocus()}>
        <KivoSingleChildScrollView className={styles.form ?? ''} physics={physics}>
          <h2 className={styles.title}>告诉我们你感兴趣的词书</h2>
          <div className={styles.kinds}>
            {data?.packTypes.map((kind) => {
              const isTicked = this._ticked.includes(kind);
              return (
                <KivoGestureDetector
                  key={kind}
                  className={isTicked ? styles.ticked : styles.kind}
                  role="checkbox"
                  aria-checked={isTicked}
                  onTap={() => this._tick(kind)}
                >
                  {kind}
                </KivoGestureDetector>
              );
            })}
          </div>
          <h3 className={styles.label}>补充说明</h3>
          <KivoGestureDetector className={styles.box} excludeFromSemantics onTap={() => this._focus.requestFocus()}>
            <TextField
              controller={this._text}
              focusNode={this._focus}
              isMultiline
              maxLength={maxLength}
              placeholder="请描述你感兴趣的词书"
              className={styles.text}
            />
            <p className={styles.count}>
              {this._text.value.trim().length}/{maxLength}
            </p>
          </KivoGestureDetector>
        </KivoSingleChildScrollView>
        <div className={styles.foot}>
          <KivoCornflowerButton text="提交反馈" isEnabled={this._ticked.length > 0} onPressed={this._sendFeedBack} />
        </div>
      </KivoGestureDetector>
    );
  }
}
