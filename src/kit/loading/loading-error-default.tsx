import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Picture } from '../picture';
import styles from './loading.module.css';
import { LoadingErrorType } from './loading-error-type';

export interface LoadingErrorDefaultProps {
  errorType: LoadingErrorType;
  /** Stand in the place of what the type says; an empty text leaves an empty line. */
  errorTitle?: string | null | undefined;
  errorDescription?: string | null | undefined;
  errorImage?: ReactNode;
  retryCallback?: (() => void) | undefined;
  backCallback?: (() => void) | undefined;
  showImage?: boolean;
  showRetryButton?: boolean;
  showBackButton?: boolean;
}

/** Stands in the place of a page's content that could not be loaded. */
export function LoadingErrorDefault({
  errorType,
  errorTitle,
  errorDescription,
  errorImage,
  retryCallback,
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
              返回
            </KivoGestureDetector>
          )}
          {showRetryButton && (
            <KivoGestureDetector className={styles.violet} onTap={() => retryCallback?.()}>
              点击重试
            </KivoGestureDetector>
          )}
        </div>
      )}
    </div>
  );
}

const serverTrouble = '呀，服务器开小差了';

const contents: Record<LoadingErrorType, { image: string; title: string; description: string }> = {
  [LoadingErrorType.NO_NETWORK]: {
    image: 'error_no_network',
    title: '找不到网络方向了',
    description: '网络未连接，请检查网络设置',
  },
  [LoadingErrorType.NO_DATA]: { image: 'error_no_data', title: '呀，什么也没找到', description: '' },
  [LoadingErrorType.NO_SERVER]: { image: 'error_no_server', title: serverTrouble, description: '请点击按钮重试' },
  [LoadingErrorType.NO_LOCAL_DB]: { image: 'error_no_server', title: serverTrouble, description: '' },
  [LoadingErrorType.SERVER_CUSTOMER_ERROR]: { image: 'error_no_network', title: serverTrouble, description: '' },
};
