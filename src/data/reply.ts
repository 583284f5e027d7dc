/** The service's no to a request. Some pages tell one from another by its number. */
export class Refusal {
  /** An answer has the same two fields. By this one the compiler knows them apart. */
  protected readonly isRefusal = true;

  constructor(
    readonly errNo: number,
    /** Why, in words for the learner. Often empty. */
    readonly errTips: string,
  ) {}
}

/** The service has answered, but with nothing that the client understands. Only the outbox hears of it. */
export class BadAnswer extends Refusal {
  constructor() {
    super(0, '');
  }
}

/** What becomes of a request to the service: an answer, a refusal, or null when neither came. */
export type Reply<Answer> = Answer | Refusal | null;

/** Whoever waits for an answer that isn't there by then takes it as lost. */
export const lostAfter = 20_000;

/** No answer comes later than this. */
export const latestAnswer = 60_000;

/** Tells what a message of the service is. A lenient one refuses nothing. */
export function readReply<Message extends object>(message: Message, isLenient = false): Message | Refusal {
  const { errNo, errTips } = message as unknown as { errNo: number; errTips: string };
  return errNo !== 0 && !isLenient ? new Refusal(errNo, errTips) : message;
}

/** The answer, for those to whom it doesn't matter why there is none. */
export function answerOf<Answer>(reply: Reply<Answer>): Answer | null {
  return reply instanceof Refusal ? null : reply;
}
