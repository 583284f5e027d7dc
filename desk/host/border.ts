import { HostError, type HostValue } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { copyValue } from './values';

/** The methods of a channel, by name. One that throws fails the call. */
export type Channel = Record<string, (args: HostValue) => unknown>;

/** Something that crossed the border between the client and its host. */
export interface Crossing {
  /** Counts up from 1. */
  id: number;
  /** A call by the client, a call by the host, or an event of the host. */
  kind: 'call' | 'host call' | 'event';
  channel: string;
  method: string;
  args: HostValue;
  /** The answer to a call, once it has come. Missing if the call has failed, and for events. */
  answer?: HostValue;
  error?: HostError;
  /** The phone's time, in milliseconds. */
  at: number;
}

interface EventListener {
  onEvent(event: HostValue): void;
  onError?(error: HostError): void;
}

interface PresetAnswer {
  channel: string;
  method: string;
  value: unknown;
}

const maxCrossings = 10_000;

/** The border between the client and its host. It keeps a record of what has crossed it lately. */
export class Border {
  readonly crossings: Crossing[] = [];
  /** Tells of each crossing, and again when a call has ended. */
  readonly crossed = new ChangeNotifier();

  private readonly _channels = new Map<string, Channel>();
  private readonly _listeners = new Map<string, Set<EventListener>>();
  private readonly _heldEvents = new Map<string, ((listener: EventListener) => void)[]>();
  private readonly _handlers = new Map<string, (method: string, args: HostValue) => unknown>();
  private readonly _presetAnswers: PresetAnswer[] = [];
  private _lastId = 0;

  provide(channel: string, methods: Channel): void {
    this._channels.set(channel, methods);
  }

  withdraw(channel: string): void {
    this._channels.delete(channel);
  }

  /**
   * Decides what the next such call gets in place of the host's own answer. Several presets are used in their order.
   */
  presetAnswer(channel: string, method: string, value: unknown): void {
    this._presetAnswers.push({ channel, method, value });
  }

  invoke(channel: string, method: string, args?: HostValue): Promise<HostValue> {
    return this._cross('call', channel, method, args, (copiedArgs) => {
      const index = this._presetAnswers.findIndex((preset) => preset.channel === channel && preset.method === method);
      if (index >= 0) {
        const value = this._presetAnswers.splice(index, 1)[0]?.value;
        if (isError(value)) throw value;
        return typeof value === 'function' ? value(copiedArgs) : value;
      }
      const answer = this._channels.get(channel)?.[method];
      if (!answer) throw new HostError('not_implemented', `The host has no ${method} on ${channel}`);
      return answer(copiedArgs);
    });
  }

  handle(channel: string, handler: (method: string, args: HostValue) => unknown): void {
    this._handlers.set(channel, handler);
  }

  /** Calls the client. The answer is null on a channel where the client answers no calls. */
  call(channel: string, method: string, args?: unknown): Promise<HostValue> {
    return this._cross('host call', channel, method, args, (copiedArgs) =>
      this._handlers.get(channel)?.(method, copiedArgs),
    );
  }

  listen(channel: string, onEvent: EventListener['onEvent'], onError?: EventListener['onError']): () => void {
    const listener = { onEvent, onError };
    const listeners = this._listeners.get(channel) ?? new Set();
    this._listeners.set(channel, listeners.add(listener));
    queueMicrotask(() => {
      const held = this._heldEvents.get(channel) ?? [];
      this._heldEvents.delete(channel);
      for (const deliver of held) deliver(listener);
    });
    return () => listeners.delete(listener);
  }

  emit(channel: string, event: unknown): void {
    const { args } = this._note('event', channel, '', event);
    this._deliver(channel, (listener) => listener.onEvent(args));
  }

  emitError(channel: string, error: HostError): void {
    this._note('event', channel, '', null).error = error;
    this._deliver(channel, (listener) => listener.onError?.(error));
  }

  /** Delivers an event or an error. What comes before the client first listens is kept until it does. */
  private _deliver(channel: string, deliver: (listener: EventListener) => void): void {
    const listeners = this._listeners.get(channel);
    const held = this._heldEvents.get(channel);
    if (held) held.push(deliver);
    else if (listeners) for (const listener of listeners) deliver(listener);
    else this._heldEvents.set(channel, [deliver]);
  }

  private _note(kind: Crossing['kind'], channel: string, method: string, args: unknown): Crossing {
    const crossing = { id: ++this._lastId, kind, channel, method, args: copyValue(args), at: clock.now() };
    this.crossings.push(crossing);
    if (this.crossings.length > maxCrossings) this.crossings.splice(0, maxCrossings / 10);
    this.crossed.notifyListeners();
    return crossing;
  }

  private async _cross(
    kind: Crossing['kind'],
    channel: string,
    method: string,
    args: unknown,
    answer: (args: HostValue) => unknown,
  ): Promise<HostValue> {
    const crossing = this._note(kind, channel, method, args);
    try {
      const value = copyValue(await answer(crossing.args));
      crossing.answer = value;
      return copyValue(value);
    } catch (error) {
      crossing.error = asHostError(error);
      throw crossing.error;
    } finally {
      this.crossed.notifyListeners();
    }
  }
}

/** An error may come from another window, where it has another class. */
function isError(value: unknown): value is Error {
  return Object.prototype.toString.call(value) === '[object Error]';
}

function asHostError(error: unknown): HostError {
  if (error instanceof HostError) return error;
  const { code = 'failed', message = String(error), details } = error as Partial<HostError>;
  return new HostError(String(code), message, details);
}
