import { within } from '~/toolkit/clock';

/** A value that the client and its host can pass to each other. */
export type HostValue =
  null | undefined | boolean | number | bigint | string | Uint8Array | HostValue[] | { [key: string]: HostValue };

export type HostMap = { [key: string]: HostValue };

export function isHostMap(value: HostValue): value is HostMap {
  return typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Uint8Array);
}

/** The error of a call that the host refused or that failed there. */
export class HostError extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly details: HostValue = null,
  ) {
    super(message);
    this.name = 'HostError';
  }
}

/** Whether an error is a `HostError`. A phone's host doesn't have that class, so any error with a code counts. */
export function isHostError(error: unknown): error is HostError {
  return typeof (error as Partial<HostError> | null)?.code === 'string';
}

/** The answer to a call, or null if the host refuses or doesn't know the call. Errors without a code are thrown. */
export function unlessRefused(call: Promise<HostValue>): Promise<HostValue> {
  return call.catch((error) => {
    if (!isHostError(error)) throw error;
    return null;
  });
}

export interface HostDatabase {
  /** Runs one statement and gives its rows, each a map from column name to value. */
  run(sql: string, values?: HostValue[]): Promise<HostStatementResult>;
  close(): Promise<void>;
}

export interface HostStatementResult {
  rows: HostMap[];
  /** How many rows an insert, update or delete has changed. */
  changes: number;
}

/**
 * Through this, the client reaches the phone and the service. A phone's host puts one into `window.kivoHost` before it
 * starts the client; on the desk, the stand-in host does. `docs/host.md` lists the channels and what each has to do.
 */
export interface HostPort {
  /** The phone's system. It never changes while the client runs. */
  readonly platform: 'android' | 'ios';
  /** Calls a method of a named channel. Rejects with an error that has a `code` if the host refuses the call. */
  invoke(channel: string, method: string, args?: HostValue): Promise<HostValue>;
  /** Hands on the events of a channel until the returned function is called. */
  listen(channel: string, onEvent: (event: HostValue) => void, onError?: (error: HostError) => void): () => void;
  /** Answers the calls that the host makes on a channel. A later handler replaces the earlier one. */
  handle(channel: string, handler: (method: string, args: HostValue) => Promise<HostValue> | HostValue): void;
  /** Opens a database file of the client's own folder, and makes it when it is missing. */
  openDatabase(name: string): Promise<HostDatabase>;
  /** The element that shows what the host draws under this id: a clip's picture or a web page. */
  view(id: number): HTMLElement;
}

/** The host as `hostPort()` gives it to the client's code: with `ask` in addition. */
export interface ClientPort extends HostPort {
  /**
   * As `invoke`, but with a timeout, for what the phone knows or does by itself in a moment. If the host doesn't answer
   * in time, the call counts as refused, and a later answer is lost. `invoke` waits as long as it takes. It is for what
   * depends on the learner, the network or other apps, for long work, and for what must not be lost, such as the
   * learner's data or the release of a player.
   */
  ask: HostPort['invoke'];
}

declare global {
  interface Window {
    kivoHost?: HostPort;
  }
}

const ports = new WeakMap<HostPort, ClientPort>();

export function hostPort(): ClientPort {
  const host = window.kivoHost;
  if (!host) throw new Error('No host: put a HostPort into window.kivoHost before the client starts.');
  const port = ports.get(host) ?? toClientPort(host);
  ports.set(host, port);
  return port;
}

/** Milliseconds in which even a slow phone answers what it is asked. */
const answerTimeout = 5000;
/** Milliseconds to wait for a method that gave no answer the last time. */
const silentMethodTimeout = 100;

function toClientPort(host: HostPort): ClientPort {
  const silentMethods = new Set<string>();
  const invoke: HostPort['invoke'] = (channel, method, args) => host.invoke(channel, method, withPlainNumbers(args));
  return {
    get platform() {
      return host.platform;
    },
    invoke,
    async ask(channel, method, args) {
      const name = `${channel} ${method}`;
      const call = invoke(channel, method, args).finally(() => silentMethods.delete(name));
      const answer = await within(
        silentMethods.has(name) ? silentMethodTimeout : answerTimeout,
        call.then((value) => ({ value })),
      );
      if (answer) return answer.value;
      silentMethods.add(name);
      const error = new HostError('no_answer', `The host doesn't answer ${name}`);
      console.error(error.message);
      throw error;
    },
    listen: (...args) => host.listen(...args),
    handle: (...args) => host.handle(...args),
    openDatabase: (name) => host.openDatabase(name),
    view: (id) => host.view(id),
  };
}

/** Ids are bigints in the client. Many hosts can't keep a bigint, so they get a number unless the id is too long. */
function withPlainNumbers(value: HostValue): HostValue {
  if (typeof value === 'bigint') return Number.isSafeInteger(Number(value)) ? Number(value) : value;
  if (Array.isArray(value)) return value.map(withPlainNumbers);
  if (!isHostMap(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, withPlainNumbers(entry)]));
}
