import { ValueNotifier } from './notifier';
import { targetPlatform } from './platform';

export interface EdgeInsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface WindowMetrics {
  width: number;
  height: number;
  /** Physical pixels per logical pixel. */
  devicePixelRatio: number;
  /** The parts of the window under notches and bars. */
  padding: EdgeInsets;
  /** What the keyboard covers. */
  viewInsets: EdgeInsets;
}

export type AppLifecycleState = 'resumed' | 'inactive' | 'paused' | 'detached';

const noInsets: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

const sides = ['top', 'right', 'bottom', 'left'] as const;

const textOfMetrics = ({ width, height, devicePixelRatio, padding, viewInsets }: WindowMetrics) =>
  [width, height, devicePixelRatio, ...sides.flatMap((side) => [padding[side], viewInsets[side]])].join();

/**
 * The size and the insets of the window that the client fills. Listeners aren't told if the phone reports the same
 * again.
 */
export const windowMetrics = new ValueNotifier<WindowMetrics>(
  {
    width: globalThis.innerWidth ?? 390,
    height: globalThis.innerHeight ?? 844,
    devicePixelRatio: globalThis.devicePixelRatio ?? 1,
    padding: noInsets,
    viewInsets: noInsets,
  },
  (a, b) => textOfMetrics(a) === textOfMetrics(b),
);

/** The state of the app, as the host tells it: 'resumed' while a person can use the client. */
export const lifecycle = new ValueNotifier<AppLifecycleState>('resumed');

/**
 * Whether the client counts as having left the screen. On an iPhone, it does as soon as it is inactive, as when a call
 * comes in.
 */
export function isClientAway(): boolean {
  return lifecycle.value === 'inactive' ? targetPlatform() === 'ios' : lifecycle.value !== 'resumed';
}

/**
 * Rounds a length to whole pixels of the screen, for something that moves. On a monitor whose `devicePixelRatio` is 1,
 * text that was drawn between two pixels on the way stays blurred when it has come to rest.
 */
export function wholePixels(length: number): number {
  return Math.round(length * devicePixelRatio) / devicePixelRatio;
}

export function isLandscape(): boolean {
  return windowMetrics.value.width > windowMetrics.value.height;
}

/** Takes what the host says of the window; style sheets read the insets as --safe-top, --keyboard and so on. */
export function updateWindow(change: Partial<WindowMetrics>): void {
  const metrics = { ...windowMetrics.value, ...change };
  const style = document.documentElement.style;
  for (const side of sides) {
    style.setProperty(`--safe-${side}`, `${metrics.padding[side]}px`);
  }
  style.setProperty('--keyboard', `${metrics.viewInsets.bottom}px`);
  style.setProperty('--hairline', `${1 / metrics.devicePixelRatio}px`);
  windowMetrics.value = metrics;
}
