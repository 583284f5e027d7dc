import type { HostValue } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { stringifyJson } from '~/toolkit/json';
import type { Report } from '../service/learner/record';
import type { CoinTotals } from '../service/learner/wallet';
import type { Crossing } from './border';
import type { Screen } from './channels/window';
import { fetchInWorker, phoneHeaders } from './internet';
import type { Phone } from './phone';
import type { Settings } from './settings';

/** A message that the service sends of its own accord. What is left out is filled in. */
export interface PushMessage {
  /** 0 stands for the learner who is signed in. */
  user_id?: number | bigint;
  message_id?: number | bigint;
  message_type: number;
  /** The content, in the form that the `message_type` asks for: usually a JSON text. */
  Payload?: string;
  send_time?: number;
  expire_time?: number;
}

/** What a person can do with the phone, the service and the border between phone and client. */
export class Desk {
  constructor(
    readonly phone: Phone,
    readonly screen: Screen,
  ) {}

  /** The client's latest calls, the oldest first. */
  get calls(): Crossing[] {
    return this.phone.crossings.filter(({ kind }) => kind === 'call');
  }

  /**
   * Decides what the next call of a method gets: a value, what a function makes of the arguments, or an error. Several
   * presets are used in their order.
   */
  presetAnswer(channel: string, method: string, value: HostValue | Error | ((args: HostValue) => unknown)): void {
    this.phone.presetAnswer(channel, method, value);
  }

  emit(channel: string, event: HostValue): void {
    this.phone.emit(channel, event);
  }

  /** Changes the phone. `clock` sets its clock, to a time in milliseconds or as text; null sets it right again. */
  set({ clock, ...change }: Partial<Settings> & { clock?: number | string | null }): void {
    if (clock === null) this.phone.set({ clockAhead: 0 });
    else if (clock !== undefined) this.phone.set({ clockAhead: new Date(clock).getTime() - Date.now() });
    this.phone.set(change);
  }

  back(): Promise<void> {
    return this.screen.pressBack();
  }

  pause(): void {
    this.phone.visit({ title: 'Home screen' });
  }

  resume(): void {
    this.phone.visit(null);
  }

  rotate(): void {
    const { orientation } = this.phone.settings.value;
    this.phone.set({ orientation: orientation === 'portrait' ? 'landscape' : 'portrait' });
  }

  restart(): void {
    this.phone.process.restart();
  }

  /** Makes the phone a new one, on which the app has just been installed. */
  erase(): void {
    // The next start erases the rest, also what the client still writes until then.
    this.phone.storage.clear();
    const permissions = { lockScreenPermission: false, floatingWindowPermission: false };
    this.set({ firstStart: true, notificationPermission: -1, ...permissions });
    this.restart();
  }

  async push(message: PushMessage): Promise<void> {
    const now = clock.now();
    await this._tellService('push', {
      user_id: 0,
      message_id: Date.now(),
      Payload: '',
      send_time: now,
      expire_time: now + 86_400_000,
      ...message,
    });
  }

  /**
   * Decides what the service answers to an operation from now on: a response, a list of them for as many requests, the
   * name of a special answer, or null for the sample data again. With the name of a state in place of an operation,
   * puts the learner into it.
   */
  async setScenario(operationOrState: string, response: unknown = null): Promise<void> {
    await this._tellService('scenario', { operation: operationOrState, response });
  }

  /** What the phone has reported of the learner to the service, such as answers and study time. */
  async learnerRecord(): Promise<Report[]> {
    return (await fetchInWorker('/desk/record', { headers: phoneHeaders(this.phone) })).json();
  }

  async coinTotals(): Promise<CoinTotals> {
    return (await fetchInWorker('/desk/books', { headers: phoneHeaders(this.phone) })).json();
  }

  private async _tellService(what: string, body: object): Promise<void> {
    const headers = phoneHeaders(this.phone);
    const answer = await fetchInWorker(`/desk/${what}`, { method: 'POST', headers, body: stringifyJson(body) });
    if (!answer.ok) throw new Error(`The service refuses the ${what}: ${await answer.text()}`);
  }
}

declare global {
  interface Window {
    desk?: Desk;
  }
}
