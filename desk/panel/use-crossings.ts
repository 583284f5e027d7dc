import { useEffect, useState } from 'react';
import type { Desk } from '../host/desk';

/** Draws a component again after calls and events between the client and the phone, at most once a frame. */
export function useCrossings(desk: Desk): number {
  const [version, setVersion] = useState(0);
  useEffect(() => {
    let frame = 0;
    const end = desk.phone.crossed.subscribe(() => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(() => setVersion((last) => last + 1));
    });
    return () => {
      end();
      cancelAnimationFrame(frame);
    };
  }, [desk]);
  return version;
}
