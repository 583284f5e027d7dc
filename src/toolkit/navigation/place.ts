import type { ReactNode } from 'react';
import { ValueNotifier } from '../notifier';
import { type BuildContext, StatefulWidget } from '../widget';

/** Where a learner can be: a page, or one of the tabs that take turns on it. */
export abstract class Place<P extends object = object> extends StatefulWidget<P> {
  /** The learner has gone on to another one. A dialog above it belongs to it. */
  protected abstract readonly isLeft: boolean;
  /** Shows above it that something which was asked for there is under way. */
  readonly busySign = new ValueNotifier<ReactNode>(null);

  /** The one that a widget lies in, which stays where a sign-in builds anew what it holds. */
  static of(context: BuildContext): BuildContext {
    return context instanceof Place ? context : (context.find(Place) ?? context);
  }

  /** Whether what a widget opens now would come over another place than the one where it was asked for. */
  static isLeft(context: BuildContext): boolean {
    const around = context.find(Place);
    return (context instanceof Place && context.isLeft) || (around !== null && Place.isLeft(around));
  }
}
