import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { routeTable } from './route-table';

test('the testers’ tools open in their build alone, and no link opens what its texts can’t describe', async () => {
  RecordingHost.install().answers['project_mode isProjectMode'] = false;
  expect(await routeTable.findTarget('//project_mode', new SmartBundle())).toBeNull();
  const link = new SmartBundle({ entryFrom: 'word', content: 'melt' });
  expect(await routeTable.findTarget('//wrong_content_feedback', link)).toBeNull();
});
