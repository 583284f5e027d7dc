import { type AnimationEvent, useMemo } from 'react';
import type { RespOfGetVocList } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { useValue } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';
import { cloudRows, driftTarget, layOutCloud } from './voc-cloud';
import styles from './vocabulary-ai-unlearned.module.css';
import { VocabularyListPageType } from './vocabulary-list-defines';

/**
 * The unlearned words of an AI book. The service chooses them as the learner goes on, so there is a cloud of words in
 * place of a list.
 */
export class VocabularyAIUnlearnedWidget extends KivoRequestPageState<object, RespOfGetVocList> {
  protected override get shownData() {
    return [serviceChanges.books];
  }

  override createRequestFuture() {
    return service.GetVocList({ listType: VocabularyListPageType.not_learned });
  }

  override buildResponseWidget(response: RespOfGetVocList | null) {
    return (
      <div className={styles.page}>
        <Picture name="voc_list_ai_unlearned_bottom" className={styles.bottom} />
        <Picture name="voc_list_ai_unlearned_top" className={styles.top} />
        <div className={styles.title}>
          <Picture name="voc_list_ai_unlearned_circle" width={59} height={59} className={styles.circle} />
          <h2>AI智能推荐</h2>
          <p>AI技术实时调整学习内容，越学越懂你</p>
        </div>
        <Cloud texts={response?.smartVocList ?? []} />
      </div>
    );
  }

  override build() {
    return this.buildContentWidget();
  }
}

function Cloud({ texts }: { texts: string[] }) {
  const { width } = useValue(windowMetrics);
  const rows = useMemo(() => cloudRows(texts), [texts]);
  const labels = useMemo(() => layOutCloud(rows, width), [rows, width]);
  return (
    <div className={styles.cloud}>
      {labels.map(({ text, x, y, fontSize, color }) => (
        <span
          key={`${x} ${y}`}
          ref={drift}
          className={styles.label}
          style={{ left: x, top: y, fontSize, color }}
          onAnimationIteration={onDriftCycle}
        >
          {text}
        </span>
      ))}
    </div>
  );
}

function drift(label: HTMLElement | null): void {
  const { x, y } = driftTarget();
  label?.style.setProperty('--drift', `${x}px ${y}px`);
}

/** Each time a label is back at its place, it drifts to another point. */
function onDriftCycle({ currentTarget, elapsedTime }: AnimationEvent<HTMLElement>): void {
  if (Math.round(elapsedTime / 2) % 2 === 0) drift(currentTarget);
}
