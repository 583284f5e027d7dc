import { hostPort } from './port';

/**
 * Lets the phone vibrate, if it can. The channel "vibration" has two methods: "hasVibrator" gives a truth value, and
 * "vibrate" takes {"duration": milliseconds}.
 */
export async function vibration(time = 300): Promise<void> {
  if ((await hostPort().invoke('vibration', 'hasVibrator')) !== true) return;
  await hostPort().invoke('vibration', 'vibrate', { duration: time });
}
