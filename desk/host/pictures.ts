import { HostError } from '~/host/port';
import type { Phone } from './phone';

/** Gives the path of the picture that the learner takes or picks; null when they change their mind. */
export async function pickPicture(
  phone: Phone,
  source: string,
  maxWidth: number,
  maxHeight: number,
): Promise<string | null> {
  const { picture } = phone.settings.value;
  if (picture === 'denied') {
    const permission = source === 'camera' ? 'camera' : 'photo';
    throw new HostError(`${permission}_access_denied`, `The learner keeps the ${permission} to themselves`);
  }
  if (picture === 'nothing') return null;
  if (picture === 'gif') return phone.files.add(new Blob([smallestGif], { type: 'image/gif' }), 'gif');
  const file = picture === 'file' ? await chooseFile() : await drawSample();
  if (!file) return null;
  if (file.type === 'image/gif') return phone.files.add(file, 'gif');
  return phone.files.add(await shrink(file, maxWidth, maxHeight), 'jpg');
}

function chooseFile(): Promise<File | null> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  return new Promise((resolve) => {
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });
}

/** A picture as large as those of a phone's camera. */
async function drawSample(): Promise<Blob> {
  const canvas = new OffscreenCanvas(3024, 4032);
  const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
  const sky = context.createLinearGradient(0, 0, 0, canvas.height);
  sky.addColorStop(0, '#7659ff');
  sky.addColorStop(1, '#f55b6b');
  context.fillStyle = sky;
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = '#ffc34d';
  context.arc(1512, 2500, 620, 0, 7);
  context.fill();
  context.fillStyle = '#32374e';
  context.fillRect(0, 2900, canvas.width, canvas.height);
  return canvas.convertToBlob({ type: 'image/jpeg' });
}

async function shrink(picture: Blob, maxWidth: number, maxHeight: number): Promise<Blob> {
  const image = await createImageBitmap(picture);
  const scale = Math.min(1, maxWidth / image.width, maxHeight / image.height);
  const canvas = new OffscreenCanvas(Math.round(image.width * scale), Math.round(image.height * scale));
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.85 });
}

const smallestGif = Uint8Array.from(atob('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'), (character) =>
  character.charCodeAt(0),
);
