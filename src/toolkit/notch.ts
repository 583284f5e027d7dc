import { type EdgeInsets, windowMetrics } from './window';

/** The pixels that a notch or a bar takes on a side of the window, or the default where there is none. */
const paddingOf = (side: keyof EdgeInsets, defaultValue: number) => windowMetrics.value.padding[side] || defaultValue;

export const getNotchTopPadding = (defaultValue = 20) => paddingOf('top', defaultValue);
export const getNotchBottomPadding = (defaultValue = 20) => paddingOf('bottom', defaultValue);
export const getNotchLeftPadding = (defaultValue = 20) => paddingOf('left', defaultValue);
