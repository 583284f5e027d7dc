export type Platform = 'android' | 'ios' | 'other';

let current: Platform = 'other';

export function targetPlatform(): Platform {
  return current;
}

/** Sets what kind of phone the client runs on. Called before the first page is shown, with what the host says. */
export function setTargetPlatform(platform: Platform): void {
  current = platform;
}
