/** In the service's numbers. */
export enum RevenueType {
  income = 1,
  expense = 2,
}

/** The kind of a record that tells of a withdrawal. */
export const withdrawalEvent = -2;
