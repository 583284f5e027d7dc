import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import type { Exhibit, Gallery } from './exhibit';

class Switch extends StatefulWidget {
  override build() {
    return (
      <div style={{ display: 'flex', justifyContent: 'space-between', padding: 12 }}>
        <KivoGestureDetector onTap={() => LoadingBar.of(this)?.showLoading()}>显示</KivoGestureDetector>
        <KivoGestureDetector onTap={() => LoadingBar.of(this)?.hideLoading()}>隐藏</KivoGestureDetector>
      </div>
    );
  }
}

const retry = () => void ToastUtil.showShortToast('点击重试');
const back = () => void ToastUtil.showShortToast('返回');

const error = (type: LoadingErrorType): Exhibit => ({
  name: `Placeholder, ${type}`,
  height: 320,
  show: () => <LoadingErrorDefault errorType={type} retryCallback={retry} />,
});

export default {
  title: 'Loading',
  exhibits: [
    { name: 'Loading bar', height: 100, show: () => <LoadingBar initialShow /> },
    {
      name: 'On dark pages, with a text',
      height: 100,
      dark: true,
      show: () => <LoadingBar initialShow isDarkTheme loadingText="正在加载" />,
    },
    {
      name: 'On a box of its own',
      height: 120,
      show: () => <LoadingBar initialShow isDarkTheme hasBackground loadingText="正在加载" />,
    },
    {
      name: 'Switched from inside',
      height: 100,
      show: () => (
        <LoadingBar>
          <Switch />
        </LoadingBar>
      ),
    },
    ...Object.values(LoadingErrorType).map(error),
    {
      name: 'Placeholder with texts of its own and both buttons',
      height: 320,
      show: () => (
        <LoadingErrorDefault
          errorType={LoadingErrorType.SERVER_CUSTOMER_ERROR}
          errorTitle="该词书已下架"
          errorDescription="换一本试试吧"
          showBackButton
          retryCallback={retry}
          backCallback={back}
        />
      ),
    },
    {
      name: 'Short placeholder',
      height: 160,
      show: () => (
        <LoadingError errorType={LoadingErrorType.NO_SERVER} positiveCallback={retry} negativeCallback={back} />
      ),
    },
    {
      name: 'Short placeholder, light',
      height: 160,
      show: () => (
        <LoadingError
          errorType={LoadingErrorType.NO_NETWORK}
          darkMode={false}
          positiveCallback={retry}
          negativeCallback={back}
        />
      ),
    },
  ],
} satisfies Gallery;
