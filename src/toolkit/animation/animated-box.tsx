import { createRef, type HTMLAttributes } from 'react';
import type { ValueListenable } from '../notifier';
import { StatefulWidget } from '../widget';

const supportsRound = globalThis.CSS?.supports('translate', 'round(1%, 1px)');

/**
 * Moves a box by a fraction of its own size, in whole pixels of the screen if the web view can round: text that is
 * first drawn between two pixels stays blurred when the box has come to rest.
 */
export function slide({ style }: HTMLElement, fraction: number, axis: 'X' | 'Y' = 'X'): void {
  const offset = `${fraction * 100}%`;
  const wholeOffset = supportsRound ? `round(${offset}, ${1 / devicePixelRatio}px)` : offset;
  style.transform = fraction ? `translate${axis}(${wholeOffset})` : '';
}

export interface AnimatedBoxProps extends HTMLAttributes<HTMLDivElement> {
  animations: ValueListenable<number>[];
  /** Changes the element directly, so that a frame of the animation costs no build. */
  animate(element: HTMLDivElement): void;
}

/** A box whose look follows animations. */
export class AnimatedBox extends StatefulWidget<AnimatedBoxProps> {
  private readonly _element = createRef<HTMLDivElement>();
  private readonly _animate = () => {
    if (this._element.current) this.props.animate(this._element.current);
  };

  override initState() {
    for (const animation of this.props.animations) animation.addListener(this._animate);
  }

  override didUpdateWidget(old: AnimatedBoxProps) {
    for (const animation of old.animations) animation.removeListener(this._animate);
    this.initState();
  }

  override didMount() {
    this._animate();
  }

  override didBuild() {
    this._animate();
  }

  override dispose() {
    for (const animation of this.props.animations) animation.removeListener(this._animate);
  }

  override build() {
    const { animations, animate, ...attributes } = this.props;
    return <div ref={this._element} {...attributes} />;
  }
}
