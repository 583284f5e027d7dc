/** The service's answer to a request that it refuses. Some pages tell refusals apart by their `errNo`. */
export class Refusal {
  /** Answers have `errNo` and `errTips`, too. By this field the compiler tells a refusal from them. */
  protected readonly isRefusal = true;

  constructor(
    readonly errNo: number,
    /** The reason, in words for the learner. May be empty. */
    readonly errTips: string,
  ) {}
}

/**
 * An answer that the client can't use. The outbox treats it differently from a missing answer; the methods of `service`
 * give null for both.
 */
export class BadAnswer extends Refusal {
  constructor() {
    super(0, '');
  }
}

/** What becomes of a request to the service: an answer, a refusal, or null when neither came. */
export type Reply<Answer> = Answer | Refusal | null;

/** Milliseconds after a request at which a missing answer counts as lost. */
export const replyTimeout = 20_000;

/** Milliseconds after a request in which the service may still carry it out, even if its answer counts as lost. */
export const longestAnswerTime = 60_000;

/**
 * Gives a message of the service as it is, or as a `Refusal` if its `errNo` isn't 0. With `isLenient`, the `errNo`
 * makes no difference.
 */
export function readReply<Message extends object>(message: Message, isLenient = false): Message | Refusal {
  const { errNo, errTips } = message as unknown as { errNo: number; errTips: string };
  return errNo !== 0 && !isLenient ? new Refusal(errNo, errTips) : message;
}

/** The answer, or null if there is none, for whatever reason. */
export function answerOf<Answer>(reply: Reply<Answer>): Answer | null {
  return reply instanceof Refusal ? null : reply;
}
