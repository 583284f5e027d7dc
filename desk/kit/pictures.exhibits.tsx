import { AvatarImageWidget } from '~/kit/avatar-image-widget';
import { VectorAnimation } from '~/kit/vector-animation';
import type { Gallery } from './exhibit';

const mascot = { file: 'eye_blink_small', animation: 'eyeblink-small', width: 68, height: 65.8 };

export default {
  title: 'Pictures',
  exhibits: [
    { name: 'Animation', show: () => <VectorAnimation {...mascot} loop /> },
    { name: 'Animation, paused', show: () => <VectorAnimation {...mascot} isPaused /> },
    { name: 'Avatar of the learner', show: () => <AvatarImageWidget width={70} height={70} /> },
  ],
} satisfies Gallery;
