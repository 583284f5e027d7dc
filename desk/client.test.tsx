import { expect, onTestFinished, test, vi } from 'vitest';

test('in a browser that keeps no data, the client says what to allow', async () => {
  const panel = window.frameElement?.ownerDocument.defaultView as Window;
  onTestFinished(() => void vi.restoreAllMocks());
  for (const storage of ['localStorage', 'sessionStorage'] as const) {
    vi.spyOn(panel, storage, 'get').mockImplementation(() => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    });
  }
  await import('./client');
  const said = () => document.querySelector('iframe')?.contentDocument?.body.textContent;
  await expect.poll(said).toContain(`Allow cookies and site data for ${location.host}`);
});
