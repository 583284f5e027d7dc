import type { Pronounce, VocInfo } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { AddVocabulary } from '../new-words/add-vocabulary';
import { openWordClips } from '../session/open-word-clips';
import { FittingTitle } from './fitting-title';
import { focusMeanings } from './focus-meanings';
import { PronounceButton } from './pronounce-button';
import styles from './word-cell-widget.module.css';

const accents: Record<string, string> = { UK: '英', US: '美' };

/** The word that was looked up: its sounds, what it means, and buttons for the new-words book and its clips. */
export class WordCellWidget extends StatefulWidget<{ vocInfo: VocInfo }> {
  private readonly _openClips = () =>
    this.act(() => {
      AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: 'english_to_chinese_result' });
      const vocId = this.props.vocInfo.vocMeta?.vocId ?? 0n;
      return openWordClips(this, {
        vocId,
        occasion: 'search',
        videoSource: 'study',
        enterFrom: 'words_detail_search',
      });
    });

  override build() {
    const { vocMeta, isUnknown } = this.props.vocInfo;
    if (!vocMeta) return null;
    const { vocabulary, vocId, pronounces, explains } = vocMeta;
    return (
      <section className={styles.cell}>
        <div className={styles.head}>
          <FittingTitle text={vocabulary} />
          <AddVocabulary vocId={vocId} inUnknownList={isUnknown} position="search_result" />
        </div>
        <div className={styles.sounds}>
          {vocabulary && pronounces.map((pronounce) => buildPronunciation(pronounce, vocabulary))}
        </div>
        <p className={styles.meanings}>{focusMeanings(explains).join('\n')}</p>
        <KivoGestureDetector className={styles.link} onTap={this._openClips}>
          查看单词详情
          <Picture name="dark_right_arrow" width={8} height={12} />
        </KivoGestureDetector>
      </section>
    );
  }
}

function buildPronunciation({ type, phonetic, audioId }: Pronounce, voc: string) {
  const accent = accents[type];
  if (!accent || !(phonetic || audioId)) return null;
  return (
    <PronounceButton key={type} className={styles.sound} audioId={audioId} voc={voc}>
      {accent}
      {phonetic && <span className={styles.phonetic}>/{phonetic}/</span>}
    </PronounceButton>
  );
}
