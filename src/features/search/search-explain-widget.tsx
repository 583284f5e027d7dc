import type { TranExplainVocs, VocMeta } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { FittingTitle } from './fitting-title';
import { focusMeanings } from './focus-meanings';
import { PronounceButton } from './pronounce-button';
import styles from './search-explain-widget.module.css';

export interface SearchExplainWidgetProps {
  vocs: TranExplainVocs;
  scriptNotifier: VideoScriptLanguageNotifier;
}

/** The English words for a Chinese text. Each leads to a page of its own. */
export class SearchExplainWidget extends StatefulWidget<SearchExplainWidgetProps> {
  private _openWord(keyword: string) {
    return this.act(() => {
      AppLogUtil.onEventV3('click_button', { content: 'chinese_to_english_result', button_type: 'view_vocabulary' });
      return KivoRouter.navigatorPushBySchema(this, '//search_word_detail', {
        params: { keyword, video_notifier_script: this.props.scriptNotifier },
      });
    });
  }

  override build() {
    const { explain, vocMetas } = this.props.vocs;
    return (
      <section className={styles.card}>
        <FittingTitle text={explain} />
        {vocMetas.map((voc) => this._buildVocItemWidget(voc))}
      </section>
    );
  }

  private _buildVocItemWidget({ vocId, vocabulary, pronounces, explains }: VocMeta) {
    const audioId = pronounces.find(({ type }) => type === 'US' || type === 'UK')?.audioId;
    return (
      <KivoGestureDetector key={String(vocId)} className={styles.line} onTap={() => void this._openWord(vocabulary)}>
        <div className={styles.word}>
          <h3>{vocabulary}</h3>
          {audioId && <PronounceButton className={styles.horn} audioId={audioId} voc={vocabulary} />}
        </div>
        <p className={styles.meanings}>{focusMeanings(explains).join(' ')}</p>
      </KivoGestureDetector>
    );
  }
}
