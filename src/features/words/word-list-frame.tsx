import type { ReactNode } from 'react';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import {
  getShowExplanationSetting,
  setShowExplanationSetting,
  VocabularyEditingModeChangeNotifier,
  VocabularyStatusChangeNotifier,
} from './vocabulary-list-notifiers';
import styles from './word-list-frame.module.css';

export interface WordListNotifiers {
  status: VocabularyStatusChangeNotifier;
  editing: VocabularyEditingModeChangeNotifier;
}

export interface WordListFrameProps {
  title: string;
  onSwitch?(showExplanation: boolean): void;
  children(notifiers: WordListNotifiers): ReactNode;
}

/** A page of word lists, with the switch that shows or hides what all their words mean. */
export class WordListFrame extends StatefulWidget<WordListFrameProps> {
  private readonly _editing = this.own(new VocabularyEditingModeChangeNotifier());
  private _status: VocabularyStatusChangeNotifier | null = null;

  override initState() {
    void getShowExplanationSetting().then((showExplanation) => {
      const status = new VocabularyStatusChangeNotifier(showExplanation);
      this.own(status.subscribe(() => this.setState()));
      this.setState(() => {
        this._status = status;
      });
    });
  }

  private _switch(status: VocabularyStatusChangeNotifier) {
    status.showExplanation = !status.showExplanation;
    void setShowExplanationSetting(status.showExplanation);
    this.props.onSwitch?.(status.showExplanation);
  }

  override build() {
    const { title, children } = this.props;
    const status = this._status;
    if (!status) return <div className={styles.white} />;
    const explanations = (
      <KivoGestureDetector className={styles.switch} onTap={() => this._switch(status)}>
        {status.showExplanation ? '隐藏释义' : '显示释义'}
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText={title} rightAction={explanations} />}
        body={<div className={styles.body}>{children({ status, editing: this._editing })}</div>}
      />
    );
  }
}
