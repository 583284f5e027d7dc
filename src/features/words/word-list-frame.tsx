import type { ReactNode } from 'react';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { ValueListenable } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { areMeaningsShown, VocabularyEditingModeChangeNotifier } from './vocabulary-list-notifiers';
import styles from './word-list-frame.module.css';

export interface WordListNotifiers {
  status: ValueListenable<boolean>;
  editing: VocabularyEditingModeChangeNotifier;
}

export interface WordListFrameProps {
  title: string;
  onMeaningsToggled?(showExplanation: boolean): void;
  children(notifiers: WordListNotifiers): ReactNode;
}

/** A page of word lists, with the switch that shows or hides what all their words mean. */
export class WordListFrame extends StatefulWidget<WordListFrameProps> {
  private readonly _editing = this.own(new VocabularyEditingModeChangeNotifier());

  private readonly _toggleMeanings = () => {
    areMeaningsShown.value = !areMeaningsShown.value;
    this.props.onMeaningsToggled?.(areMeaningsShown.value);
  };

  override build() {
    const { title, children } = this.props;
    const switchButton = (
      <KivoGestureDetector className={styles.switch} onTap={this._toggleMeanings}>
        {this.follow(areMeaningsShown) ? '隐藏释义' : '显示释义'}
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText={title} rightAction={switchButton} />}
        body={<div className={styles.body}>{children({ status: areMeaningsShown, editing: this._editing })}</div>}
      />
    );
  }
}
