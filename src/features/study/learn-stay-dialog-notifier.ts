import { ValueNotifier } from '~/toolkit/notifier';

/** What became of the question whether to leave. */
export enum DialogActionType {
  UNDEFINE = 'UNDEFINE',
  SHOWING = 'SHOWING',
  /** The learner stays. */
  POSITIVE_CLICK = 'POSITIVE_CLICK',
  NEGATIVE_CLICK = 'NEGATIVE_CLICK',
}

/** Lets what plays or waits on a page know of the question that lies over it. */
export class LearnStayDialogNotifier extends ValueNotifier<DialogActionType> {
  constructor() {
    super(DialogActionType.UNDEFINE);
  }
}
