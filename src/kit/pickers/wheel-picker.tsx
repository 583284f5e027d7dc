import type { CSSProperties, ReactNode } from 'react';
import { Haptics } from '~/host/haptics';
import type { FixedExtentScrollController } from '~/toolkit/scrolling/fixed-extent-controller';
import { ListWheelScrollView } from '~/toolkit/scrolling/list-wheel';
import styles from './wheel-picker.module.css';

export interface CupertinoPickerKivoProps {
  children: ReactNode[];
  itemExtent: number;
  backgroundColor?: string;
  /** The wheel's diameter, as a multiple of the picker's height. */
  diameterRatio?: number;
  /** After the last item comes the first again. */
  looping?: boolean;
  useMagnifier?: boolean;
  magnification?: number;
  /** The height of the band in the middle, in items; by default `magnification`. */
  magnificationLineHeight?: number;
  offAxisFraction?: number;
  scrollController?: FixedExtentScrollController | undefined;
  /** Called for each item that comes to the middle, also while the wheel still turns. */
  onSelectedItemChanged?: (index: number) => void;
  /** What a screen reader calls the wheel, such as "小时". It reads out the item in the middle by itself. */
  'aria-label': string;
}

const seeThroughColorPattern = /^#(.{4}|.{8})$|^rgba|\/|transparent/;

/** A wheel of items of the same height. The item that comes to rest between the two lines is chosen. */
export function CupertinoPickerKivo({
  children,
  backgroundColor = '#D2D4DB',
  diameterRatio = 1.35,
  useMagnifier = false,
  magnification = 1,
  magnificationLineHeight = 1,
  scrollController,
  onSelectedItemChanged,
  ...wheel
}: CupertinoPickerKivoProps) {
  const lineHeight = magnificationLineHeight === 1 ? magnification : magnificationLineHeight;
  const look = { '--band': `${wheel.itemExtent * lineHeight}px`, '--background': backgroundColor } as CSSProperties;
  const isOpaque = !seeThroughColorPattern.test(backgroundColor);
  return (
    <div className={isOpaque ? styles.picker : styles.seeThrough} style={look}>
      <ListWheelScrollView
        {...wheel}
        className={styles.wheel}
        controller={scrollController}
        diameterRatio={diameterRatio}
        perspective={0.004}
        magnification={useMagnifier ? magnification : 1}
        onSelectedItemChanged={(index) => {
          Haptics.selectionClick();
          onSelectedItemChanged?.(index);
        }}
      >
        {children}
      </ListWheelScrollView>
      {isOpaque && <div className={styles.fade} />}
      <div className={styles.bands}>
        <div className={styles.veil} />
        <div className={styles.band} />
        <div className={styles.veil} />
      </div>
    </div>
  );
}
