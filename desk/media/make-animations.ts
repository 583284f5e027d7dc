/** Makes the client's animations from their drawings in animations/, `npx tsx desk/media/make-animations.ts`. */
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import badge from './animations/badge';
import { blinkEye, blinkHeart, blinkStar } from './animations/blink';
import { confettiLandscape, confettiPortrait, confettiPortraitBig } from './animations/confetti';
import { awardCupFile, reviewCupFile } from './animations/cups';
import { coinsFile, pushFile, readyGoFile } from './animations/game';
import great from './animations/great';
import light from './animations/light';
import { lottieOf } from './animations/lottie';
import videoDetailGuide from './animations/video-detail-guide';

const files = {
  great,
  confetti: confettiLandscape,
  confetti_portrait: confettiPortrait,
  confetti_shu_big: confettiPortraitBig,
  light,
  badge,
  awardcup: awardCupFile,
  'fuxi-cup': reviewCupFile,
  blink_eye: blinkEye,
  blink_heart: blinkHeart,
  blink_star: blinkStar,
  video_detail_guide: videoDetailGuide,
  ready_go: readyGoFile,
  chongjibo: pushFile,
  coins_pile: coinsFile,
};

for (const [name, file] of Object.entries(files)) {
  const target = fileURLToPath(new URL(`../../assets/animations/${name}.json`, import.meta.url));
  await writeFile(target, JSON.stringify(lottieOf(name, file)));
}
