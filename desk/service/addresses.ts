import { deskSettings } from '../../scripts/desk-settings.mjs';

const settings = deskSettings as Record<
  'VITE_SERVICE_HOST' | 'VITE_IMAGE_DOMAIN' | 'VITE_IMAGE_STORAGE_MARK' | 'VITE_GAME_KEY',
  string
>;

/** The key that the service and the client share for the rounds of the challenge game. */
export const gameKey = settings.VITE_GAME_KEY;

/** The path under which the service keeps its pictures. */
export const pictureFolder = settings.VITE_IMAGE_STORAGE_MARK;

/** The address of one of the service's own pictures. The client adds the size that it needs. */
export const pictureUrl = (key: string): string => `https://${settings.VITE_IMAGE_DOMAIN}${pictureFolder}${key}`;

export const pageUrl = (path: string): string => `https://${settings.VITE_SERVICE_HOST}${path}`;
