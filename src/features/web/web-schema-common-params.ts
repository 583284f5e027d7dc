import type { PageBundle } from '~/kit/router/routes';

/** How a web page is shown, read from the parameters of `//webview`. */
export class WebSchemaCommonParams {
  readonly title: string;
  /** "1" or "0", as the host wants it. */
  readonly bounceDisabledFlag: string;
  readonly isImmersive: boolean;
  readonly backBtnStyle: string;
  readonly backBtnColor: string;
  readonly isStatusBarDark: boolean;
  /** Whether the page may fade the bar in and out. */
  readonly canFadeBar: boolean;
  readonly enableTitleBar: boolean;
  /** Whether the page may take over the back key. */
  readonly enableInterceptBackPress: boolean;
  readonly logContent: string;
  readonly logEnterFrom: string;

  constructor(bundle: PageBundle<'//webview'>) {
    this.title = bundle.getString('title');
    this.bounceDisabledFlag = bundle.getString('bounce_disable', '0');
    this.isImmersive = bundle.getString('immersive_status_bar', '0') === '1';
    this.backBtnStyle = bundle.getString('back_btn_style', 'arrow');
    this.backBtnColor = bundle.getString('back_btn_color', 'black');
    this.isStatusBarDark = bundle.getString('status_bar_dark_mode', '0') === '1';
    this.canFadeBar = bundle.getString('status_bar_fade_animation', '0') === '1';
    this.enableTitleBar = bundle.getBoolean('enable_title_bar', true);
    this.enableInterceptBackPress = bundle.getBoolean('enable_intercept_back_press', true);
    this.logContent = bundle.getString('log_content');
    this.logEnterFrom = bundle.getString('log_enter_from');
  }
}
