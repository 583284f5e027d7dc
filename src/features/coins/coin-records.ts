/** The two kinds of coin records, as the service numbers them. */
export enum RevenueType {
  income = 1,
  expense = 2,
}

/** The `eventType` of the coin record of a withdrawal. */
export const withdrawalEvent = -2;
