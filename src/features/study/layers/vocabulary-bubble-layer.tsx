import { FloatingBubbleAnim } from '~/kit/motion/floating-bubble-anim';
import { Picture } from '~/kit/picture';
import { clamp } from '~/toolkit/animation/curves';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { clipProgress } from '../../video/clip-progress';
import { ScriptLanguage } from '../../video/script-language';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './vocabulary-bubble-layer.module.css';

const width = 100;
const arrowWidth = 16;
const margin = 8;

/** While the subtitles are hidden, shows the studied word over its place on the thin seek bar. */
export class VocabularyBubbleLayer extends StatefulWidget {
  private _hub: InheritedVideoStudyWidget | null = null;

  override initState() {
    this._hub = InheritedVideoStudyWidget.of(this);
  }

  override build() {
    if (!this._hub || this.follow(this._hub.scriptNotifier) !== ScriptLanguage.NONE) return null;
    const word = this._hub.vocMeta?.vocabulary;
    const { focusPoint } = clipProgress(this._hub);
    if (!word || !focusPoint) return null;
    const { left, arrowLeft } = bubblePlace(focusPoint);
    return (
      <div className={styles.place} style={{ left }}>
        <FloatingBubbleAnim>
          <div className={styles.bubble} style={{ width }}>
            <span
              style={{ fontSize: fittingFontSize(word, width - 2 * margin, 12, { fontSize: 18, fontWeight: 500 }) }}
            >
              {word}
            </span>
          </div>
          <Picture name="vocabulary_bubble_arrow" width={arrowWidth} height={7} style={{ marginLeft: arrowLeft }} />
        </FloatingBubbleAnim>
      </div>
    );
  }
}

/** Where the bubble stands, and the arrow below it, in pixels. The bubble never reaches beyond the screen. */
function bubblePlace(focusPoint: number) {
  const { width: screen, padding } = windowMetrics.value;
  const mark = margin + focusPoint * (screen - 2 * margin);
  const left = clamp(mark - width / 2, margin + padding.left, screen - width - margin - padding.right);
  return { left, arrowLeft: clamp(mark - arrowWidth / 2 - left, margin, width - arrowWidth - margin) };
}
