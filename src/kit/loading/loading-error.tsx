import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './loading.module.css';
import { LoadingErrorType } from './loading-error-type';

export interface LoadingErrorProps {
  errorType: LoadingErrorType;
  positiveCallback: () => void;
  negativeCallback: () => void;
  darkMode?: boolean;
}

/** The short form of the placeholder, for dark pages unless told otherwise: one line and two buttons. */
export function LoadingError({ errorType, positiveCallback, negativeCallback, darkMode = true }: LoadingErrorProps) {
  return (
    <div className={darkMode ? styles.compactDark : styles.compact}>
      <p>{texts[errorType] ?? '加载失败：('}</p>
      <div className={styles.buttons}>
        <KivoGestureDetector className={styles.lilac} onTap={negativeCallback}>
          返回
        </KivoGestureDetector>
        <KivoGestureDetector className={styles.violet} onTap={positiveCallback}>
          点击重试
        </KivoGestureDetector>
      </div>
    </div>
  );
}

const texts: Partial<Record<LoadingErrorType, string>> = {
  [LoadingErrorType.NO_NETWORK]: '网络未连接，请检查网络设置',
  [LoadingErrorType.NO_LOCAL_DB]: '加载本地数据失败：(',
};
