import { EventEmitter } from 'node:events';
import { create, fromBinary, type MessageShape, toBinary } from '@bufbuild/protobuf';
import type { WebSocket } from 'ws';
import type { Exercise } from '~/data/messages';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from '~/data/operations';
import { type JsonMap, parseJsonMap, stringifyJson } from '~/toolkit/json';
import type { MessageInit } from './answers';
import type { Report } from './learner/record';
import { createService, type Service } from './service';

/** The kinds of these questions, as a set of bits. */
export const kindsIn = (questions: Exercise[]): bigint =>
  questions.reduce((kinds, { exerciseType }) => kinds | exerciseType, 0n);

/** A phone that asks the service as the client does. */
export class TestPhone {
  readonly headers: Record<string, string>;

  constructor(
    readonly service: Service = createService(),
    now = '2026-05-20T10:00',
    device = '1001',
  ) {
    this.headers = { 'x-desk-device': device, 'x-desk-user': device, 'x-desk-clock': String(Date.parse(now)) };
  }

  /** Sends a request, and gives the response before its message is read. */
  async send(name: keyof Operations, fields: object = {}): Promise<globalThis.Response> {
    const { method, path, load }: Operation = operations[name];
    const { request: schema } = await load();
    const request = create(schema, fields as Record<string, unknown>);
    if (method === 'POST') return this.fetch(path, { method, body: toBinary(schema, request) as BodyInit });
    const keys = schema.fields.map(({ name: key, localName }) => [
      key.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`),
      String((request as unknown as Record<string, unknown>)[localName]),
    ]);
    return this.fetch(`${path}?${new URLSearchParams(keys)}`);
  }

  async ask<Name extends keyof Operations>(
    name: Name,
    fields?: MessageInit<RequestOf<Name>>,
  ): Promise<MessageShape<ResponseOf<Name>>> {
    const response = await this.send(name, fields);
    if (!response.ok) throw new Error(`${name} gets status ${response.status}: ${await response.text()}`);
    const operation: Operation = operations[name];
    const { response: schema } = await operation.load();
    return fromBinary(schema, new Uint8Array(await response.arrayBuffer())) as MessageShape<ResponseOf<Name>>;
  }

  /**
   * Decides what the service answers to an operation; null brings the sample data back. In place of an operation, the
   * name of a state from `learner/states.ts` puts the learner into that state.
   */
  async setScenario(operation: string, response?: unknown): Promise<globalThis.Response> {
    return this.fetch('/desk/scenario', { method: 'POST', body: stringifyJson({ operation, response }) });
  }

  /** Opens a push connection, and gives the list to which each message is added as it arrives. */
  connect(): JsonMap[] {
    const messages: JsonMap[] = [];
    const send = (frame: string) => messages.push(parseJsonMap(String(parseJsonMap(frame).payload)));
    const socket = Object.assign(new EventEmitter(), { send, close() {} }) as unknown as WebSocket;
    const address = `http://service/ws/v2?device_id=${this.headers['x-desk-device']}`;
    this.service.upgrade(socket, new globalThis.Request(address));
    return messages;
  }

  /** What the service has noted of the learner. */
  async learnerRecord(): Promise<Report[]> {
    return (await this.fetch('/desk/record')).json();
  }

  async fetch(path: string, init: RequestInit = {}): Promise<globalThis.Response> {
    return this.service.fetch(new globalThis.Request(`http://service${path}`, { ...init, headers: this.headers }));
  }
}
