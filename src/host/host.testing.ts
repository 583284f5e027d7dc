import type { HostError, HostPort, HostValue } from './port';

type Answer = HostValue | Error | ((args: HostValue) => HostValue | Promise<HostValue>);

/** A host for tests, which notes every call and answers as the test says. */
export class RecordingHost implements HostPort {
  platform: HostPort['platform'] = 'android';
  readonly calls: [call: string, args: HostValue][] = [];
  /** The answers by channel and method, such as "version getVersion". All other calls are answered with undefined. */
  answers: Record<string, Answer> = { 'preferences getAll': {} };

  private readonly _listeners = new Map<
    string,
    { onEvent(event: HostValue): void; onError?(error: HostError): void }
  >();
  private readonly _handlers = new Map<string, (method: string, args: HostValue) => HostValue | Promise<HostValue>>();

  /** Puts a new host in the place of the one before. In Node, an event target stands in for the window. */
  static install(): RecordingHost {
    const host = new RecordingHost();
    globalThis.window ??= new EventTarget() as typeof window;
    window.kivoHost = host;
    return host;
  }

  argumentsOf(call: string): HostValue[] {
    return this.calls.filter(([name]) => name === call).map(([, args]) => args);
  }

  async invoke(channel: string, method: string, args?: HostValue): Promise<HostValue> {
    const call = `${channel} ${method}`;
    this.calls.push([call, args]);
    const answer = this.answers[call];
    if (answer instanceof Error) throw answer;
    return typeof answer === 'function' ? answer(args) : answer;
  }

  listen(channel: string, onEvent: (event: HostValue) => void, onError?: (error: HostError) => void): () => void {
    this._listeners.set(channel, { onEvent, onError });
    return () => this._listeners.delete(channel);
  }

  emit(channel: string, event: HostValue): void {
    this._listeners.get(channel)?.onEvent(event);
  }

  emitError(channel: string, error: HostError): void {
    this._listeners.get(channel)?.onError?.(error);
  }

  handle(channel: string, handler: (method: string, args: HostValue) => HostValue | Promise<HostValue>): void {
    this._handlers.set(channel, handler);
  }

  /** Calls the client, as a phone's host does. */
  call(channel: string, method: string): HostValue | Promise<HostValue> {
    return this._handlers.get(channel)?.(method, null);
  }

  openDatabase: HostPort['openDatabase'] = () => {
    throw new Error('This host keeps no databases');
  };

  view(): never {
    throw new Error('This host draws nothing');
  }
}
