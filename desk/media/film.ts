import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import type { Page } from 'playwright-core';
import type { Drawing } from './art/paint';
import { rate } from './speech/speech';

/** A picture that moves; `draw` gives what it shows at a moment, in seconds. */
export interface MovingPicture {
  width: number;
  height: number;
  draw(now: number): Drawing[];
}

export const svgOf = ({ width, height, draw }: MovingPicture, now: number): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${draw(now).join('')}</svg>`;

/** The page has to be as large as the picture. */
export async function photograph(page: Page, picture: MovingPicture, now: number): Promise<Buffer> {
  await page.evaluate(
    (svg) => {
      document.body.innerHTML = svg;
      document.body.style.cssText = 'display: grid; margin: 0';
    },
    svgOf(picture, now),
  );
  return page.screenshot();
}

export async function encodingEnd(encoder: ReturnType<typeof spawn>, file: string): Promise<void> {
  const [code] = await once(encoder, 'close');
  if (code !== 0) throw new Error(`ffmpeg could not write ${file}.`);
}

interface Film {
  picture: MovingPicture;
  seconds: number;
  framesPerSecond: number;
  sound?: Float32Array;
  /** How ffmpeg is to write it. */
  codecs: string[];
}

export async function film(page: Page, file: string, options: Film): Promise<void> {
  const { picture, seconds, framesPerSecond, sound, codecs } = options;
  const soundFile = join(tmpdir(), `${basename(file)}.f32`);
  if (sound) await writeFile(soundFile, Buffer.from(sound.buffer));
  const video = ['-f', 'image2pipe', '-framerate', `${framesPerSecond}`, '-c:v', 'png', '-i', '-'];
  const audio = sound ? ['-f', 'f32le', '-ar', `${rate}`, '-ac', '1', '-i', soundFile, '-shortest'] : [];
  const encoder = spawn(
    'ffmpeg',
    ['-y', '-v', 'error', ...video, ...audio, '-pix_fmt', 'yuv420p', ...codecs, '-fflags', '+bitexact', file],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for (let frame = 0; frame < seconds * framesPerSecond; frame++) {
    const shot = await photograph(page, picture, frame / framesPerSecond);
    if (!encoder.stdin.write(shot)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  await encodingEnd(encoder, file);
  if (sound) await rm(soundFile);
}
