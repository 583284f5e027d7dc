import { type EdgeInsets, windowMetrics } from './window';

/** What a notch or a bar takes of the window; on a side without any, the default. */
const paddingOf = (side: keyof EdgeInsets, defaultValue: number) => windowMetrics.value.padding[side] || defaultValue;

export const getNotchTopPadding = (defaultValue = 20) => paddingOf('top', defaultValue);
export const getNotchBottomPadding = (defaultValue = 20) => paddingOf('bottom', defaultValue);
export const getNotchLeftPadding = (defaultValue = 20) => paddingOf('left', defaultValue);
