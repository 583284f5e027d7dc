import { ValueNotifier } from '~/toolkit/notifier';

/** Whether the learner can see the learn tab: it is the current tab, and no page lies over it. */
export class LearnVisibilityDetector extends ValueNotifier<boolean> {
  constructor() {
    super(false);
  }
}
