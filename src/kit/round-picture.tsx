import { formatAvatarUrl } from '~/data/image-storage';
import { AdvancedImage } from './advanced-image';
import { Picture } from './picture';
import styles from './round-picture.module.css';

/** A round avatar. The default one shows if there is no address, and until the picture has come. */
export function RoundPicture({ url, size }: { url?: string | null | undefined; size: number | string }) {
  const sizeProps = { width: size, height: size, fit: 'cover' } as const;
  const placeHolder = <Picture name="user_default_avatar" className={styles.round} {...sizeProps} />;
  if (!url) return placeHolder;
  return <AdvancedImage url={formatAvatarUrl(url)} className={styles.round} placeHolder={placeHolder} {...sizeProps} />;
}
