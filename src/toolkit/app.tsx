import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { reportError } from './errors';
import { run } from './run';

/** Shows a widget in an element of the page, and gives back the function that takes it away again. */
export function runApp(element: Element, widget: ReactNode): () => void {
  const root = createRoot(element, {
    // A widget that catches an error reports it itself.
    onCaughtError: () => {},
    onUncaughtError: (error) => reportError(error, 'build'),
  });
  run('build', () => root.render(widget));
  return () => run('build', () => root.unmount());
}
