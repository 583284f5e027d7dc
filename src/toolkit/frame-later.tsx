import type { ReactNode } from 'react';
import { frameTime, Timer } from './clock';
import { StatefulWidget } from './widget';

const waiting = new Set<() => void>();
const next = new Timer(frameTime, () => {
  for (const callback of waiting) {
    waiting.delete(callback);
    if (waiting.size) next.start();
    callback();
    return;
  }
});

/** Calls back between two frames, but only one callback between any two. What it gives back takes a callback out again. */
function inTurn(callback: () => void): () => void {
  waiting.add(callback);
  if (!next.isActive) next.start();
  return () => void waiting.delete(callback);
}

/**
 * What comes a frame later than all around it, or later yet where there is more of this kind. To build everything at once
 * would keep a slow phone from showing any of it.
 */
export class FrameLater extends StatefulWidget<{ children: ReactNode }> {
  private _hasCome = false;

  override didMount() {
    const come = () =>
      this.setState(() => {
        this._hasCome = true;
      });
    this.own(inTurn(come));
  }

  override build() {
    return this._hasCome && this.props.children;
  }
}
