import type { CSSProperties, ReactNode } from 'react';

export interface TrackRect {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface TrackShapeProps {
  theme: SliderTheme;
  rect: TrackRect;
  /** Pixels from the left edge of the slider to the place of the value on the track. */
  thumbX: number;
  isEnabled: boolean;
}

export interface ThumbShapeProps {
  theme: SliderTheme;
  /** From 0 to 1. */
  value: number;
  /** Pixels from the left edge of the slider to the place of the value on the track. */
  thumbX: number;
  isEnabled: boolean;
}

export interface SliderTheme {
  trackHeight: number;
  activeTrackColor: string;
  inactiveTrackColor: string;
  thumbColor: string;
  overlayColor: string;
  /** The radius of the circle that shows around the thumb while a finger moves it; 0 for none. */
  overlayRadius: number;
  /** Where the track lies in the slider's box. A touch sets the value by its place along the track. */
  trackRect(width: number, height: number, theme: SliderTheme): TrackRect;
  buildTrack(props: TrackShapeProps): ReactNode;
  /** Draws the thumb into a box without size, which lies at `thumbX` on the track. */
  buildThumb(props: ThumbShapeProps): ReactNode;
}

export function RoundTrack({ theme, rect, thumbX }: TrackShapeProps) {
  const barStyle = (left: number, width: number, background: string): CSSProperties => ({
    position: 'absolute',
    left,
    top: rect.top,
    width,
    height: rect.height,
    borderRadius: rect.height / 2,
    background,
  });
  return (
    <>
      <div style={barStyle(rect.left, rect.width, theme.inactiveTrackColor)} />
      <div style={barStyle(rect.left, thumbX - rect.left, theme.activeTrackColor)} />
    </>
  );
}

export function roundThumb(radius: number) {
  return ({ theme, isEnabled }: ThumbShapeProps) => (
    <div
      style={{
        position: 'absolute',
        left: -radius,
        top: -radius,
        width: 2 * radius,
        height: 2 * radius,
        borderRadius: radius,
        background: theme.thumbColor,
        opacity: isEnabled ? 1 : 0.38,
      }}
    />
  );
}

const white = '255 255 255';

export const defaultSliderTheme: SliderTheme = {
  trackHeight: 2,
  activeTrackColor: `rgb(${white})`,
  inactiveTrackColor: `rgb(${white} / 24%)`,
  thumbColor: `rgb(${white})`,
  overlayColor: `rgb(${white} / 12%)`,
  overlayRadius: 24,
  trackRect: (width, height, { trackHeight, overlayRadius }) => {
    const inset = Math.min(Math.max(overlayRadius, 10), width / 2);
    return { left: inset, top: (height - trackHeight) / 2, width: width - 2 * inset, height: trackHeight };
  },
  buildTrack: RoundTrack,
  buildThumb: roundThumb(10),
};
