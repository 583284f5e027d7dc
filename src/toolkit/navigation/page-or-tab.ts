import type { ReactNode } from 'react';
import { ValueNotifier } from '../notifier';
import { type BuildContext, StatefulWidget } from '../widget';

/** A place where the learner can be: a page, a dialog, or a tab of the home page. */
export abstract class PageOrTab<P extends object = object> extends StatefulWidget<P> {
  /** Whether the learner has gone on to another page or tab. A dialog over this one doesn't count as another page. */
  protected abstract readonly hasLearnerLeft: boolean;
  /** The loading sign over this page or tab; null unless the learner waits for something that they asked for here. */
  readonly busySign = new ValueNotifier<ReactNode>(null);

  /**
   * The page or tab that a widget lies on, or else the widget itself. When a sign-in builds the content anew, the
   * widget goes, but the page or tab stays.
   */
  static of(context: BuildContext): BuildContext {
    return context instanceof PageOrTab ? context : (context.find(PageOrTab) ?? context);
  }

  /**
   * Whether the learner has left the page or tab that a widget lies on. If so, what the widget opens now would cover
   * another page.
   */
  static hasLearnerLeft(context: BuildContext): boolean {
    const surroundingPage = context.find(PageOrTab);
    return (
      (context instanceof PageOrTab && context.hasLearnerLeft) ||
      (surroundingPage !== null && PageOrTab.hasLearnerLeft(surroundingPage))
    );
  }
}
