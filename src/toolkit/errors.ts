/** Where in the client an uncaught error came from. */
export type ErrorKind = 'pointer' | 'build' | 'listener' | 'frame' | 'timer' | 'uncaught';

export interface ErrorReport {
  error: unknown;
  kind: ErrorKind;
}

let errorHook = (report: ErrorReport): void => {
  console.error(`[${report.kind}]`, report.error);
};

/** Reports an error that nothing else handles. */
export function reportError(error: unknown, kind: ErrorKind): void {
  errorHook({ error, kind });
}

/** Gives back the previous hook, for the new one to call, or for a test to restore. */
export function setErrorHook(hook: (report: ErrorReport) => void): (report: ErrorReport) => void {
  const previous = errorHook;
  errorHook = hook;
  return previous;
}

export function runGuarded(kind: ErrorKind, callback: () => void): void {
  try {
    callback();
  } catch (error) {
    reportError(error, kind);
  }
}
