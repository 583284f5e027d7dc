import { pictureOfSize } from '~/data/image-storage';
import { isLandscape, windowMetrics } from '~/toolkit/window';

/** The address of a clip's poster, at least in the size in which the screen shows the clip. */
export function posterAddress(posterImage: string | null): string {
  const { width, height } = windowMetrics.value;
  const [w, h] = isLandscape() ? [(height * 16) / 9, height] : [width, (width * 9) / 16];
  return pictureOfSize(posterImage ?? '', w, h);
}
