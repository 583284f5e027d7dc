import { pictureOfSize } from '~/data/image-storage';
import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { windowMetrics } from '~/toolkit/window';

/** A picture from the service that fills the screen. */
export function WholeScreenPicture({ url }: { url: string }) {
  const { width, height } = windowMetrics.value;
  const background = <Picture name="challenge_entry_video_full_screen_bg" width="100%" height="100%" fit="cover" />;
  if (!url) return background;
  return (
    <AdvancedImage
      url={pictureOfSize(url, width, height)}
      width="100%"
      height="100%"
      fit="cover"
      placeHolder={background}
    />
  );
}
