import { randomId } from './accounts';
import type { Storage } from './storage';

/** What the service tells phones apart by. A phone in new-user mode shows another identity from its next start on. */
export class Identity {
  readonly deviceId: string;
  readonly installId: string;
  readonly sessionId = crypto.randomUUID();
  /** Whether new-user mode was on when the client started, and so the ids of that mode are in use. */
  readonly isNewUser: boolean;

  constructor(private readonly _storage: Storage) {
    this.isNewUser = this.isNewUserMode;
    this.deviceId = this._getOrMakeId(this.isNewUser ? 'new_device_id' : 'device_id');
    this.installId = this._getOrMakeId(this.isNewUser ? 'new_install_id' : 'install_id');
  }

  get isNewUserMode(): boolean {
    return this._storage.get('new_user_mode') === true;
  }

  set isNewUserMode(enable: boolean) {
    this._storage.set('new_user_mode', enable);
    this._storage.remove('new_device_id');
    this._storage.remove('new_install_id');
  }

  private _getOrMakeId(key: string): string {
    const id = (this._storage.get(key) as string | undefined) ?? randomId();
    this._storage.set(key, id);
    return id;
  }
}
