export interface CoinRecord {
  coins: number;
  description: string;
  /** Of a withdrawal -2. */
  eventType: number;
  /** In seconds. */
  createTime: bigint;
  /** Of a withdrawal: 1 under way, 2 failed. */
  status: number;
}

/** The learner's scholarship. */
export class Wallet {
  coins = 0;
  /** The newest first. */
  readonly records: CoinRecord[] = [];

  /** Books an income, or an expense with a negative number. */
  book(coins: number, description: string, time: number, withdrawal = {}): CoinRecord | null {
    if (!coins) return null;
    const createTime = BigInt(Math.floor(time / 1000));
    const record = { coins, description, eventType: 0, createTime, status: 0, ...withdrawal };
    this.coins += coins;
    this.records.unshift(record);
    return record;
  }
}
