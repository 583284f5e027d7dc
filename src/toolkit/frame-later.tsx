import type { ReactNode } from 'react';
import { Timer } from './clock';
import { StatefulWidget } from './widget';

export const frameTime = 17;

/** What comes a frame later than all around it. To build everything at once would keep a slow phone from showing any of it. */
export class FrameLater extends StatefulWidget<{ children: ReactNode }> {
  private _hasCome = false;

  override didMount() {
    const come = () =>
      this.setState(() => {
        this._hasCome = true;
      });
    this.own(Timer.run(frameTime, come));
  }

  override build() {
    return this._hasCome && this.props.children;
  }
}
