import { ValueNotifier } from '~/toolkit/notifier';

/** Which of the buttons under a clip show. */
export enum NextVideoButtonType {
  SHOW_NOTHING = 'SHOW_NOTHING',
  SHOW_ONLY_NEXT_BUTTON = 'SHOW_ONLY_NEXT_BUTTON',
  SHOW_ONLY_SCRIPT_BUTTON = 'SHOW_ONLY_SCRIPT_BUTTON',
  SHOW_BOTH_NEXT_SCRIPT_BUTTON = 'SHOW_BOTH_NEXT_SCRIPT_BUTTON',
}

export interface NextVideoButtonTypeModel {
  landButtonType: NextVideoButtonType;
  portraitButtonType: NextVideoButtonType;
}

/** The choice of the buttons under a clip. It tells its listeners only when one of the two is another. */
export class NextVideoButtonNotifier extends ValueNotifier<NextVideoButtonTypeModel> {
  constructor(model: NextVideoButtonTypeModel) {
    super(model, (a, b) => a.landButtonType === b.landButtonType && a.portraitButtonType === b.portraitButtonType);
  }
}
