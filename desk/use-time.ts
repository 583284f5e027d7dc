import { useEffect, useReducer } from 'react';
import { PeriodicTimer } from '~/toolkit/clock';

/** The time on a phone whose clock is `ahead` milliseconds ahead. The component is drawn again each second. */
export function useTime(ahead: number): Date {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = new PeriodicTimer(1000, redraw);
    timer.start();
    return () => timer.cancel();
  }, []);
  return new Date(Date.now() + ahead);
}
