import { createRef } from 'react';
import type { VocMeta } from '~/data/messages';
import { pronunciationPrefer } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { AddVocabulary } from '../../new-words/add-vocabulary';
import { openWordClips } from '../../session/open-word-clips';
import { HornPlay } from '../../sound/horn-play';
import { preferredPronounce } from '../../sound/pronounces';
import { WordPronounceUtils } from '../../sound/word-pronounce-utils';
import { ExerciseScene } from '../answer-result';
import { AnswerSource } from '../asker';
import type { AskedWord } from '../exercise-data-wrapper';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import type { Question, Verdict } from '../question';
import { WrongStatus } from '../wrong-status';
import styles from './answer-dialog.module.css';

export interface AnswerDialogProps {
  question: Question;
  verdict?: Verdict | undefined;
}

const position = 'words_detail_dialog';
const darkHorn = { w: 24, h: 24, horn1: 'horn_dark_1', horn2: 'horn_dark_2', horn3: 'horn_dark_3' };
const accents: Record<string, string> = { UK: '英 ', US: '美 ' };

/** The answer sheet: the word of a question with its sound, its meanings and its example, and a link to its clip. */
export class AnswerDialog extends StatefulWidget<AnswerDialogProps> {
  private readonly _wordHorn = createRef<HornPlay>();
  private readonly _sentenceHorn = createRef<HornPlay>();

  private get _canContinue(): boolean {
    return this.props.verdict?.canContinue ?? true;
  }

  private get _nextText(): string {
    return this._canContinue ? this.props.question.asker.nextText() : '继续学习';
  }

  /** What the analytics are told of the answer. */
  private get _logParams() {
    const { question, verdict } = this.props;
    const { scene, source } = question.asker;
    const isNewWordBook = source === AnswerSource.newWordBookReview;
    return {
      result: verdict?.result ?? '',
      times: String(verdict?.times ?? ''),
      ...(scene === ExerciseScene.EXERCISE
        ? { content: 'exercise_quiz' }
        : { content: 'exercise_review', review_type: isNewWordBook ? 'new_words_book' : 'overall' }),
    };
  }

  override initState() {
    AppLogUtil.onEventV3('words_detail_dialog_show', this._logParams);
  }

  private readonly _continueLearn = () => {
    if (!this.mounted) return;
    routeOf(this)?.close();
    if (this._canContinue) this.props.question.leadOn();
  };

  private readonly _jumpToVideoPage = (vocId: bigint) =>
    this.act(async () => {
      AppLogUtil.onEventV3('click_button', { button_type: 'enter_words_video_detail', ...this._logParams });
      AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: position });
      await openWordClips(this, {
        vocId,
        occasion: 'answerSheet',
        nextText: this._nextText,
        continueLearn: this._continueLearn,
        videoSource: position,
        enterFrom: position,
      });
    });

  private readonly _playWord = () => this._wordHorn.current?.play();
  private readonly _playSentence = () => this._sentenceHorn.current?.play();

  override build() {
    this.follow(windowMetrics);
    const { question, verdict } = this.props;
    const { record, asker } = question;
    const [asked] = record.words;
    if (!asked) return null;
    const isInLandscape = isLandscape();
    const hasTips = !isInLandscape || asker.scene === ExerciseScene.EXERCISE;
    return (
      <div className={styles.card} role="dialog" aria-label={asked.word.vocabulary}>
        <KivoSingleChildScrollView className={styles.scroll} fade={isInLandscape ? 20 : 0}>
          <div className={styles.content}>
            {verdict?.result === 'wrong' && <WrongStatus />}
            {this._buildWord(asked)}
            {this._buildExample()}
          </div>
        </KivoSingleChildScrollView>
        <KivoCornflowerButton text={this._nextText} onPressed={this._continueLearn} />
        {hasTips && <ExerciseMaster position={MasterPosition.DIALOG} studyTimeTip={record.tipsOf(asked)} />}
      </div>
    );
  }

  private _buildWord({ word, inUnknownList }: AskedWord) {
    const { source } = this.props.question.asker;
    const { vocabulary, vocId, explains } = word;
    const room = isLandscape() ? 180 : 200;
    const fontSize = fittingFontSize(vocabulary, room, 16, { fontFamily: 'Montserrat-Bold', fontSize: 26 });
    return (
      <>
        <div className={styles.title}>
          <KivoGestureDetector className={styles.word} style={{ fontSize }} excludeFromSemantics onTap={this._playWord}>
            {vocabulary}
          </KivoGestureDetector>
          <AddVocabulary
            vocId={vocId}
            inUnknownList={inUnknownList}
            position={position}
            {...(source !== AnswerSource.exercise && {
              logIsNewWordBookReview: source === AnswerSource.newWordBookReview,
            })}
          />
        </div>
        {this._buildPronunciation(word)}
        <p className={styles.meanings}>{explains.filter(Boolean).join('\n')}</p>
        <KivoGestureDetector className={styles.link} onTap={() => void this._jumpToVideoPage(vocId)}>
          查看单词详情
          <Picture name="grey_arr" />
        </KivoGestureDetector>
      </>
    );
  }

  private _buildPronunciation(word: VocMeta) {
    const audioId = WordPronounceUtils.getAudioId(this.follow(pronunciationPrefer), word);
    const { phonetic = '', type = '' } = preferredPronounce(word.pronounces) ?? {};
    const accent = this.props.question.asker.scene === ExerciseScene.EXERCISE ? (accents[type] ?? '') : '';
    return (
      <KivoGestureDetector className={styles.pronunciation} excludeFromSemantics onTap={this._playWord}>
        {phonetic && <span>{`${accent}/${phonetic}/`}</span>}
        {audioId && (
          <HornPlay
            ref={this._wordHorn}
            {...darkHorn}
            audioId={audioId}
            voc={word.vocabulary}
            autoPlayCount={3}
            logParams={{ button_type: 'vocabulary_play', position }}
          />
        )}
      </KivoGestureDetector>
    );
  }

  private _buildExample() {
    const { record, rules } = this.props.question;
    const { content } = record;
    if (rules.hasNoExample || !('stemText' in content) || !content.stemText) return null;
    const { stemText, stemTran, usVid, ukVid } = content;
    const audioId = this.follow(pronunciationPrefer) === 'US' ? usVid || ukVid : ukVid || usVid;
    return (
      <>
        <div className={styles.divider}>习题例句</div>
        <KivoGestureDetector className={styles.example} excludeFromSemantics onTap={this._playSentence}>
          <div>
            <p className={styles.sentence}>{stemText}</p>
            <p className={styles.translation}>{stemTran}</p>
          </div>
          {audioId && (
            <HornPlay
              ref={this._sentenceHorn}
              {...darkHorn}
              audioId={audioId}
              voc={stemText}
              logParams={{ button_type: 'focus_sentence_play', position }}
            />
          )}
        </KivoGestureDetector>
      </>
    );
  }
}
