import { createRef, type ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StatefulWidget } from './widget';

/** An element that keeps what it holds alive, a playing video too, while it moves from slot to slot. */
export class Movable {
  readonly element = document.createElement('div');
  private readonly _parking = document.createElement('div');

  constructor() {
    this.element.style.cssText = 'width: 100%; height: 100%';
    this._parking.hidden = true;
  }

  /** Draws the content. It belongs where it outlives all slots. */
  home(content: ReactNode): ReactNode {
    return (
      <>
        <div hidden ref={(element) => void element?.append(this._parking)} />
        {createPortal(content, this.element)}
      </>
    );
  }

  moveTo(slot: Element): void {
    move(this.element, slot);
  }

  /** Takes the element out of a slot that goes, unless another slot has it already. */
  leave(slot: Element): void {
    if (this.element.parentElement === slot) move(this.element, this._parking);
  }
}

function move(element: Element, parent: Element): void {
  // Only a move within the document keeps what plays playing.
  if ('moveBefore' in parent && parent.isConnected && element.isConnected) parent.moveBefore(element, null);
  else parent.append(element);
}

/** Where a movable shows at present. */
export class MovableSlot extends StatefulWidget<{ movable: Movable; className?: string }> {
  private readonly _slot = createRef<HTMLDivElement>();
  private _element: HTMLDivElement | null = null;

  override didMount() {
    this._element = this._slot.current as HTMLDivElement;
    this.props.movable.moveTo(this._element);
  }

  override dispose() {
    if (this._element) this.props.movable.leave(this._element);
  }

  override build() {
    return <div ref={this._slot} className={this.props.className} />;
  }
}
