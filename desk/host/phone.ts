import type { HostPort } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { ValueNotifier } from '~/toolkit/notifier';
import { Accounts } from './accounts';
import { Border } from './border';
import { Databases } from './databases/databases';
import { Files } from './files';
import { Identity } from './identity';
import { defaultsFor, type Settings } from './settings';
import { Storage } from './storage';

/** Where the learner is while the app is in the background. */
export interface Visit {
  title: string;
  /** The web page that is shown there. */
  url?: string;
  onReturn?(): void;
}

/** The app's process. Only the page `/client` can end it or start it again. */
export interface AppProcess {
  id: number;
  exit(): void;
  restart(): void;
}

/** A phone as the client sees it, with all that its channels share. */
export class Phone extends Border implements HostPort {
  readonly settings: ValueNotifier<Settings>;
  readonly storage: Storage;
  readonly identity: Identity;
  readonly accounts: Accounts;
  readonly files = new Files();
  readonly visiting = new ValueNotifier<Visit | null>(null);
  /** The last text message, until its code is used. */
  readonly textMessage = new ValueNotifier<{ text: string } | null>(null);
  /** The address that gets the analytics events, once testers have set it to check them. */
  verifyUrl: string | null = null;

  private readonly _databases: Databases;
  private readonly _views = new Map<number, HTMLElement>();
  private _lastViewId = 0;

  constructor(
    readonly folder: string,
    readonly process: AppProcess,
    settings: Partial<Settings>,
  ) {
    super();
    this.settings = new ValueNotifier({ ...defaultsFor(settings.firstStart), ...settings });
    this.storage = new Storage(folder);
    this.identity = new Identity(this.storage.part('identity'));
    this.accounts = new Accounts(this.storage.part('accounts'));
    this._databases = new Databases(folder);
    this._setClock();
  }

  get platform(): Settings['platform'] {
    return this.settings.value.platform;
  }

  get userId(): bigint | null {
    const account = this.accounts.current;
    return account && BigInt(account.id);
  }

  set(change: Partial<Settings>): void {
    this.settings.value = { ...this.settings.value, ...change };
    if (change.clockAhead !== undefined) this._setClock();
  }

  private _setClock(): void {
    const { clockAhead } = this.settings.value;
    clock.set(clockAhead ? Date.now() + clockAhead : null);
  }

  /** Sends the learner somewhere else; null brings them back. */
  visit(visit: Visit | null): void {
    const last = this.visiting.value;
    this.visiting.value = visit;
    last?.onReturn?.();
  }

  openDatabase(name: string) {
    return this._databases.open(name);
  }

  /** Keeps an element for the client to show, and gives the id under which the client asks for it. */
  addView(element: HTMLElement): number {
    this._views.set(++this._lastViewId, element);
    return this._lastViewId;
  }

  removeView(id: number): void {
    this._views.delete(id);
  }

  view(id: number): HTMLElement {
    const element = this._views.get(id);
    if (!element) throw new Error(`The host draws nothing under ${id}`);
    return element;
  }
}
