/**
 * Makes the opponents of the challenge game, `npx tsx desk/media/make-bosses.ts`: the pictures that lie in the client,
 * and the clips that lie at the service. With the word `pictures` it leaves the clips as they are. It needs ffmpeg,
 * flite and Chromium.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Browser, chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';
import { type BossName, cast } from './art/bosses';
import { bossFolder } from './boss-clips';
import {
  backdrop,
  bossClip,
  type ClipKind,
  parts,
  portrait,
  type Spoken,
  strangerInMachine,
  strangerPortrait,
} from './clips/bosses';
import { film, type MovingPicture, svgOf } from './film';
import { rate, speak } from './speech/speech';

const framesPerSecond = 25;
const kinds: ClipKind[] = ['hall', 'long', 'short', 'result'];
const lengthsFile = join(bossFolder, 'lengths.json');
const asset = (name: string) => fileURLToPath(new URL(`../../assets/images/${name}.svg`, import.meta.url));
const codecs = [
  ...['-c:v', 'libvpx-vp9', '-crf', '40', '-b:v', '0', '-cpu-used', '2', '-row-mt', '1', '-g', '75'],
  ...['-c:a', 'libopus', '-b:a', '32k'],
];

/** Makes a voice higher by playing it faster, `pitch` times. So a high voice has to be recorded more slowly. */
function raise(samples: Float32Array, pitch: number): Float32Array {
  return Float32Array.from({ length: Math.floor(samples.length / pitch) }, (_, index) => {
    const at = index * pitch;
    const before = samples[Math.floor(at)] ?? 0;
    return before + ((samples[Math.ceil(at)] ?? 0) - before) * (at % 1);
  });
}

async function record(name: BossName, kind: ClipKind) {
  const { voice, lines } = parts[name];
  const voices: { spoken: Spoken; samples: Float32Array }[] = [];
  let now = kind === 'long' ? 0.75 : 0.4;
  for (const text of lines[kind]) {
    const samples = raise(await speak(text, voice.speaker, voice.slowness), voice.pitch);
    const end = now + samples.length / rate;
    voices.push({ spoken: { begin: now, end }, samples });
    now = end + 0.3;
  }
  const seconds = Math.ceil((now + (kind === 'hall' ? 0.8 : 0.45)) * framesPerSecond) / framesPerSecond;
  const sound = new Float32Array(Math.round(seconds * rate));
  for (const { spoken, samples } of voices) sound.set(samples, Math.round(spoken.begin * rate));
  return { sound, seconds, spoken: voices.map(({ spoken }) => spoken) };
}

async function makeClip(browser: Browser, name: BossName, kind: ClipKind): Promise<number> {
  const { sound, seconds, spoken } = await record(name, kind);
  const picture = bossClip(name, kind, spoken, seconds);
  const { width, height } = picture;
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: kind === 'hall' ? 2 : 1.2 });
  await page.setContent('');
  await film(page, join(bossFolder, `${name}.${kind}.webm`), { picture, seconds, framesPerSecond, sound, codecs });
  await page.close();
  return seconds;
}

const write = (name: string, picture: MovingPicture, now = 0) => writeFile(asset(name), `${svgOf(picture, now)}\n`);

async function makePictures(lengths: Record<string, number>) {
  for (const [index, name] of cast.entries()) {
    const clip = (kind: ClipKind) => bossClip(name, kind, [], lengths[`${name}.${kind}`] ?? 3);
    await write(`challenge_boss_${index + 1}`, portrait(name));
    await write(`challenge_entry_${name}_start`, clip('short'));
    await write(`challenge_entry_${name}_end`, clip('short'), lengths[`${name}.short`]);
    await write(`challenge_entry_${name}_first_end`, clip('long'), lengths[`${name}.long`]);
  }
  await write('challenge_boss_default', strangerPortrait);
  await write('challenge_entry_role_default', strangerInMachine);
  await write('challenge_entry_role_bg', backdrop(262, 296));
  await write('challenge_entry_video_full_screen_bg', backdrop(450, 800));
}

await mkdir(bossFolder, { recursive: true });
if (!process.argv.includes('pictures')) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const queue = cast.flatMap((name) => kinds.map((kind) => ({ name, kind })));
  const lengths: Record<string, number> = {};
  const work = async () => {
    for (let next = queue.shift(); next; next = queue.shift()) {
      lengths[`${next.name}.${next.kind}`] = await makeClip(browser, next.name, next.kind);
    }
  };
  await Promise.all([work(), work(), work()]);
  await browser.close();
  const sorted = Object.entries(lengths).sort(([a], [b]) => (a < b ? -1 : 1));
  await writeFile(lengthsFile, `${JSON.stringify(Object.fromEntries(sorted), undefined, 2)}\n`);
}
await makePictures(JSON.parse(await readFile(lengthsFile, 'utf8').catch(() => '{}')));
