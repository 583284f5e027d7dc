import { deployment } from '~/host/deployment';

/** Whether a picture lies in the service's own image storage, which cuts it to the size that its address asks for. */
export function isInImageStorage(url: string): boolean {
  return deployment.imageStorageMarks.some((mark) => url.includes(mark));
}

/** Adds the full size to the address of a picture in the service's own storage, unless it names a size already. */
export function formatAvatarUrl<T extends string | null | undefined>(url: T): T | string {
  return url && isInImageStorage(url) && !url.includes('~') ? `${url}~0x0.jpg` : url;
}

/** The address of a picture in the service's own storage, cut to a size in pixels; with 0 × 0, in full size. */
export function pictureOfSize(url: string, width: number, height: number): string {
  return `${url}~${Math.trunc(width)}x${Math.trunc(height)}.webp`;
}
