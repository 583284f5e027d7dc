/** Makes the client's animations from their drawings in animations/, `npx tsx desk/media/make-animations.ts`. */
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import badge from './animations/badge';
import { confettiLandscape, confettiPortrait, confettiPortraitBig } from './animations/confetti';
import { awardCupFile, reviewCupFile } from './animations/cups';
import { coinsFile, cursorFile, pushFile, readyGoFile } from './animations/game';
import great from './animations/great';
import light from './animations/light';
import { lottieOf } from './animations/lottie';

const files = {
  great,
  confetti: confettiLandscape,
  confetti_portrait: confettiPortrait,
  confetti_shu_big: confettiPortraitBig,
  light,
  badge,
  awardcup: awardCupFile,
  'fuxi-cup': reviewCupFile,
  ready_go: readyGoFile,
  chongjibo: pushFile,
  coins_pile: coinsFile,
  cursor: cursorFile,
};

for (const [name, file] of Object.entries(files)) {
  const target = fileURLToPath(new URL(`../../assets/animations/${name}.json`, import.meta.url));
  await writeFile(target, JSON.stringify(lottieOf(name, file)));
}
