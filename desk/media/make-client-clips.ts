/**
 * Makes the clips that lie in the client itself, and the pictures that cover them until they play,
 * `npx tsx desk/media/make-client-clips.ts`. It needs ffmpeg, flite and Chromium.
 */
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { type Browser, chromium, type Page } from 'playwright-core';
import sharp from 'sharp';
import { findChromium } from '../../scripts/chromium.mjs';
import * as guides from './clips/guides';
import * as studyFinish from './clips/study-finish';
import * as welcome from './clips/welcome';
import { film, type MovingPicture, photograph, svgOf } from './film';
import { music } from './speech/music';
import { rate, speak } from './speech/speech';

const framesPerSecond = 30;
const scale = 2;
const asset = (path: string) => fileURLToPath(new URL(`../../assets/${path}`, import.meta.url));

// H.264, which every phone plays, in the same colours as the covers.
const asVideo = [
  ...['-c:v', 'libx264', '-preset', 'veryslow', '-tune', 'animation', '-crf', '25', '-movflags', '+faststart'],
  ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv'],
  ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709', '-color_range', 'tv'],
];
const asAudio = ['-af', 'aecho=0.95:0.7:31:0.07', '-c:a', 'aac', '-b:a', '64k'];

async function pageFor(browser: Browser, { width, height }: MovingPicture): Promise<Page> {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.setContent('');
  return page;
}

interface Talk {
  seconds: number;
  lines: readonly [text: string, begin: number, end: number][];
}

/** Music, and the lines over it, each a little faster where its time is short. */
async function soundOf({ seconds, lines }: Talk, tune: number): Promise<Float32Array> {
  const sound = music(seconds, tune);
  for (const [text, begin, end] of lines) {
    const room = (end - begin) * rate;
    let spoken = await speak(text, 'woman');
    if (spoken.length > room) spoken = await speak(text, 'woman', (0.97 * room) / spoken.length);
    if (spoken.length > room) throw new Error(`"${text}" takes too long to say.`);
    const start = Math.round((begin + 0.05) * rate);
    for (const [index, sample] of spoken.entries()) sound[start + index] = (sound[start + index] ?? 0) + sample;
  }
  return sound;
}

async function makeStudyFinish(
  browser: Browser,
  sound: Float32Array,
  picture: MovingPicture,
  clip: string,
  cover: string,
) {
  const page = await pageFor(browser, picture);
  const { seconds } = studyFinish;
  await writeFile(asset(`images/${cover}.svg`), `${svgOf(picture, 0)}\n`);
  await film(page, asset(`video/${clip}.mp4`), {
    picture,
    seconds,
    framesPerSecond,
    sound,
    codecs: [...asVideo, ...asAudio],
  });
}

/** Makes the clip of the welcome, and a cover for each scene with which it may start. */
async function makeWelcome(browser: Browser) {
  const { picture, seconds, plan, reminder } = welcome;
  for (const [index, start] of [0, plan, reminder].entries()) {
    await writeFile(asset(`images/welcome_cover_${index}.svg`), `${svgOf(picture, start)}\n`);
  }
  const page = await pageFor(browser, picture);
  // Stores a whole picture at each stop, so that a player that jumps there needn't decode the pictures before it.
  const wholePictures = welcome.stops
    .map((stop) => Math.floor(stop * framesPerSecond + 0.001) / framesPerSecond)
    .join();
  const codecs = [...asVideo, '-force_key_frames', wholePictures, ...asAudio];
  const sound = await soundOf(welcome, 9);
  await film(page, asset('video/welcome.mp4'), { picture, seconds, framesPerSecond, sound, codecs });
}

/** Makes a guide's clip and cover. The cover has text, so it is stored in pixels, which need no font. */
async function makeGuide(browser: Browser, picture: MovingPicture, seconds: number, name: string) {
  const page = await pageFor(browser, picture);
  await sharp(await photograph(page, picture, 0))
    .webp({ quality: 82, effort: 6 })
    .toFile(asset(`images/${name}.webp`));
  await film(page, asset(`video/${name}.mp4`), { picture, seconds, framesPerSecond, codecs: asVideo });
}

const browser = await chromium.launch({ executablePath: findChromium() });
const sound = await soundOf(studyFinish, 4);
await Promise.all([
  makeWelcome(browser),
  makeStudyFinish(browser, sound, studyFinish.portrait, 'study_finish_portrait', 'welcome_cover_3_portrait'),
  makeStudyFinish(browser, sound, studyFinish.landscape, 'study_finish', 'welcome_cover_3'),
  makeGuide(browser, guides.gridPortrait, guides.gridSeconds, 'grid_portrait'),
  makeGuide(browser, guides.gridLandscape, guides.gridSeconds, 'grid_landscape'),
  makeGuide(browser, guides.matchPortrait, guides.matchSeconds, 'match_portrait'),
  makeGuide(browser, guides.matchLandscape, guides.matchSeconds, 'match_landscape'),
]);
await browser.close();
