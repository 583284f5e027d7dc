import type { ReactNode } from 'react';
import { frameTime, Timer } from './clock';
import { StatefulWidget } from './widget';

const waiting = new Set<() => void>();
const nextTimer = new Timer(frameTime, () => {
  for (const callback of waiting) {
    waiting.delete(callback);
    if (waiting.size) nextTimer.start();
    callback();
    return;
  }
});

/** Runs a callback after those that wait already, one in each frame. Gives a function that cancels it. */
function runInTurn(callback: () => void): () => void {
  waiting.add(callback);
  if (!nextTimer.isActive) nextTimer.start();
  return () => void waiting.delete(callback);
}

/**
 * Builds its children a frame later than all around it, and those of several `FrameLater` one after another. If a slow
 * phone had to build everything at once, none of it would show before the end.
 */
export class FrameLater extends StatefulWidget<{ children: ReactNode }> {
  private _hasFrameCome = false;

  override didMount() {
    const come = () =>
      this.setState(() => {
        this._hasFrameCome = true;
      });
    this.own(runInTurn(come));
  }

  override build() {
    return this._hasFrameCome && this.props.children;
  }
}
