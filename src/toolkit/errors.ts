/** Where in the client an uncaught error came from. */
export type ErrorKind = 'pointer' | 'build' | 'listener' | 'frame' | 'timer' | 'uncaught';

export interface ErrorReport {
  error: unknown;
  kind: ErrorKind;
}

let onError = (report: ErrorReport): void => {
  console.error(`[${report.kind}]`, report.error);
};

/** Reports an error that nobody caught. All such errors come here. */
export function reportError(error: unknown, kind: ErrorKind): void {
  onError({ error, kind });
}

/** Sets the function that gets all reported errors, and gives back the one before. */
export function setErrorHook(hook: (report: ErrorReport) => void): (report: ErrorReport) => void {
  const previous = onError;
  onError = hook;
  return previous;
}

/** Runs a callback, and reports an error of it instead of handing it on. */
export function runGuarded(kind: ErrorKind, callback: () => void): void {
  try {
    callback();
  } catch (error) {
    reportError(error, kind);
  }
}
