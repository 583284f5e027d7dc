import { hostPort } from './port';

/** Lets the phone vibrate for some milliseconds, if it can. */
export async function vibration(time = 300): Promise<void> {
  if ((await hostPort().ask('vibration', 'hasVibrator')) !== true) return;
  await hostPort().invoke('vibration', 'vibrate', { duration: time });
}
