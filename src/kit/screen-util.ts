import { HostWindow } from '~/host/window';
import { targetPlatform } from '~/toolkit/platform';

let isStatusBarVisible = true;
let isDarkMode: boolean | null = null;
let isKeptOn = false;

const updateStatusBar = () =>
  void HostWindow.setStatusBar({ icons: isDarkMode ? 'light' : 'dark', isVisible: isStatusBarVisible });

/** The phone's screen as a whole. The phone is told only of what changes, and is not waited for. */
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
