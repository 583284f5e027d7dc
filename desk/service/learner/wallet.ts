export interface CoinRecord {
  coins: number;
  description: string;
  /** -2 for a withdrawal. */
  eventType: number;
  /** In seconds. */
  createTime: bigint;
  /** The state of a withdrawal: 0 done, 1 under way, 2 failed. */
  status: number;
}

export interface CoinTotals {
  balance: number;
  earned: number;
  spent: number;
  /** The coins of a withdrawal that is under way. */
  held: number;
  orders: number;
}

const fiveMinutes = 300_000;
const welcomeGift = { coins: 2000, description: '新人礼包' };

/** The learner's scholarship. */
export class Wallet {
  coins = 0;
  /** The newest first. */
  readonly records: CoinRecord[] = [];

  /** Records coins that came in, or went out if the number is negative, and changes the balance. */
  add(coins: number, description: string, time: number, withdrawal = {}): void {
    if (!coins) return;
    const createTime = BigInt(Math.floor(time / 1000));
    this.coins += coins;
    this.records.unshift({ coins, description, eventType: 0, createTime, status: 0, ...withdrawal });
  }

  /** Gives the coins for newcomers, unless the learner has had them. */
  giveWelcomeGift(time: number): void {
    const { coins, description } = welcomeGift;
    if (!this.records.some((record) => record.description === description)) this.add(coins, description, time);
  }

  withdraw(coins: number, time: number): void {
    this.add(-coins, '提现到支付宝', time, { eventType: -2, status: 1 });
  }

  /** Gives back the coins of a withdrawal that is under way. */
  cancelWithdrawal(): void {
    this.refundOldWithdrawals(Number.POSITIVE_INFINITY);
  }

  /** Gives back the coins of each withdrawal that hasn't been completed within five minutes. */
  refundOldWithdrawals(time: number): void {
    for (const record of this.records) {
      if (record.status !== 1 || time - Number(record.createTime) * 1000 < fiveMinutes) continue;
      record.status = 2;
      this.coins -= record.coins;
    }
  }

  /** Completes the withdrawal that is under way. False if there is none. */
  completeWithdrawal(): boolean {
    const record = this.records.find(({ status }) => status === 1);
    if (record) record.status = 0;
    return record !== undefined;
  }

  get totals(): Omit<CoinTotals, 'orders'> {
    const sum = (records: CoinRecord[]) => records.reduce((total, { coins }) => total + Math.abs(coins), 0);
    const valid = this.records.filter(({ status }) => status !== 2);
    return {
      balance: this.coins,
      earned: sum(valid.filter(({ coins }) => coins > 0)),
      spent: sum(valid.filter(({ coins, status }) => coins < 0 && status !== 1)),
      held: sum(valid.filter(({ status }) => status === 1)),
    };
  }

  /** Whether a withdrawal has gone through, or is about to. */
  get hasWithdrawn(): boolean {
    return this.records.some(({ eventType, status }) => eventType === -2 && status !== 2);
  }
}
