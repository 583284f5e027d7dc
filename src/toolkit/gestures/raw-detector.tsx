import { createRef, type HTMLAttributes, type ReactNode } from 'react';
import { StatefulWidget } from '../widget';
import { bindGestures } from './gesture-binding';
import type { GestureRecognizer } from './recognizer';
import { KivoTapGestureRecognizer } from './tap';

/** How to make a recogniser, and how to give it the callbacks of the latest build. */
export interface GestureFactory<T extends GestureRecognizer = GestureRecognizer> {
  type: new (...args: never[]) => T;
  create(): T;
  initialize(recognizer: T): void;
}

export function gestureFactory<T extends GestureRecognizer>(
  type: new () => T,
  initialize: (recognizer: T) => void,
): GestureFactory {
  return { type, create: () => new type(), initialize } as unknown as GestureFactory;
}

export type BoxAttributes = Pick<
  HTMLAttributes<HTMLDivElement>,
  | 'className'
  | 'style'
  | 'id'
  | 'role'
  | 'tabIndex'
  | 'title'
  | (`aria-${string}` & keyof HTMLAttributes<HTMLDivElement>)
>;

export interface RawGestureDetectorProps extends BoxAttributes {
  children?: ReactNode;
  gestures: GestureFactory[];
  /** Keeps the box from being a button for keyboards and screen readers. */
  excludeFromSemantics?: boolean | undefined;
}

/**
 * A box that recognises gestures. Its recognisers are made when they are first needed: most boxes of a page are never
 * touched. They are kept when the box is built again, so that a build doesn't end a running drag.
 */
export class RawGestureDetector extends StatefulWidget<RawGestureDetectorProps> {
  private readonly _element = createRef<HTMLDivElement>();
  private _recognizers: Map<unknown, GestureRecognizer> | null = null;
  private _unbind = () => {};

  override didMount() {
    this._unbind = bindGestures(this._element.current as HTMLDivElement, {
      recognizers: () => (this._recognizers ?? this._updateRecognizers()).values(),
    });
  }

  override didUpdateWidget() {
    if (this._recognizers) this._updateRecognizers();
  }

  override dispose() {
    this._unbind();
    for (const recognizer of this._recognizers?.values() ?? []) recognizer.dispose();
  }

  private _updateRecognizers(): Map<unknown, GestureRecognizer> {
    const old = this._recognizers;
    const recognizers = new Map<unknown, GestureRecognizer>();
    for (const { type, create, initialize } of this.props.gestures) {
      const recognizer = old?.get(type) ?? create();
      old?.delete(type);
      initialize(recognizer);
      recognizers.set(type, recognizer);
    }
    for (const recognizer of old?.values() ?? []) recognizer.dispose();
    this._recognizers = recognizers;
    return recognizers;
  }

  override build() {
    const { gestures, children, excludeFromSemantics, ...box } = this.props;
    const isButton = !excludeFromSemantics && gestures.some(({ type }) => type === KivoTapGestureRecognizer);
    return (
      <div ref={this._element} {...(isButton && { role: 'button', tabIndex: 0 })} {...box}>
        {children}
      </div>
    );
  }
}
