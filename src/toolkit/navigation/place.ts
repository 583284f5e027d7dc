import type { ReactNode } from 'react';
import { ValueNotifier } from '../notifier';
import { type BuildContext, StatefulWidget } from '../widget';

/** Where a learner can be: a page, or one of the tabs that take turns on it. */
export abstract class Place<P extends object = object> extends StatefulWidget<P> {
  /** Whether the learner has gone on to another place. A dialog belongs to the place below it. */
  protected abstract readonly isLeft: boolean;
  /** Shown above the place while something that the learner asked for there is under way. */
  readonly busySign = new ValueNotifier<ReactNode>(null);

  /** The place that a widget lies in. It outlives the widget where a sign-in has the page's content built anew. */
  static of(context: BuildContext): BuildContext {
    return context instanceof Place ? context : (context.find(Place) ?? context);
  }

  /** Whether what a widget opens now would come over another place than the one where it was asked for. */
  static isLeft(context: BuildContext): boolean {
    const around = context.find(Place);
    return (context instanceof Place && context.isLeft) || (around !== null && Place.isLeft(around));
  }
}
