import { runGuarded } from '~/toolkit/errors';
import { stringifyJson } from '~/toolkit/json';
import { listenToHost } from './listen';
import { type HostMap, type HostValue, hostPort, isHostMap, unlessRefused } from './port';

const emptyConfig = {
  app_id: null as number | null,
  fpid: null as number | null,
  device_id: null as bigint | null,
  install_id: null as bigint | null,
  access_key: null as string | null,
  session_id: null as string | null,
  urls: null as string[] | null,
  custom_params: null as HostMap | null,
  app_version: null as number | null,
  platform: null,
  network: null,
  channel_id: null,
};

const emptyPayload = {
  sequence_id: null as number | bigint | null,
  log_id: null as number | bigint | null,
  service: null as number | null,
  method: null as number | null,
  payload: null as Uint8Array | null,
  payload_type: null as string | null,
  payload_encoding: null as string | null,
  headers: null as { [key: string]: string } | null,
};

/** How to connect. What is left out is sent as null. */
export type WsChannelConfig = Partial<typeof emptyConfig>;

/** One frame, sent or received. What is left out is sent as null. */
export type WsChannelPayload = Partial<typeof emptyPayload>;

const connectionStatuses = ['unknown', 'connecting', 'failed', 'closed', 'connected', 'disconnecting'] as const;
export type WsConnectionStatus = (typeof connectionStatuses)[number];

export interface WsConnectionStruct {
  status: WsConnectionStatus;
  url: string | null;
  error: HostValue;
}

export type WsEvent =
  | { type: 'connectionChanged'; name: string; value: WsConnectionStruct }
  | { type: 'onMessage'; name: string; value: WsChannelPayload }
  | { type: 'unknown'; name: string; value: null };

/** The push connection, which the host keeps. */
export class Wschannel {
  private static _instance: Wschannel | null = null;
  private readonly _observers = new Map<unknown, (event: WsEvent) => void>();

  static get instance(): Wschannel {
    Wschannel._instance ??= new Wschannel();
    return Wschannel._instance;
  }

  private constructor() {
    listenToHost(
      'plugins.vantel.io/wschannel.event',
      (event) => this._onEvent(event),
      (error) => console.log(`${error}`),
    );
  }

  async configure(config: WsChannelConfig): Promise<void> {
    await call('configure', { configuration_struct: { ...emptyConfig, ...config } });
  }

  async connect(): Promise<void> {
    await call('connect');
  }

  async disconnect(): Promise<void> {
    await call('disconnect');
  }

  async isConnected(): Promise<boolean> {
    return getBoolFromResult(await call('isConnected'), 'isConnected');
  }

  async sendPayload(payload: WsChannelPayload): Promise<boolean> {
    const answer = await call('sendPayload', { message_struct: { ...emptyPayload, ...payload } });
    return getBoolFromResult(answer, 'success');
  }

  /** Tells an observer of every event. A later callback under the same key takes the earlier one's place. */
  addObserver(key: unknown, onEvent: (event: WsEvent) => void): void {
    this._observers.set(key, onEvent);
  }

  removeObserver(key: unknown): void {
    this._observers.delete(key);
  }

  private _onEvent(message: HostValue): void {
    const { event_name: name, value } = asMap(message);
    if (typeof name !== 'string' || !value) return;
    const event = readEvent(name, asMap(value));
    for (const onEvent of [...this._observers.values()]) runGuarded('listener', () => onEvent(event));
  }
}

export function payloadDataFromJson(value: unknown): Uint8Array {
  return new TextEncoder().encode(stringifyJson(value));
}

const call = (method: string, args?: HostMap) =>
  unlessRefused(hostPort().invoke('plugins.vantel.io/wschannel', method, args));

const asMap = (value: HostValue): HostMap => (isHostMap(value) ? value : {});

function readEvent(name: string, value: HostMap): WsEvent {
  if (name === 'connection_changed_event') {
    const status = connectionStatuses[Number(value.connection_status)] ?? 'unknown';
    const url = value.connection_url as string | null;
    return { type: 'connectionChanged', name, value: { status, url, error: value.connection_error } };
  }
  if (name === 'receive_message_event') return { type: 'onMessage', name, value: value as WsChannelPayload };
  console.log(`unknown event name: ${name}`);
  return { type: 'unknown', name, value: null };
}

/** Hosts answer with a boolean, an integer, or an integer as text. */
function getBoolFromResult(answer: HostValue, key: string): boolean {
  const value = asMap(asMap(answer).result)[key];
  if (typeof value === 'boolean') return value;
  if (typeof value === 'bigint') return value !== 0n;
  if (typeof value === 'number') return Number.isInteger(value) && value !== 0;
  if (typeof value !== 'string') return false;
  const integer = /^\s*[+-]?(?:0x([\da-f]+)|(\d+))\s*$/i.exec(value);
  if (!integer) console.log(`[websocket] _getBoolFromMap "${value}" is no integer`);
  return /[^0]/.test(integer?.[1] ?? integer?.[2] ?? '');
}
