/**
 * Makes the pictures, clips and sounds of the word book:
 *
 *     npx tsx desk/media/make.ts              all words
 *     npx tsx desk/media/make.ts calm float   these words only
 *
 * It needs ffmpeg, flite and Chromium. A word's scene stands in art/scenes/, in the file of its first letter.
 */
import { execFile } from 'node:child_process';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { type Browser, chromium, type Page } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';
import { height, type Scene, width } from './art/paint';
import { film, photograph } from './film';
import { music } from './speech/music';
import { accents, recordWord, writeSound } from './speech/record';
import { rate, speak } from './speech/speech';
import { type ClipTimes, type Entry, mediaFolder, readMarks } from './word-book';

const run = promisify(execFile);
const framesPerSecond = 24;
const timesFile = fileURLToPath(new URL('clip-times.json', import.meta.url));
const entriesFile = fileURLToPath(new URL('word-book.json', import.meta.url));

async function sceneOf(word: string): Promise<Scene> {
  const { scenes } = (await import(`./art/scenes/${word[0]}.ts`)) as { scenes: Record<string, Scene> };
  const scene = scenes[word];
  if (!scene) throw new Error(`"${word}" has no scene.`);
  return scene;
}

async function makeSounds({ word, clip, sentences }: Entry) {
  const sentence = [...(clip?.lines ?? []), ...sentences].find(([english]) => english?.includes('['))?.[0] ?? '';
  await recordWord(word);
  for (const [accent, speaker] of accents) {
    const spoken = await speak(readMarks(sentence).text, speaker, 1.05);
    await writeSound(join(mediaFolder, `${word}.sentence.${accent}.webm`), spoken);
  }
}

/** Lays the lines one after the other over the music. */
async function recordClip(lines: string[], seed: number) {
  const pause = 0.42;
  const spoken: { begin: number; samples: Float32Array }[] = [];
  let now = 0.5;
  for (const line of lines) {
    const { text, marks } = readMarks(line);
    const samples = await speak(text, marks.length > 0 ? 'man' : 'woman', 1.05);
    spoken.push({ begin: now, samples });
    now += samples.length / rate + pause;
  }
  const seconds = Math.ceil((now + 0.8) * framesPerSecond) / framesPerSecond;
  const sound = music(seconds, seed);
  for (const { begin, samples } of spoken) {
    const start = Math.round(begin * rate);
    for (const [index, sample] of samples.entries()) sound[start + index] = (sound[start + index] ?? 0) + sample;
  }
  return {
    sound,
    seconds,
    begins: spoken.map(({ begin }) => begin),
    // A subtitle stays for a moment after its line was spoken.
    ends: spoken.map(({ begin, samples }) => begin + samples.length / rate + pause / 2),
  };
}

const asVideo = ['-c:v', 'libvpx-vp9', '-crf', '43', '-b:v', '0', '-cpu-used', '1', '-row-mt', '1', '-g', '96'];
const asAudio = ['-af', 'aecho=0.95:0.7:31:0.07', '-c:a', 'libopus', '-b:a', '24k'];

async function makeClip(page: Page, { word }: Entry, lines: string[], seed: number): Promise<ClipTimes[string]> {
  const scene = await sceneOf(word);
  const { sound, seconds, begins, ends } = await recordClip(lines, seed);
  await film(page, join(mediaFolder, `${word}.webm`), {
    picture: { width, height, draw: (now) => scene(now, begins) },
    seconds,
    framesPerSecond,
    sound,
    codecs: [...asVideo, ...asAudio],
  });

  const milliseconds = (time = 0) => Math.round(time * 1000);
  return {
    length: milliseconds(seconds),
    lines: begins.map((begin, index) => [milliseconds(begin), milliseconds(ends[index])]),
  };
}

async function makePicture(page: Page, { word, clip }: Entry, time: ClipTimes[string] | undefined) {
  const begins = (time?.lines ?? []).map(([begin = 0]) => begin / 1000);
  const focus = clip?.lines.findIndex(([english]) => english?.includes('[')) ?? 0;
  const scene = await sceneOf(word);
  const draw = (now: number) => scene(now, begins);
  const picture = await photograph(page, { width, height, draw }, (begins[focus] ?? 0) + 1.5);
  const shot = join(tmpdir(), `${word}.png`);
  await writeFile(shot, picture);
  const quality = ['-c:v', 'libwebp', '-quality', '80', '-compression_level', '6'];
  await run('ffmpeg', ['-y', '-v', 'error', '-i', shot, ...quality, join(mediaFolder, `${word}.webp`)]);
  await rm(shot);
}

async function work(browser: Browser, queue: { entry: Entry; seed: number }[], times: ClipTimes) {
  const page = await browser.newPage({ viewport: { width, height } });
  await page.setContent('<body style="margin:0">');
  for (let next = queue.shift(); next; next = queue.shift()) {
    const { entry, seed } = next;
    const lines = entry.clip?.lines.map(([english = '']) => english);
    if (lines) times[entry.word] = await makeClip(page, entry, lines, seed);
    await makePicture(page, entry, times[entry.word]);
    await makeSounds(entry);
    console.log(entry.word);
  }
}

const read = async <T>(file: string) => JSON.parse(await readFile(file, 'utf8')) as T;
const entries = await read<Entry[]>(entriesFile);
const wanted = process.argv.slice(2);
const unknown = wanted.filter((word) => !entries.some((entry) => entry.word === word));
if (unknown.length > 0) throw new Error(`Not in the word book: ${unknown.join(', ')}.`);

const queue = entries
  .map((entry, seed) => ({ entry, seed }))
  .filter(({ entry }) => wanted.length === 0 || wanted.includes(entry.word));
const times = await read<ClipTimes>(timesFile);
await mkdir(mediaFolder, { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium() });
await Promise.all(Array.from({ length: 6 }, () => work(browser, queue, times)));
await browser.close();

const sorted = Object.fromEntries(Object.entries(times).sort(([a], [b]) => (a < b ? -1 : 1)));
await writeFile(timesFile, `${JSON.stringify(sorted, undefined, 2)}\n`);
await run('npx', ['biome', 'format', '--write', timesFile]);
