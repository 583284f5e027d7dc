import { createRef, type ReactNode } from 'react';
import { pronunciationPrefer } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { irrevocable } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import { HornPlay } from '../sound/horn-play';
import { WordPronounceUtils } from '../sound/word-pronounce-utils';
import styles from './answer-buttons.module.css';
import type { Question } from './question';

export interface AnswerButtonsProps {
  question: Question;
  /** The right spelling, which the last hint shows. Without it, there is no button for hints. */
  answer?: string;
}

/** The buttons for a hint and for giving up. Once the question is finished, they are hidden, but keep their room. */
export function AnswerButtons({ question, answer }: AnswerButtonsProps) {
  return (
    <div className={styles.buttons} style={{ visibility: question.isFinished ? 'hidden' : undefined }}>
      {answer !== undefined && <RemindItem question={question} answer={answer} />}
      <FlashButton isTall={answer === undefined} isIrrevocable onTap={() => question.giveUp()}>
        不清楚答案
      </FlashButton>
    </div>
  );
}

interface FlashButtonProps {
  children: ReactNode;
  isTall?: boolean;
  isIrrevocable?: boolean;
  onTap(): void;
}

/** A flat button that lights up for a moment when it is tapped. */
class FlashButton extends StatefulWidget<FlashButtonProps> {
  private _tapCount = 0;

  private readonly _onTap = () => {
    this.setState(() => {
      this._tapCount++;
    });
    this.props.onTap();
  };

  override build() {
    const { isTall, isIrrevocable } = this.props;
    return (
      <KivoGestureDetector
        className={`${styles.button} ${isTall ? styles.tall : ''}`}
        {...(isIrrevocable && irrevocable)}
        onTap={this._onTap}
      >
        {this._tapCount > 0 && <div key={this._tapCount} className={styles.flash} />}
        {this.props.children}
      </KivoGestureDetector>
    );
  }
}

/**
 * The button for hints. Taps show the word's phonetics, then its root, then its spelling, and play its sound. If the
 * word has no phonetics or no root, the spelling shows instead.
 */
class RemindItem extends StatefulWidget<Required<AnswerButtonsProps>> {
  private readonly _horn = createRef<HornPlay>();
  private _shownHint = '';

  override initState() {
    const hide = () => {
      if (!this._shownHint) return;
      this.setState(() => {
        this._shownHint = '';
      });
    };
    document.addEventListener('pointerdown', hide, true);
    this.own(() => document.removeEventListener('pointerdown', hide, true));
  }

  private readonly _onTap = () => {
    const { question, answer } = this.props;
    if (!question.isOpen) return;
    this._horn.current?.play();
    const hints = [this._phoneticHint, this._rootHint, { text: answer, kind: 'answer' }];
    const hint = hints[question.hintCount++];
    const { text, kind } = hint?.text ? hint : { text: answer, kind: 'answer' };
    this.setState(() => {
      this._shownHint = text;
    });
    AppLogUtil.onEventV3('click_button', {
      button_type: 'tips',
      position: question.asker.content,
      voc_id: this._audioId,
      tip_type: kind,
    });
  };

  private get _word() {
    return this.props.question.record.words[0]?.word;
  }

  private get _audioId(): string {
    return WordPronounceUtils.getAudioId(this.follow(pronunciationPrefer), this._word);
  }

  private get _phoneticHint() {
    const phonetic = WordPronounceUtils.getPhonetic(pronunciationPrefer.value, this._word).replace(/^\/+|\/+$/g, '');
    return { text: phonetic && `/${phonetic}/`, kind: 'phonetic_symbol' };
  }

  private get _rootHint() {
    const [root = '', ...rest] = this._word?.morpheme?.explanation.split('->') ?? [];
    return { text: rest.length ? root.trim() : '', kind: 'word_root' };
  }

  override build() {
    return (
      <div className={styles.reminding}>
        {this._shownHint && (
          <>
            <div className={styles.hint} role="status">
              <span>{this._shownHint}</span>
            </div>
            <div className={styles.tip} />
          </>
        )}
        <FlashButton onTap={this._onTap}>
          <HornPlay
            ref={this._horn}
            audioId={this._audioId}
            shouldIgnoreTap
            horn1="horn_white50_1"
            horn2="horn_white50_2"
            horn3="horn_white50_3"
          />
          提示
        </FlashButton>
      </div>
    );
  }
}
