import { type Exercise, FeedbackType } from '~/data/messages';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { load } from '~/kit/pages/load';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { routeOf } from '~/toolkit/navigation/route-view';
import { hideKeyboard, TextEditingController } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import { byKind, ExerciseType } from '../session/exercise-type';
import { Choices, FeedbackForm, FormLabel, FormTitle, TextBox } from './feedback-form';
import { pageLogNames, type WrongContent } from './report-wrong-content';

const {
  Vocabulary,
  Phonetic,
  Pronunciation,
  Explanation,
  KeySentence,
  VocabularyVideo,
  MorphemeMemoryHelper,
  FbOption,
  FbSentence,
} = FeedbackType;

const labels: Record<FeedbackType, string> = {
  [Vocabulary]: '单词',
  [Phonetic]: '音标',
  [Pronunciation]: '发音',
  [Explanation]: '释义',
  [KeySentence]: '重点句子',
  [VocabularyVideo]: '单词视频',
  [MorphemeMemoryHelper]: '词根助记',
  [FbOption]: '选项',
  [FbSentence]: '句子',
};

/** What can be wrong in a question, by its kind. */
const partsOfQuestions = byKind<FeedbackType[] | null>({
  // See `partsOfChoices`: the parts depend on what the question asks for.
  choose: null,
  sentence2Vocabulary: [FbSentence, FbOption],
  completeSentence: [FbSentence, FbOption],
  assembleSpell: [Explanation],
  completeSpell: [Explanation, FbSentence],
  gridSpell: [Explanation],
  matchVocabulary: [Vocabulary, Explanation],
});

/**
 * What can be wrong in a multiple-choice question, by its `qaType`: 1 asks for the meaning of a word, 2 for the word of
 * a meaning, 3 for the meaning of a sound.
 */
const partsOfChoices: Record<number, FeedbackType[]> = {
  1: [Vocabulary, FbOption],
  2: [Explanation, FbOption],
  3: [Pronunciation, FbOption],
};

function partsOf(content: WrongContent): FeedbackType[] {
  if (content.entryFrom === 'question') return partsOfQuestion(content.exercise);
  const parts = [Vocabulary, Phonetic, Pronunciation, Explanation, KeySentence];
  if (content.haveVideo) parts.push(VocabularyVideo);
  if (content.haveMorpheme) parts.push(MorphemeMemoryHelper);
  return parts;
}

function partsOfQuestion({ exerciseType, chooseExercise }: Exercise): FeedbackType[] {
  const parts =
    exerciseType === ExerciseType.choose
      ? partsOfChoices[chooseExercise?.qaType ?? 0]
      : partsOfQuestions.get(exerciseType);
  return parts ?? [];
}

const isWrongContent = (value: unknown): value is WrongContent =>
  typeof value === 'object' && value !== null && 'entryFrom' in value;

declare module '~/kit/router/routes' {
  interface Routes {
    '//wrong_content_feedback': { content: WrongContent };
  }
}

/** Links can't open this page: their parameters are all texts, and `content` is an object. */
export const wrongContentFeedback = (bundle: PageBundle<'//wrong_content_feedback'>) => (
  <WrongContentFeedbackPage content={bundle.require('content', isWrongContent)} />
);

/** Asks the learner what is wrong in a word or a question, and reports it to the service. */
export class WrongContentFeedbackPage extends StatefulWidget<{ content: WrongContent }> {
  private readonly _parts = partsOf(this.props.content).map((value) => ({ value, label: labels[value] }));
  private readonly _text = this.own(new TextEditingController());
  private readonly _pageLogName = pageLogNames[this.props.content.entryFrom];
  private _tickedParts: FeedbackType[] = [];
  private _isSending = false;

  override initState() {
    AppLogUtil.onEventV3('enter_page', { content: 'report_error', enter_from: this._pageLogName });
  }

  private readonly _submit = () =>
    this.act(async () => {
      hideKeyboard();
      AppLogUtil.onEventV3('click_button', { button_type: 'submit_error', enter_from: this._pageLogName });
      this._setSending(true);
      // Without a network nothing is sent, and the learner hears of it at once.
      const isOnline = (await Connectivity.checkOrNone()) !== 'none';
      const { failure } = await load(isOnline ? service.AddFeedback(this._report) : Promise.resolve(null));
      this._setSending(false);
      if (failure) {
        ToastUtil.showShortToast(failure.message);
        return;
      }
      ToastUtil.showShortSuccessToast('提交成功');
      routeOf(this)?.close();
    });

  private get _report() {
    const { content } = this.props;
    const report = { feedbackType: this._tickedParts, ...(this._text.value && { additiveDesc: this._text.value }) };
    if (content.entryFrom === 'question') {
      return { ...report, entrance: 2, vocId: content.exercise.vocId, exercise: content.exercise };
    }
    const { vocId, itemId, vocText } = content;
    return { ...report, entrance: 1, vocId, itemId, vocText };
  }

  private _setSending(isSending: boolean) {
    this.setState(() => {
      this._isSending = isSending;
    });
  }

  override build() {
    const hasText = this.follow(this._text).trim() !== '';
    const canSubmit = hasText || this._tickedParts.length > 0;
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar />}
        body={
          <FeedbackForm
            isSending={this._isSending}
            button={<KivoCornflowerButton text="提交" isEnabled={canSubmit} onPressed={this._submit} />}
          >
            <FormTitle>请选择内容有误的部分</FormTitle>
            <Choices
              choices={this._parts}
              ticked={this._tickedParts}
              onChanged={(ticked) =>
                this.setState(() => {
                  this._tickedParts = ticked;
                })
              }
            />
            <FormLabel>补充说明</FormLabel>
            <TextBox text={this._text} placeholder="可以补充描述你发现的具体错误" />
          </FeedbackForm>
        }
      />
    );
  }
}
