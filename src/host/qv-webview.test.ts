import { expect, test } from 'vitest';
import { RecordingHost } from './host.testing';
import type { HostValue } from './port';
import { QvWebview } from './qv-webview';

test('closing the withdrawal page calls the onClose of its last opening, and only once', async () => {
  const host = RecordingHost.install();
  const closed: string[] = [];
  const open = (url: string) =>
    QvWebview.openWithdrawalPage(url, 'agent', true, (details) => closed.push(url + details));
  const tell = async (method: string): Promise<HostValue> => host.call('qv_webview', method);
  open('a');
  open('b');
  expect(host.argumentsOf('qv_webview open_web_view').at(-1)).toEqual({
    web_url: 'b',
    userAgent: 'agent',
    isDebugMode: true,
    close_call_back: 'with_drawal_close',
  });
  await expect(tell('close')).rejects.toThrow('Unknown method close ');
  expect(await tell('with_drawal_close')).toBeNull();
  expect(await tell('with_drawal_close')).toBeNull();
  expect(closed).toEqual(['bnull']);
});

test('a page that the host can’t open counts as closed', async () => {
  const host = RecordingHost.install();
  host.answers['qv_webview open_web_view'] = new Error('no browser');
  const details = await new Promise((onClose) => QvWebview.openWithdrawalPage('a', 'agent', true, onClose));
  expect(details).toContain('no browser');
});
