export type Platform = 'android' | 'ios' | 'other';

let current: Platform = 'other';

export function targetPlatform(): Platform {
  return current;
}

/** Says what kind of phone the client runs on. The host knows it before the first page is shown. */
export function setTargetPlatform(platform: Platform): void {
  current = platform;
}
