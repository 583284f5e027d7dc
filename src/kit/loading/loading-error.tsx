import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { S } from '../texts';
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
      <p>{texts[errorType] ?? S.failure.loading}</p>
      <div className={styles.buttons}>
        <KivoGestureDetector className={styles.lilac} onTap={negativeCallback}>
          {S.failure.back}
        </KivoGestureDetector>
        <KivoGestureDetector className={styles.violet} onTap={positiveCallback}>
          {S.failure.retry}
        </KivoGestureDetector>
      </div>
    </div>
  );
}

const texts: Partial<Record<LoadingErrorType, string>> = {
  [LoadingErrorType.NO_NETWORK]: S.failure.checkNetwork,
  [LoadingErrorType.NO_LOCAL_DB]: S.failure.localData,
};
