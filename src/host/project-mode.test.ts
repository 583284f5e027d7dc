import { expect, test } from 'vitest';
import { deployment } from './deployment';
import { RecordingHost } from './host.testing';
import { ProjectModePlugin } from './project-mode';

test('the host is asked whether this is a build for testers until it says yes', async () => {
  const host = RecordingHost.install();
  const answers = [null, false, true, false];
  host.answers['project_mode isProjectMode'] = () => answers.shift();
  const seen = [];
  for (let time = 0; time < 5; time++) seen.push(await ProjectModePlugin.isProjectMode());
  expect(seen).toEqual([false, false, true, true, true]);
  expect(answers).toEqual([false]);
});

test('getServerHost() gives the production server, unless the tester has chosen another one', async () => {
  const host = RecordingHost.install();
  expect(await ProjectModePlugin.getServerHost()).toBe(deployment.serviceHost);
  host.answers['project_mode getServerHost'] = '10.0.0.2:8080';
  expect(await ProjectModePlugin.getServerHost()).toBe('10.0.0.2:8080');
});
