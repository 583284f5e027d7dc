import { AdvancedImage } from '~/kit/advanced-image';
import styles from './layers.module.css';

export interface VideoImageCoverProps {
  address: string;
  /** Shown until the poster is loaded. */
  backgroundColor?: string;
}

/** The poster that covers a clip until it plays. */
export function VideoImageCover({ address, backgroundColor = '#e4e8ed' }: VideoImageCoverProps) {
  return (
    <AdvancedImage
      className={styles.cover}
      url={address}
      width="100%"
      height="100%"
      fit="cover"
      colorDecoration={backgroundColor}
      error={<span className={styles.error}>ERROR</span>}
    />
  );
}
