import { onTestFinished } from 'vitest';
import { serviceChanges } from './service-changes';

/** Gives a list to which each notifying `ServiceChange` adds its name from now on. */
export function listenToChanges(): string[] {
  const heard: string[] = [];
  for (const [name, change] of Object.entries(serviceChanges)) {
    onTestFinished(change.subscribe(() => heard.push(name)));
  }
  return heard;
}
