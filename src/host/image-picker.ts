import { readFile } from './files';
import { hostPort } from './port';

export interface PickImageOptions {
  source: 'camera' | 'album';
  /** Larger pictures are scaled down. */
  maxWidth: number;
  maxHeight: number;
}

/** A picture from this phone: its bytes, to be shown, and the path by which the phone sends it. */
export class PickedImage extends File {
  constructor(
    readonly path: string,
    bytes: Uint8Array<ArrayBuffer>,
  ) {
    super([bytes], path.slice(path.lastIndexOf('/') + 1));
  }
}

/**
 * Lets the learner take or choose a picture; null when they don't. The channel "image_picker" gives the path of a file.
 * It fails with the codes "camera_access_denied" and "photo_access_denied".
 */
export async function pickImage({ source, maxWidth, maxHeight }: PickImageOptions): Promise<PickedImage | null> {
  const path = await hostPort().invoke('image_picker', 'pick', { source, maxWidth, maxHeight });
  if (typeof path !== 'string') return null;
  return new PickedImage(path, await readFile(path));
}
