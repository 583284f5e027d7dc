/** Why something could not be shown. */
export enum LoadingErrorType {
  NO_NETWORK = 'NO_NETWORK',
  NO_DATA = 'NO_DATA',
  NO_SERVER = 'NO_SERVER',
  NO_LOCAL_DB = 'NO_LOCAL_DB',
  /** The service answered, but with an error. */
  SERVER_CUSTOMER_ERROR = 'SERVER_CUSTOMER_ERROR',
}
