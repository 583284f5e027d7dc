import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { bossIntro } from '~/features/challenge/bosses';
import { cast } from './art/bosses';
import { bossClip } from './clips/bosses';
import type { MovingPicture } from './film';

/** Where the clips of the challenge game's opponents lie. */
export const bossFolder = fileURLToPath(new URL('bosses', import.meta.url));

/** The ids by which the client asks for the clips before a round, and for the picture before the first round. */
const intros = cast.map((name, index) => ({
  name,
  first: bossIntro(index + 1, true),
  later: bossIntro(index + 1, false),
}));

/** The file of a clip, by the client's id for it or by a name such as "professor.hall". */
export function fileOfBossClip(id: string): string | null {
  const names = intros.flatMap(({ name, first, later }) => [
    [first.vid, `${name}.long`],
    [later.vid, `${name}.short`],
    [`${name}.hall`, `${name}.hall`],
    [`${name}.result`, `${name}.result`],
  ]);
  const found = names.find(([known]) => known === id);
  return found ? join(bossFolder, `${found[1]}.webm`) : null;
}

/** The picture with which a clip begins. */
export function pictureOfBoss(key: string): MovingPicture | null {
  for (const { name, first } of intros) {
    if ('stored' in first.startPicture && first.startPicture.stored === key) return bossClip(name, 'long', [], 9);
    for (const kind of ['hall', 'result'] as const)
      if (key === `bosses/${name}.${kind}`) return bossClip(name, kind, [], 9);
  }
  return null;
}
