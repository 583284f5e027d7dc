import { main } from '~/app/main';
import { coverClient } from './cover/cover';
import { explainMissingPhone } from './cover/no-phone';
import { showTextMessages } from './cover/text-messages';
import { keepInAddress, settingsFromQuery } from './host/settings';
import { startDesk } from './host/start';
import { storageWindow } from './host/storage';
import { isInLargeWindow, showInPhoneWidth } from './phone-width';

const processKey = 'kivo-process';
const endedProcess = 'ended';

function newProcessId(): string {
  return String(1000 + Math.floor(Math.random() * 30_000));
}

const frame = window.frameElement as HTMLIFrameElement | null;

/**
 * Loads this page again, with another process id, or with `endedProcess` for an app that doesn't run. If the page is in
 * a frame, the frame is taken out and put in again: the panel may still call this after the page has been replaced, and
 * `location.reload()` would then do nothing.
 */
function continueAs(process: string): void {
  storageWindow.sessionStorage.setItem(processKey, process);
  if (!frame) {
    location.reload();
    return;
  }
  const { parentNode, nextSibling } = frame;
  frame.remove();
  frame.src = `/client${frame.ownerDocument.location.search}`;
  parentNode?.insertBefore(frame, nextSibling);
}

/** The link to the page that `?page=` names, with all else in the address as its parameters. */
function linkFromQuery(query: URLSearchParams): string | null {
  const { page, ...params } = Object.fromEntries(query);
  return page ? `${page}${page.includes('?') ? '&' : '?'}${new URLSearchParams(params)}` : null;
}

async function start(): Promise<void> {
  // The process id outlives a reload of the page. Only `exit` and `restart` change it.
  const process = storageWindow.sessionStorage.getItem(processKey) ?? newProcessId();
  storageWindow.sessionStorage.setItem(processKey, process);
  const query = new URLSearchParams(location.search);
  const desk = await startDesk({
    settings: settingsFromQuery(query),
    process: {
      id: Number(process),
      exit: () => continueAs(endedProcess),
      restart: () => continueAs(newProcessId()),
    },
  });

  const link = linkFromQuery(query);
  if (link) desk.emit('com.lumavox.kivo/router', link);
  keepInAddress(desk.phone.settings);
  coverClient(desk);
  showTextMessages(desk.phone);
  // Gives the new desk to the page around the phone's frame, at each start.
  window.frameElement?.dispatchEvent(new CustomEvent('desk', { detail: desk }));
  if (process === endedProcess) desk.phone.visit({ title: 'Home screen', onReturn: () => desk.restart() });
  else main(document.getElementById('app') as HTMLElement);
}

/**
 * Takes the focus from the panel's fields when the client is touched. The browser would do so by itself, but the client
 * prevents that.
 */
function takeFocus(): void {
  if (!document.hasFocus()) focus();
}
addEventListener('pointerdown', takeFocus, true);

/** Keeps a sideways swipe on a touch pad from leading the browser back, away from the desk. */
function preventSwipeBack(event: WheelEvent): void {
  if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) event.preventDefault();
}
addEventListener('wheel', preventSwipeBack, { passive: false });

if (isInLargeWindow) showInPhoneWidth();
else start().catch(explainMissingPhone);
