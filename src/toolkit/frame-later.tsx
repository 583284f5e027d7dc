import type { ReactNode } from 'react';
import { frameTime, Timer } from './clock';
import { StatefulWidget } from './widget';

const waitingCallbacks = new Set<() => void>();
const frameTimer = new Timer(frameTime, () => {
  for (const callback of waitingCallbacks) {
    waitingCallbacks.delete(callback);
    if (waitingCallbacks.size) frameTimer.start();
    callback();
    return;
  }
});

/** Runs a callback after those that wait already, one in each frame. Gives a function that cancels it. */
function runInTurn(callback: () => void): () => void {
  waitingCallbacks.add(callback);
  if (!frameTimer.isActive) frameTimer.start();
  return () => void waitingCallbacks.delete(callback);
}

/**
 * Builds its children a frame later than all around it, and those of several `FrameLater` one after another. If a slow
 * phone had to build everything at once, none of it would show before the end.
 */
export class FrameLater extends StatefulWidget<{ children: ReactNode }> {
  private _showsChildren = false;

  override didMount() {
    const showChildren = () =>
      this.setState(() => {
        this._showsChildren = true;
      });
    this.own(runInTurn(showChildren));
  }

  override build() {
    return this._showsChildren && this.props.children;
  }
}
