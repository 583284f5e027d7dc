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

export function gesture<T extends GestureRecognizer>(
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

/** A box that recognises gestures. Its recognisers outlive a new build, so a running drag is never lost to one. */
export class RawGestureDetector extends StatefulWidget<RawGestureDetectorProps> {
  private readonly _element = createRef<HTMLDivElement>();
  private _recognizers = new Map<unknown, GestureRecognizer>();
  private _unbind = () => {};

  override didMount() {
    const element = this._element.current as HTMLDivElement;
    for (const recognizer of this._recognizers.values()) recognizer.box = element;
    this._unbind = bindGestures(element, { recognizers: () => this._recognizers.values() });
  }

  override dispose() {
    this._unbind();
    for (const recognizer of this._recognizers.values()) recognizer.dispose();
  }

  private _sync() {
    const old = this._recognizers;
    this._recognizers = new Map();
    for (const { type, create, initialize } of this.props.gestures) {
      const recognizer = old.get(type) ?? create();
      old.delete(type);
      recognizer.box = this._element.current;
      initialize(recognizer);
      this._recognizers.set(type, recognizer);
    }
    for (const recognizer of old.values()) recognizer.dispose();
  }

  override build() {
    this._sync();
    const { gestures, children, excludeFromSemantics, ...box } = this.props;
    const isButton = !excludeFromSemantics && this._recognizers.has(KivoTapGestureRecognizer);
    return (
      <div ref={this._element} {...(isButton && { role: 'button', tabIndex: 0 })} {...box}>
        {children}
      </div>
    );
  }
}
