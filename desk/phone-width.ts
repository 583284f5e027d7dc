import type { Desk } from './host/desk';
import { keepInAddress } from './host/settings';

/** Whether this page has a window to itself that is larger than any phone's screen, however the phone is turned. */
export const isInLargeWindow = window === window.top && Math.min(innerWidth, innerHeight) > 500;

/** Opens the page again in a frame as wide as a phone. */
export function showInPhoneWidth(): void {
  const frame = document.createElement('iframe');
  frame.title = 'Client';
  frame.allow = 'autoplay';
  frame.style.cssText = 'display: block; width: 390px; height: 100%; margin: auto; border: 0; background: #fff;';
  frame.addEventListener('desk', (event) => {
    window.desk = (event as CustomEvent<Desk>).detail;
    keepInAddress(window.desk.phone.settings);
  });
  frame.src = location.href;
  document.body.style.background = '#eceef5';
  document.body.replaceChildren(frame);
}
