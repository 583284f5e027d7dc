import { ValueNotifier } from '~/toolkit/notifier';

/** Whether the dialog that asks whether to leave is open, or how it was answered. */
export enum DialogActionType {
  UNDEFINE = 'UNDEFINE',
  SHOWING = 'SHOWING',
  /** The learner stays. */
  POSITIVE_CLICK = 'POSITIVE_CLICK',
  NEGATIVE_CLICK = 'NEGATIVE_CLICK',
}

/** Tells the pages of a pager when the dialog that asks whether to leave opens, and how it is answered. */
export class LearnStayDialogNotifier extends ValueNotifier<DialogActionType> {
  constructor() {
    super(DialogActionType.UNDEFINE);
  }
}
