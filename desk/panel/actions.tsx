import { useValue } from '~/toolkit/notifier';
import type { Desk } from '../host/desk';
import css from './actions.module.css';

/** The buttons at the top of the controls, for what a person does with the phone itself. */
export function Actions({ desk }: { desk: Desk }) {
  const isAway = useValue(desk.phone.visiting) !== null;
  const hasBackKey = useValue(desk.phone.settings).platform === 'android';
  const actions = [
    { label: 'Back', icon: 'M15 5l-7 7 7 7', act: () => desk.back(), isOff: isAway || !hasBackKey },
    isAway
      ? { label: 'Return', icon: 'M4 12h14M12 6l6 6-6 6', act: () => desk.resume() }
      : { label: 'Home', icon: 'M5 11l7-6 7 6v8H5z', act: () => desk.pause() },
    { label: 'Rotate', icon: 'M19 12a7 7 0 1 1-2-5M17 3v4h-4', act: () => desk.rotate() },
    { label: 'Restart', icon: 'M12 4v7M7 6.5a7 7 0 1 0 10 0', act: () => desk.restart() },
    { label: 'Erase', icon: 'M5 7h14M9 7V4h6v3M7 7l1 13h8l1-13', act: () => desk.erase() },
  ];
  return (
    <div className={css.actions}>
      {actions.map(({ label, icon, act, isOff }) => (
        <button key={label} type="button" disabled={isOff} onClick={act}>
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d={icon} />
          </svg>
          {label}
        </button>
      ))}
    </div>
  );
}
