import { type CSSProperties, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ValueListenable } from '~/toolkit/notifier';
import type { Desk } from '../host/desk';
import { defaultSettings } from '../host/settings';
import { useTime } from '../use-time';
import css from './phone-frame.module.css';

/** Pixels of the window that the phone's screen can't have: for its case, the gaps, and the controls or the log. */
const reserved = { width: 440, height: 56 };

/**
 * Whether `zoom` also scales the content of a frame, which it doesn't in Safari. Elsewhere it is used in place of a
 * transform, since it keeps text sharper.
 */
function zoomsFrames(): boolean {
  const frame = document.createElement('iframe');
  frame.style.cssText = 'position: fixed; visibility: hidden; width: 100px; zoom: 0.5';
  document.body.append(frame);
  const isZoomed = (frame.contentWindow?.innerWidth ?? 0) > 75;
  frame.remove();
  return isZoomed;
}

/** A phone that shows the client, with a status bar, a home bar and a keyboard. */
export function PhoneFrame({ desk, onStart }: { desk: Desk | null; onStart(desk: Desk): void }) {
  const client = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const frame = client.current as HTMLIFrameElement;
    const onDesk = (event: Event) => onStart((event as CustomEvent<Desk>).detail);
    frame.addEventListener('desk', onDesk);
    frame.src = `/client${location.search}`;
    return () => frame.removeEventListener('desk', onDesk);
  }, [onStart]);

  const settings = useOptional(desk?.phone.settings, defaultSettings);
  const isUpright = useOptional(desk?.screen.orientation, 'portrait') === 'portrait';
  const keyboardHeight = useOptional(desk?.screen.keyboardHeight, 0);

  const largestScreen = useLargestScreen();
  const [shorter = 390, longer = 844] = settings.screen.split('×').map(Number);
  const [width, height] = isUpright ? [shorter, longer] : [longer, shorter];
  // Shows a phone smaller if it is too large for the window. It keeps all its logical pixels.
  const scale = Math.max(0.4, Math.min(1, largestScreen.width / width, largestScreen.height / height));
  const { top, bottom } = settings.insets;
  const [zooms] = useState(zoomsFrames);
  const look = zooms ? { zoom: scale } : { transform: `scale(${scale})` };

  return (
    <div className={css.place} style={{ width: width * scale, height: height * scale }} data-upright={isUpright}>
      <section className={css.phone} style={{ width, height, ...look }}>
        <iframe ref={client} title="Client" allow="autoplay" />
        {isUpright && top > 0 && <StatusBar desk={desk} height={top} />}
        {keyboardHeight > 0 && <Keyboard height={keyboardHeight} />}
        {bottom > 0 && <div className={css.homeBar} />}
      </section>
    </div>
  );
}

const networkIcons = {
  wifi: 'M2 7a11 11 0 0 1 16 0M5 10a7 7 0 0 1 10 0M8 13a3 3 0 0 1 4 0',
  mobile: 'M3 14v-2M8 14V9M13 14V6M18 14V3',
  none: 'M4 4l12 10M16 4L4 14',
  failing: 'M7 6a3 3 0 1 1 3 3v1M10 14v0',
};

function StatusBar({ desk, height }: { desk: Desk | null; height: number }) {
  const icons = useOptional(desk?.screen.statusBar, 'dark');
  const isAwake = useOptional(desk?.screen.isAwake, false);
  const elsewhere = useOptional(desk?.phone.visiting, null)?.title;
  const { platform, connectivity, clockAhead } = useOptional(desk?.phone.settings, defaultSettings);
  const time = useTime(clockAhead);
  if (icons === 'hidden' && !elsewhere) return null;
  // Of the places outside the client, only the home screen is dark.
  const isLight = elsewhere ? elsewhere === 'Home screen' : icons === 'light';
  const style: CSSProperties = { height, color: isLight ? '#fff' : '#32374e' };
  return (
    <div className={css.statusBar} style={style} data-platform={platform}>
      <time>{time.toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' })}</time>
      <span className={css.camera} />
      <svg viewBox="0 0 62 17" aria-hidden="true">
        {isAwake && <circle cx="8" cy="9" r="3" fill="#ffb020" stroke="none" />}
        <path d={networkIcons[connectivity]} transform="translate(17)" />
        <path d="M42 5h15v8H42zM60 8v2M44 7h9v4h-9z" />
      </svg>
    </div>
  );
}

const keyRows = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'];

/** A picture of a keyboard. Pressing it leaves the focus in the client's field, so that the real keyboard works. */
function Keyboard({ height }: { height: number }) {
  return (
    <div className={css.keyboard} style={{ height }} aria-hidden="true" onMouseDown={(event) => event.preventDefault()}>
      {keyRows.map((row) => (
        <div key={row}>
          {[...row].map((key) => (
            <span key={key}>{key}</span>
          ))}
        </div>
      ))}
      <div>
        <span className={css.space}>Type on your own keyboard</span>
      </div>
    </div>
  );
}

/** Reads a notifier that may not be there yet. */
function useOptional<T>(notifier: ValueListenable<T> | undefined, otherwise: T): T {
  return useSyncExternalStore(
    (onChange) => notifier?.subscribe(onChange) ?? (() => {}),
    () => (notifier ? notifier.value : otherwise),
  );
}

const measureLargestScreen = () => ({ width: innerWidth - reserved.width, height: innerHeight - reserved.height });

/** The largest screen that the window has room for. */
function useLargestScreen(): { width: number; height: number } {
  const [size, setSize] = useState(measureLargestScreen);
  useEffect(() => {
    const update = () => setSize(measureLargestScreen());
    addEventListener('resize', update);
    return () => removeEventListener('resize', update);
  }, []);
  return size;
}
