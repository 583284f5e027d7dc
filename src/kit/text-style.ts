import type { CSSProperties } from 'react';

/** The client's fonts: Chinese text in three weights, condensed digits, and broad Latin letters. */
export enum Font {
  PingFangSCRegular = 'PingFangSCRegular',
  PingFangSCMedium = 'PingFangSCMedium',
  PingFangSCSemibold = 'PingFangSCSemibold',
  DINAlternateBold = 'DINAlternateBold',
  MontserratBold = 'MontserratBold',
}

const fontStyles: Record<Font, { fontFamily: string; fontWeight: number }> = {
  [Font.PingFangSCRegular]: { fontFamily: 'var(--font-text)', fontWeight: 400 },
  [Font.PingFangSCMedium]: { fontFamily: 'var(--font-text)', fontWeight: 500 },
  [Font.PingFangSCSemibold]: { fontFamily: 'var(--font-text)', fontWeight: 600 },
  [Font.DINAlternateBold]: { fontFamily: 'var(--font-digits)', fontWeight: 400 },
  [Font.MontserratBold]: { fontFamily: 'var(--font-latin)', fontWeight: 400 },
};

type TextStyle = Omit<CSSProperties, 'fontFamily' | 'fontWeight'> & { font?: Font };

/** A text's look, in one of the client's fonts. */
export function ZRTextStyle({ font = Font.PingFangSCMedium, ...style }: TextStyle = {}): CSSProperties {
  return { ...fontStyles[font], ...style };
}
