import type { RespOfGetLikePackType } from '~/data/messages';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { failureOf } from '~/kit/failure-of';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { hideKeyboard, TextEditingController } from '~/toolkit/text/text-field';
import { windowMetrics } from '~/toolkit/window';
import { Choices, FeedbackForm, FormLabel, FormTitle, TextBox } from './feedback-form';

/** The scroll offset, in pixels, at which the text field stands above a keyboard, except on small phones. */
const textOffset = 200;
const leastKeyboardHeight = 150;

export interface FeedBackBookLikeProps {
  /** Which of the library's two buttons has opened this page. */
  logPosition: 'upper' | 'bottom';
}

/** Asks the learner which kinds of word books to add. */
export class FeedBackBookLike extends KivoRequestPageState<FeedBackBookLikeProps, RespOfGetLikePackType> {
  private readonly _text = this.own(new TextEditingController());
  private readonly _scrollController = this.own(new ScrollController());
  private _keyboardHeight = windowMetrics.value.viewInsets.bottom;
  private _tickedKinds: string[] = [];
  private _isSending = false;

  override initState() {
    const { logPosition } = this.props;
    AppLogUtil.onEventV3('enter_page', { content: 'feedback_book', enter_from: 'library', position: logPosition });
    this.own(windowMetrics.subscribe(this._followKeyboard));
    super.initState();
  }

  override createRequestFuture() {
    return service.GetLikePackType();
  }

  private readonly _followKeyboard = () => {
    if (this._keyboardHeight < leastKeyboardHeight) this._scrollController.jumpTo(textOffset);
    this._keyboardHeight = windowMetrics.value.viewInsets.bottom;
  };

  private readonly _sendFeedBack = () =>
    this.act(async () => {
      const network = await Connectivity.checkOrNone();
      const position = this.props.logPosition;
      AppLogUtil.onEventV3('click_button', { button_type: 'submit_feedback_book', position });
      if (network === 'none') return;
      hideKeyboard();
      this._setSending(true);
      const wish = { packTypes: this._tickedKinds, packExtra: this._text.value };
      const failure = failureOf(await service.UpdateLikePackType(wish));
      this._setSending(false);
      ToastUtil.showShortToast(failure || '已反馈');
      if (!failure) routeOf(this)?.close();
    });

  private _setSending(isSending: boolean) {
    this.setState(() => {
      this._isSending = isSending;
    });
  }

  override buildResponseWidget(data: RespOfGetLikePackType | null) {
    return (
      <FeedbackForm
        isSending={this._isSending}
        controller={this._scrollController}
        button={
          <KivoCornflowerButton
            text="提交反馈"
            isEnabled={this._tickedKinds.length > 0}
            onPressed={this._sendFeedBack}
          />
        }
      >
        <FormTitle>告诉我们你感兴趣的词书</FormTitle>
        <Choices
          choices={(data?.packTypes ?? []).map((kind) => ({ value: kind, label: kind }))}
          ticked={this._tickedKinds}
          onChanged={(ticked) =>
            this.setState(() => {
              this._tickedKinds = ticked;
            })
          }
          rowGap={16}
        />
        <FormLabel>补充说明</FormLabel>
        <TextBox text={this._text} placeholder="请描述你感兴趣的词书" trimsCount />
      </FeedbackForm>
    );
  }
}
