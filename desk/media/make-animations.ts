/** Makes the client's animations that are drawn in animations/: `npx tsx desk/media/make-animations.ts`. */
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import badge from './animations/badge';
import { blinkEye, blinkHeart, blinkStar } from './animations/blink';
import { confettiFiles, piecesOf } from './animations/confetti';
import { awardCupFile, reviewCupFile } from './animations/cups';
import { coinsFile, pushFile, readyGoFile } from './animations/game';
import great from './animations/great';
import light from './animations/light';
import { lottieOf } from './animations/lottie';
import videoDetailGuide from './animations/video-detail-guide';

const files = {
  great,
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

const write = (path: string, content: object) =>
  writeFile(fileURLToPath(new URL(`../../assets/${path}.json`, import.meta.url)), JSON.stringify(content));

for (const [name, file] of Object.entries(files)) await write(`animations/${name}`, lottieOf(name, file));
for (const [name, file] of Object.entries(confettiFiles)) await write(`confetti/${name}`, piecesOf(file));
