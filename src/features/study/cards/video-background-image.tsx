import { AdvancedImage } from '~/kit/advanced-image';
import { useValue } from '~/toolkit/notifier';
import { isLandscape, windowMetrics } from '~/toolkit/window';

/** A clip's poster as large as the screen shows it. */
export function posterAddress(posterImage: string | null): string {
  const { width, height } = windowMetrics.value;
  const [w, h] = isLandscape() ? [(height * 16) / 9, height] : [width, (width * 9) / 16];
  return `${posterImage ?? ''}~${Math.trunc(w)}x${Math.trunc(h)}.webp`;
}

/** The poster of a clip over the whole of its surroundings. */
export function VideoBackgroundImage({ posterImage }: { posterImage: string | null }) {
  useValue(windowMetrics);
  return (
    <AdvancedImage
      url={posterAddress(posterImage)}
      width="100%"
      height="100%"
      fit={isLandscape() ? 'contain' : 'cover'}
      colorDecoration="#1e2231"
    />
  );
}
