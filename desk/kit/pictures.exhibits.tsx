import { User } from '~/data/user';
import { RoundPicture } from '~/kit/round-picture';
import { VectorAnimation } from '~/kit/vector-animation';
import type { Gallery } from './exhibit';

const mascot = { file: 'eye_blink_small', animation: 'eyeblink-small', width: 68, height: 65.8 };

export default {
  title: 'Pictures',
  exhibits: [
    { name: 'Animation', show: () => <VectorAnimation {...mascot} loop /> },
    { name: 'Animation, paused', show: () => <VectorAnimation {...mascot} isPaused /> },
    { name: 'Avatar of the learner', show: () => <RoundPicture url={User.instance.avatarUrl} size={70} /> },
  ],
} satisfies Gallery;
