import type { WebSocket } from 'ws';
import { type JsonMap, parseJsonMap, stringifyJson } from '~/toolkit/json';
import type { Learner } from './learner/learner';

/** The kinds of messages that the service sends of its own accord. */
export enum PushType {
  StudyReminder = 1,
  TeamRedDot = 2,
  TeamNews = 3,
  FriendsCame = 4,
}

/** The connections through which the service sends messages of its own accord, by the id of the phone. */
export class PushChannel {
  private readonly _sockets = new Map<string, WebSocket>();
  private readonly _acknowledgements = new Map<string, JsonMap[]>();
  private _lastId = 0;

  connect(device: string, socket: WebSocket): void {
    this._sockets.get(device)?.close();
    this._sockets.set(device, socket);
    socket.on('message', (frame) => this._receive(device, String(frame)));
    socket.on('close', () => {
      if (this._sockets.get(device) === socket) this._sockets.delete(device);
    });
  }

  /** Sends a text, as a rule the JSON text of a message. Tells whether the phone is connected. */
  send(device: string, payload: string): boolean {
    const id = ++this._lastId;
    const frame = {
      sequence_id: id,
      log_id: id,
      service: 2,
      method: 1,
      payload_type: 'json',
      payload_encoding: 'UTF-8',
    };
    this._sockets.get(device)?.send(stringifyJson({ ...frame, payload }));
    return this._sockets.has(device);
  }

  /** The text of a message to a learner. It expires after a day. */
  composeMessage({ id }: Learner, time: number, type: PushType, payload: JsonMap): string {
    return stringifyJson({
      user_id: id,
      message_id: time * 1000 + ++this._lastId,
      message_type: type,
      Payload: stringifyJson(payload),
      send_time: time,
      expire_time: time + 86_400_000,
    });
  }

  /** A phone's acknowledgements of the messages that it got, the oldest first. */
  acknowledgementsOf(device: string): JsonMap[] {
    return this._acknowledgements.get(device) ?? [];
  }

  private _receive(device: string, text: string): void {
    try {
      const acknowledgement = parseJsonMap(String(parseJsonMap(text).payload));
      this._acknowledgements.set(device, [...this.acknowledgementsOf(device), acknowledgement]);
    } catch (error) {
      console.warn(`The phone ${device} sends what is no acknowledgement: ${text}`, error);
    }
  }
}
