import type { Storage } from './storage';

export interface Account {
  id: string;
  /** The phone number with its dialling code. */
  mobile: string | null;
  isWechatLinked: boolean;
  isAppleLinked: boolean;
}

/** The accounts that were ever used on this phone, and the one that is signed in. */
export class Accounts {
  constructor(private readonly _storage: Storage) {}

  get current(): Account | null {
    const id = this._storage.get('signed_in');
    return this._all.find((account) => account.id === id) ?? null;
  }

  /** Signs in to the account with the wanted properties, and makes one if there is none yet. */
  signIn(wanted: Partial<Account>): void {
    const id = randomId();
    const fresh = { id, mobile: `+86139${id.slice(-8)}`, isWechatLinked: false, isAppleLinked: false };
    const account = this.find(wanted) ?? { ...fresh, ...wanted };
    this._storage.set('signed_in', account.id);
    this._save(account);
  }

  signOut(): void {
    this._storage.remove('signed_in');
  }

  find(wanted: Partial<Account>): Account | undefined {
    const keys = Object.keys(wanted) as (keyof Account)[];
    return this._all.find((account) => keys.every((key) => account[key] === wanted[key]));
  }

  change(change: Partial<Account>): void {
    if (this.current) this._save({ ...this.current, ...change });
  }

  private get _all(): Account[] {
    return JSON.parse((this._storage.get('accounts') as string | undefined) ?? '[]');
  }

  private _save(account: Account): void {
    const others = this._all.filter(({ id }) => id !== account.id);
    this._storage.set('accounts', JSON.stringify([...others, account]));
  }
}

/** An id of 19 digits: more than a JavaScript number holds exactly. */
export function randomId(): string {
  const [random] = crypto.getRandomValues(new BigUint64Array(1)) as unknown as [bigint];
  return String(10n ** 18n + (random % (8n * 10n ** 18n)));
}
