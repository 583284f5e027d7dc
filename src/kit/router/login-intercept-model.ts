/** Whether a page needs a learner who is signed in, and from where the login page then opens. */
export class LoginInterceptModel {
  /** The name of the navigation parameter that holds a `LoginInterceptModel`. */
  static readonly key = 'LoginInterceptModel';

  constructor(
    readonly shouldCheckLogin: boolean,
    /** What the analytics call the place from where the login page opens. */
    readonly enterFrom: string,
  ) {}
}
