import { HostWindow } from '~/host/window';
import { targetPlatform } from '~/toolkit/platform';

let isStatusBarVisible = true;
let isDarkMode: boolean | null = null;
let isKeptOn = false;

const updateStatusBar = () =>
  void HostWindow.setStatusBar({ icons: isDarkMode ? 'light' : 'dark', isVisible: isStatusBarVisible });

/**
 * Settings of the phone's whole screen. The phone is told only of changes, except for the orientation and with
 * `forceShow`.
 */
export const ScreenUtil = {
  hideStatusBar(): void {
    if (!isStatusBarVisible) return;
    isStatusBarVisible = false;
    updateStatusBar();
  },

  showStatusBar({ forceShow = false } = {}): void {
    if (isStatusBarVisible && !forceShow) return;
    isStatusBarVisible = true;
    updateStatusBar();
  },

  /** Light icons for a dark page, dark ones for a light page. */
  setStatusBarDarkMode(isDark: boolean): void {
    if (isDark === isDarkMode) return;
    isDarkMode = isDark;
    updateStatusBar();
  },

  setLandscapeOrientation(): void {
    void HostWindow.setOrientations([targetPlatform() === 'ios' ? 'landscapeRight' : 'landscapeLeft']);
  },

  setPortraitOrientation(): void {
    void HostWindow.setOrientations(['portrait']);
  },

  /** Keeps the screen from going dark. */
  keepOn(isOn: boolean): void {
    if (isOn === isKeptOn) return;
    isKeptOn = isOn;
    void HostWindow.keepAwake(isOn);
  },
};
