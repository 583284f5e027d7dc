import type { SliderTheme, TrackShapeProps } from './slider-theme';

/** The look of a clip's seek bar: a line from edge to edge, coloured up to the far side of a round thumb. */
export function videoSliderShapes(radius: number): Pick<SliderTheme, 'trackRect' | 'buildTrack' | 'buildThumb'> {
  return {
    trackRect: (width, height, { trackHeight }) => ({
      left: 0,
      top: (height - trackHeight) / 2,
      width,
      height: trackHeight,
    }),
    buildTrack: ({ theme, rect, thumbX }) => (
      <SplitTrack theme={theme} rect={rect} split={Math.min(thumbX + radius, rect.left + rect.width)} />
    ),
    buildThumb: ({ theme, thumbX }) => (
      <div
        style={{
          position: 'absolute',
          // Keeps the thumb from sticking out of the bar at its start.
          left: Math.max(thumbX, radius) - thumbX - radius,
          top: -radius,
          width: 2 * radius,
          height: 2 * radius,
          borderRadius: radius,
          background: theme.thumbColor,
        }}
      />
    ),
  };
}

/** Draws the track as two lines that meet but don't overlap, since their colours may be translucent. */
function SplitTrack({ theme, rect, split }: Pick<TrackShapeProps, 'theme' | 'rect'> & { split: number }) {
  const part = (left: number, right: number, background: string) => (
    <div style={{ position: 'absolute', left, top: rect.top, width: right - left, height: rect.height, background }} />
  );
  return (
    <>
      {part(rect.left, split, theme.activeTrackColor)}
      {part(split, rect.left + rect.width, theme.inactiveTrackColor)}
    </>
  );
}
