import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';
import sharp from 'sharp';
import type { Plugin } from 'vite';

const largestSide = 128;

/** The scale of the bitmaps, which makes them sharp on any phone. `Picture` reads it from a bitmap's name. */
const density = 4;

/**
 * Makes bitmaps of the small pictures. To a web view each SVG file is a page of its own, and opening one takes a cheap
 * phone 25 ms. Pictures with text stay as they are, since their fonts are the phone's.
 */
export const smallPictures: Plugin = {
  name: 'small-pictures',
  apply: 'build',
  enforce: 'pre',
  load: {
    filter: { id: /\/assets\/images\/.*\.svg\?no-inline$/ },
    async handler(id) {
      const drawing = await readFile(id.replace('?no-inline', ''));
      const { width, height } = await sharp(drawing).metadata();
      if (Math.max(width, height) > largestSide || drawing.includes('<text')) return null;
      const source = await sharp(drawing, { density: 72 * density })
        .webp({ lossless: true, effort: 2 })
        .toBuffer();
      const name = `${basename(id, '.svg?no-inline')}@${density}x.webp`;
      return `export default import.meta.ROLLUP_FILE_URL_${this.emitFile({ type: 'asset', name, source })}`;
    },
  },
};
