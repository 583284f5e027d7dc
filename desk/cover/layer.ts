import type { ReactNode } from 'react';
import { runApp } from '~/toolkit/app';
import styles from './cover.css?inline';

/** Shows something of the phone's own above the client, in a frame, so that the client notices no touches on it. */
export function showLayer(title: string, style: string, content: ReactNode): { frame: HTMLIFrameElement; end(): void } {
  const frame = document.createElement('iframe');
  frame.title = title;
  frame.style.cssText = `position: fixed; z-index: 2147483647; border: 0; ${style}`;
  document.body.append(frame);
  const page = frame.contentDocument as Document;
  page.head.append(Object.assign(page.createElement('style'), { textContent: styles }));
  const endApp = runApp(page.body, content);
  return {
    frame,
    end: () => {
      endApp();
      frame.remove();
    },
  };
}
