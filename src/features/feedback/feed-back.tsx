import { Maker } from '~/data/once';
import { answerOf } from '~/data/reply';
import { uploadImage } from '~/data/upload-image';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import type { PickedImage } from '~/host/image-picker';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { ImagePickerWidget } from '~/kit/pickers/image-picker';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { reportError } from '~/toolkit/errors';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { hideKeyboard, TextEditingController, TextField } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './feed-back.module.css';
import { FeedBackSuccess, thanks } from './feed-back-success';
import { FeedbackForm, FormLabel, TextBox } from './feedback-form';
import { type FeedbackEntry, feedbackList, submitFeedback } from './feedback-service';
import { skipOwnReport } from './new-reply';

declare module '~/kit/router/routes' {
  interface Routes {
    '//feedback': NoParams;
  }
}

/** Takes a report of what went wrong, with a picture of it if the learner has one. */
export class FeedBack extends StatefulWidget {
  private readonly _problem = this.own(new TextEditingController());
  private readonly _contact = this.own(new TextEditingController());
  private _image: PickedImage | null = null;
  /** The object URL of the picked picture, for its preview; empty without a picture. */
  private _previewUrl = '';
  /** The picture's address at the service; empty until it has been uploaded. */
  private _uploadedUri = '';
  private _isSending = false;
  private readonly _reportMaker = new Maker<FeedbackEntry>(
    async () => (await feedbackList(10))?.entries ?? null,
    ({ id }) => id,
    ({ isReply, content, imageUrl }) => (isReply ? null : nameOf(content, imageUrl)),
  );

  override dispose() {
    URL.revokeObjectURL(this._previewUrl);
  }

  private readonly _addImage = () => {
    hideKeyboard();
    const builder = () => <ImagePickerWidget onImage={(image) => image && this._setImage(image)} />;
    void kivoShowModalBottomSheet(this, { builder });
  };

  private readonly _setImage = (image: PickedImage | null) =>
    this.setState(() => {
      URL.revokeObjectURL(this._previewUrl);
      this._image = image;
      this._previewUrl = image ? URL.createObjectURL(image) : '';
      this._uploadedUri = '';
    });

  private readonly _submit = () =>
    this.act(async () => {
      if (!this._problem.value) return;
      if (!this._problem.value.trim()) {
        ToastUtil.showLongToast('请描述具体问题');
        return;
      }
      hideKeyboard();
      if ((await Connectivity.checkOrNone()) === 'none') {
        ToastUtil.showLongToast(S.failure.checkNetwork);
        return;
      }
      this._setSending(true);
      const isAccepted = await this._sendReport().catch(logFailure);
      this._setSending(false);
      AppLogUtil.onEventV3('click_button', { button_type: 'submit_feedback', content: 'my_feedback' });
      if (isAccepted) await this._thank();
      else ToastUtil.showLongToast('反馈失败');
    });

  /** Uploads the picture, then sends the report. False if either fails: no report goes without its picture. */
  private async _sendReport(): Promise<boolean> {
    const preparation = this._reportMaker.prepare();
    if (this._image) this._uploadedUri ||= await uploadPicture(this._image);
    if (this._image && !this._uploadedUri) return false;
    const report = { content: this._problem.value, contact: this._contact.value, imageUri: this._uploadedUri };
    const send = () => submitFeedback(report);
    const name = nameOf(report.content, report.imageUri);
    // `make` looks in the conversation for this report from an earlier try, and fails if the conversation can't be
    // loaded. In that case, a report that can't have arrived yet is sent without `make`.
    const isUnchecked = !(await preparation.things) && !this._reportMaker.isInDoubt(name);
    const answer = await (isUnchecked ? send() : this._reportMaker.make(name, send, preparation));
    if (!answer) return false;
    await skipOwnReport().catch(logFailure);
    return true;
  }

  private async _thank() {
    if (!(await onceUncovered(this))) ToastUtil.showShortToast(thanks);
    else if (await showDialog<boolean>(this, { builder: () => <FeedBackSuccess /> })) routeOf(this)?.close();
  }

  private _setSending(isSending: boolean) {
    this.setState(() => {
      this._isSending = isSending;
    });
  }

  override build() {
    const sendButton = (
      <KivoGestureDetector className={this.follow(this._problem) ? styles.sendable : styles.send} onTap={this._submit}>
        提交反馈
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="意见反馈" rightAction={sendButton} />}
        body={
          <FeedbackForm isSending={this._isSending}>
            <FormLabel>遇到了什么问题？</FormLabel>
            <TextBox text={this._problem} placeholder="请详细描述你遇到的问题，附上截图让我们了解更多～" isDoneByEnter>
              {this._buildSlot()}
            </TextBox>
            <FormLabel>联系方式（选填）</FormLabel>
            <div className={styles.contact}>
              <TextField controller={this._contact} placeholder="手机或邮箱等联系方式" enterKeyHint="done" />
            </div>
          </FeedbackForm>
        }
      />
    );
  }

  private _buildSlot() {
    return (
      <KivoGestureDetector className={styles.slot} aria-label="添加图片" onTap={this._addImage}>
        {this._image ? (
          <>
            <img className={styles.image} src={this._previewUrl} alt="" draggable={false} />
            <KivoGestureDetector className={styles.delete} aria-label="删除图片" onTap={() => this._setImage(null)}>
              <Picture name="ic_delete" width={16} height={16} />
            </KivoGestureDetector>
          </>
        ) : (
          <Picture name="add_image" width={64} height={64} />
        )}
      </KivoGestureDetector>
    );
  }
}

/**
 * Names a report by its text and by whether it has a picture. Blanks and the picture's address don't count, since line
 * ends and the address may change on the way to the service.
 */
const nameOf = (content: string, picture: string | null) => `${Boolean(picture)} ${content.replace(/\s/g, '')}`;

function logFailure(error: unknown): false {
  reportError(error, 'uncaught');
  return false;
}

/** Uploads the picture. Gives the address under which the service shows it, or an empty text if none came. */
async function uploadPicture({ path }: PickedImage): Promise<string> {
  const url = answerOf(await uploadImage(path))?.url;
  return url ? `${url}~0x0.jpg` : '';
}
