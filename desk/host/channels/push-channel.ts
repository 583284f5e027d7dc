import type { HostMap } from '~/host/port';
import { PeriodicTimer } from '~/toolkit/clock';
import { parseJsonMap, stringifyJson } from '~/toolkit/json';
import { localAddress } from '../internet';
import type { Phone } from '../phone';
import { readMap } from '../values';

const status = { connecting: 1, failed: 2, closed: 3, connected: 4, disconnecting: 5 };

/** "plugins.vantel.io/wschannel": the connection through which the service sends messages of its own accord. */
class PushChannel {
  private _configuration: HostMap = {};
  private _socket: WebSocket | null = null;
  /** Dials again while the client wants a connection and there is none. */
  private readonly _redialTimer = new PeriodicTimer(3000, () => this._dial());

  constructor(private readonly _phone: Phone) {
    _phone.provide('plugins.vantel.io/wschannel', {
      configure: (args) => {
        this._configuration = readMap(args, 'configuration_struct');
      },
      connect: () => {
        this._hangUp();
        this._redialTimer.start();
        this._dial();
      },
      disconnect: () => {
        this._redialTimer.cancel();
        this._report(status.disconnecting);
        this._hangUp();
      },
      isConnected: () => ({ result: { isConnected: this._isConnected } }),
      sendPayload: (args) => ({ result: { success: this._send(readMap(args, 'message_struct')) } }),
    });
    _phone.settings.addListener(() => {
      if (!this._isOnline) this._socket?.close();
    });
  }

  private get _isOnline(): boolean {
    return this._phone.settings.value.connectivity !== 'none';
  }

  private get _isConnected(): boolean {
    return this._socket?.readyState === WebSocket.OPEN;
  }

  private get _address(): string {
    const [address] = this._configuration.urls as string[];
    return `${address}?device_id=${this._configuration.device_id}`;
  }

  private _dial(): void {
    if (this._socket || !this._isOnline) return;
    this._report(status.connecting);
    const socket = new WebSocket(localAddress(this._address));
    this._socket = socket;
    let opened = false;
    socket.onopen = () => {
      opened = true;
      this._report(status.connected);
    };
    socket.onmessage = ({ data }) => this._receive(data);
    socket.onclose = ({ reason }) => {
      // The end of a connection isn't reported if another one has taken its place.
      if (this._socket && this._socket !== socket) return;
      this._socket = null;
      this._report(opened ? status.closed : status.failed, reason);
    };
  }

  private _hangUp(): void {
    this._socket?.close();
    this._socket = null;
  }

  private _send(frame: HostMap): boolean {
    if (!this._isConnected) return false;
    const payload = new TextDecoder().decode(frame.payload as Uint8Array);
    this._socket?.send(stringifyJson({ ...frame, payload }));
    return true;
  }

  private _receive(text: string): void {
    const frame = parseJsonMap(text);
    const payload = new TextEncoder().encode(String(frame.payload));
    this._emit('receive_message_event', { ...frame, payload });
  }

  private _report(connection_status: number, connection_error = ''): void {
    this._emit('connection_changed_event', { connection_status, connection_url: this._address, connection_error });
  }

  private _emit(event_name: string, value: object): void {
    this._phone.emit('plugins.vantel.io/wschannel.event', { event_name, value });
  }
}

export const providePushChannel = (phone: Phone) => void new PushChannel(phone);
