import { formatAvatarUrl } from '~/data/image-storage';
import { User } from '~/data/user';
import { AdvancedImage } from './advanced-image';
import { Picture } from './picture';

/** The picture of the learner who is signed in. */
export function AvatarImageWidget({ width, height }: { width: number; height: number }) {
  const { avatarUrl } = User.instance;
  const placeHolder = <Picture name="user_default_avatar" width={width} height={height} fit="cover" />;
  if (!avatarUrl) return placeHolder;
  return (
    <AdvancedImage
      url={formatAvatarUrl(avatarUrl)}
      width={width}
      height={height}
      fit="cover"
      placeHolder={placeHolder}
    />
  );
}
