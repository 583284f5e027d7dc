import type { ReactNode } from 'react';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';

export enum HomeTab {
  learn = 0,
  discovery = 1,
  scholarship = 2,
  mine = 3,
}

export interface HomeTabSwitchModel {
  targetTabIndex?: HomeTab | undefined;
  /** Loads the learn tab anew, if that is the target. */
  shouldRefreshTargetTab?: boolean;
}

/** Switches the tab of the home page from anywhere. Listeners hear of each write, also if the value is the same. */
class HomeTabSwitchNotifier extends ChangeNotifier {
  private _value: HomeTabSwitchModel | null = null;

  get value(): HomeTabSwitchModel | null {
    return this._value;
  }

  set value(value: HomeTabSwitchModel | null) {
    this._value = value;
    this.notifyListeners();
  }
}

export const homeTabSwitchNotifier = new HomeTabSwitchNotifier();

/** The tab that the home page shows; -1 before its first one. */
export class HomeTabNotifier extends ValueNotifier<number> {
  constructor() {
    super(-1);
  }
}

interface HomeTabScopeProps {
  tab: HomeTab;
  homeTabNotifier: HomeTabNotifier;
  children: ReactNode;
}

/** Lies around each tab of the home page, and tells the widgets in it whether their tab is chosen. */
export class HomeTabScope extends PageOrTab<HomeTabScopeProps> {
  get isChosen(): boolean {
    return this.props.homeTabNotifier.value === this.props.tab;
  }

  protected override get hasLearnerLeft(): boolean {
    return !this.isChosen;
  }

  override build() {
    return (
      <>
        {this.props.children}
        {this.follow(this.busySign)}
      </>
    );
  }
}

/** When the lists of the discovery tab were last asked to load anew, in milliseconds since the epoch. */
export class PageRefreshNotifier extends ValueNotifier<number> {
  constructor() {
    super(-1);
  }
}

/** The height of the home page's bar, without the safe area below it and the button that stands out of its middle. */
export const homeTabBandHeight = 48;
const buttonRise = 16;

/** How many pixels of a tab's foot the home page's bar covers, with the button that stands out of it. */
export function estimatedHomeTabBarHeight(): number {
  return homeTabBandHeight + buttonRise + windowMetrics.value.padding.bottom;
}
