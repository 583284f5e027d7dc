/** Whether a navigation needs a learner who is signed in, and who asked for it. */
export class LoginInterceptModel {
  /** Where the rule travels among the parameters of a navigation. */
  static readonly key = 'LoginInterceptModel';

  constructor(
    readonly shouldCheckLogin: boolean,
    /** The place's name in the analytics. */
    readonly enterFrom: string,
  ) {}
}
