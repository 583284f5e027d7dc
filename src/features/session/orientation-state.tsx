import type { ReactNode } from 'react';
import { OrientationConfig } from '~/data/orientation-config';
import { AppLogUtil } from '~/host/app-log';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { ScreenUtil } from '~/kit/screen-util';
import { StatusIcons } from '~/kit/status-icons';
import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { OrientationInherited } from './orientation-inherited';
import { VideoFirstLoadingState } from './video-first-loading-state';

/** A full-screen page for portrait and landscape. */
export abstract class OrientationState<P extends object = object> extends StatefulWidget<P> {
  protected abstract buildContent(): ReactNode;

  get isPortrait(): boolean {
    return !isLandscape();
  }

  readonly switchOrientation = () => {
    const turnsToLandscape = this.isPortrait;
    const button_type = turnsToLandscape ? 'horizontal_screen' : 'vertical_screen';
    AppLogUtil.onEventV3('click_button', { button_type });
    void OrientationConfig.saveOrientation(!turnsToLandscape);
    if (turnsToLandscape) ScreenUtil.setLandscapeOrientation();
    else ScreenUtil.setPortraitOrientation();
  };

  /** Leaves a study page, for the learn tab or for the page below. */
  static onBack(context: BuildContext, { backToHome = true } = {}): void {
    OrientationState.restoreScreen();
    if (!backToHome) routeOf(context)?.close();
    else if (VideoFirstLoadingState.isNewUserLanding) KivoRouter.navigatorBackToHomeNewCreate(context);
    else KivoRouter.navigatorBackToHome(context, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
  }

  /** Turns the phone back to portrait, shows the status bar, and lets the screen go dark again. */
  static restoreScreen(): void {
    ScreenUtil.setPortraitOrientation();
    Timer.run(0, () => ScreenUtil.showStatusBar());
    ScreenUtil.keepOn(false);
  }

  protected override build(): ReactNode {
    this.follow(windowMetrics);
    return (
      <OrientationInherited switchOrientation={this.switchOrientation}>
        <StatusIcons color="light" />
        <KivoScaffold body={this.buildContent()} />
      </OrientationInherited>
    );
  }
}
