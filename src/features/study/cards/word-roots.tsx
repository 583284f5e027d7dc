import { createRef, Fragment } from 'react';
import type { MorphemeInfo, MorphemeLocation } from '~/data/messages';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { SearchWordPopup } from '../../video/search-word-popup';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { SectionHeading } from './key-sentence';
import { MarkedText } from './marked-text';
import styles from './word-card.module.css';

/** What a word is made of, and the words that share its root. */
export function WordRoots({ morpheme }: { morpheme: MorphemeInfo | undefined }) {
  if (!morpheme?.associationWords.length && !morpheme?.explaHighlight.length) return null;
  const { explanation, explaHighlight, associationWords } = morpheme;
  return (
    <section className={styles.roots}>
      <SectionHeading>词根助记</SectionHeading>
      {explanation && (
        <div className={styles.root}>
          <span className={styles.label}>解析</span>
          <div>
            <LookUpText text={explanation} locations={explaHighlight} />
          </div>
        </div>
      )}
      {associationWords.length > 0 && (
        <div className={styles.root}>
          <span className={styles.label}>联想</span>
          <div>
            {associationWords.map(({ vocabulary, primaryExplains, vocHighlight }, index) => (
              <Fragment key={vocabulary}>
                {index > 0 && '，'}
                <LookUpText text={vocabulary} locations={vocHighlight} />
                {primaryExplains.map((text) => ` ${text}`)}
              </Fragment>
            ))}
          </div>
        </div>
      )}
    </section>
  );
}

interface LookUpTextProps {
  text: string;
  locations: MorphemeLocation[];
}

/** A text with its roots marked. If the studied word has a clip, English can be looked up by a tap. */
class LookUpText extends StatefulWidget<LookUpTextProps> {
  private readonly _element = createRef<HTMLSpanElement>();
  private _isPopupOpen = false;

  /** The first mark that begins outside the text. If there is one, the other marks can't be trusted either. */
  private get _markOutside(): MorphemeLocation | undefined {
    const { text, locations } = this.props;
    return locations.find(({ startIdx }) => startIdx < 0 || startIdx > text.length);
  }

  override didMount() {
    const wrong = this._markOutside;
    if (!wrong) return;
    const vocId = InheritedVideoStudyWidget.of(this)?.vocMeta?.vocId;
    Alog.error('videostudy', `root data error - vocid:${vocId}\n"${this.props.text}" has no letter ${wrong.startIdx}`);
  }

  private _setPopupOpen(isOpen: boolean) {
    this.setState(() => {
      this._isPopupOpen = isOpen;
    });
  }

  private readonly _lookUp = () => {
    const { text: vocabulary } = this.props;
    const box = this._element.current?.getClientRects()[0];
    if (!box || !InheritedVideoStudyWidget.of(this)?.controller) return;
    const content = 'daily_study_video_play_detail';
    const place = { x: box.left + box.width / 2, y: box.top };
    SearchWordPopup.showAtOriginPosition(vocabulary, this, place, {
      dismissCallback: () => this._setPopupOpen(false),
      logParam: { content, vocabulary },
    });
    this._setPopupOpen(true);
    AppLogUtil.onEventV3('click_button', { button_type: 'press_vocabulary', vocabulary, content });
  };

  override build() {
    const { text, locations } = this.props;
    const marks = this._markOutside ? [] : locations.map(({ startIdx, endIdx }) => ({ start: startIdx, end: endIdx }));
    const content = <MarkedText text={text} marks={marks} />;
    if (/[\u4e00-\u9fa5]/.test(text)) return content;
    return (
      <span ref={this._element} className={this._isPopupOpen ? styles.lookedUp : undefined}>
        <KivoGestureDetector className={styles.tappable} onTap={this._lookUp}>
          {content}
        </KivoGestureDetector>
      </span>
    );
  }
}
