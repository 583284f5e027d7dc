import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Picture } from '../picture';
import { S } from '../texts';
import styles from './loading.module.css';
import { LoadingErrorType } from './loading-error-type';

export interface LoadingErrorDefaultProps {
  errorType: LoadingErrorType;
  /** Replace the texts and the picture of the `errorType`. An empty text leaves an empty line. */
  errorTitle?: string | null | undefined;
  errorDescription?: string | null | undefined;
  errorImage?: ReactNode;
  retryCallback?: (() => void) | undefined;
  retryText?: string;
  backCallback?: (() => void) | undefined;
  showImage?: boolean;
  showRetryButton?: boolean;
  showBackButton?: boolean;
}

/** What a page shows in the place of content that is missing or couldn't be loaded. */
export function LoadingErrorDefault({
  errorType,
  errorTitle,
  errorDescription,
  errorImage,
  retryCallback,
  retryText = S.failure.retry,
  backCallback,
  showImage = true,
  showRetryButton = true,
  showBackButton = false,
}: LoadingErrorDefaultProps) {
  const { image, title, description } = contents[errorType];
  return (
    <div className={styles.placeholder}>
      {showImage && (errorImage ?? <Picture name={image} width={150} height={150} className={styles.image} />)}
      <h2 className={styles.title}>{errorTitle ?? title}</h2>
      <p className={styles.description}>{errorDescription ?? description}</p>
      {(showBackButton || showRetryButton) && (
        <div className={styles.buttons}>
          {showBackButton && (
            <KivoGestureDetector className={styles.grey} onTap={() => backCallback?.()}>
              {S.failure.back}
            </KivoGestureDetector>
          )}
          {showRetryButton && (
            <KivoGestureDetector className={styles.violet} onTap={() => retryCallback?.()}>
              {retryText}
            </KivoGestureDetector>
          )}
        </div>
      )}
    </div>
  );
}

const contents: Record<LoadingErrorType, { image: string; title: string; description: string }> = {
  [LoadingErrorType.NO_NETWORK]: {
    image: 'error_no_network',
    title: '找不到网络方向了',
    description: S.failure.checkNetwork,
  },
  [LoadingErrorType.NO_DATA]: { image: 'error_no_data', title: '呀，什么也没找到', description: '' },
  [LoadingErrorType.NO_SERVER]: {
    image: 'error_no_server',
    title: S.failure.server,
    description: '请点击按钮重试',
  },
  [LoadingErrorType.NO_LOCAL_DB]: { image: 'error_no_server', title: S.failure.server, description: '' },
  [LoadingErrorType.SERVER_CUSTOMER_ERROR]: { image: 'error_no_network', title: S.failure.server, description: '' },
};
