import { useValue } from '~/toolkit/notifier';
import { fittingFontSize } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';
import styles from './fitting-title.module.css';

/** The width of the page's margins and of what stands beside the title, in pixels. */
const margins = 100;
const smallestFontSize = 14;
const style = { fontSize: 28, fontWeight: 600 };

/** What was looked up, as large as one line allows. */
export function FittingTitle({ text }: { text: string }) {
  const width = useValue(windowMetrics).width - margins;
  return (
    <h2 className={styles.title} style={{ width, fontSize: fittingFontSize(text, width, smallestFontSize, style) }}>
      {text}
    </h2>
  );
}
