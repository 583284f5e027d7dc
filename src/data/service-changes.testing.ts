import { onTestFinished } from 'vitest';
import { serviceChanges } from './service-changes';

/** The names of what changes from now on, in a list that grows. */
export function listenToChanges(): string[] {
  const heard: string[] = [];
  for (const [name, change] of Object.entries(serviceChanges)) {
    onTestFinished(change.subscribe(() => heard.push(name)));
  }
  return heard;
}
