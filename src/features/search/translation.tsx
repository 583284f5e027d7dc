import { AppLogUtil } from '~/host/app-log';
import { copyText } from '~/kit/copy-text';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import { fitsOneLine } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';
import styles from './translation.module.css';

export interface TranslationProps {
  translateBefore: string;
  translateResult: string;
}

const margins = 40;

/** A sentence and its machine translation. Long sentences are set smaller. */
export function Translation({ translateBefore, translateResult }: TranslationProps) {
  const lineWidth = useValue(windowMetrics).width - margins;
  const fontSize = fitsOneLine(translateBefore, 2 * lineWidth, { fontSize: 20, fontWeight: 500 }) ? 20 : 16;
  const copy = () => {
    AppLogUtil.onEventV3('click_button', { content: 'translate_result', button_type: 'copy' });
    void copyText(translateResult);
  };
  return (
    <section className={styles.card}>
      <p className={styles.text} style={{ fontSize }}>
        {translateBefore}
      </p>
      <h2 className={styles.label}>翻译结果</h2>
      <p className={styles.text} style={{ fontSize }}>
        {translateResult}
      </p>
      <div className={styles.foot}>
        以上结果来自机器翻译
        <KivoGestureDetector className={styles.copy} onTap={copy}>
          <Picture name="search_copy_icon" width={16} height={16} />
          复制结果
        </KivoGestureDetector>
      </div>
    </section>
  );
}
