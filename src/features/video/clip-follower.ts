import { StatefulWidget } from '~/toolkit/widget';
import { ClipHost } from './clip-host';

/** A widget on or around a clip that is built again on each change of the player: position, state, loaded part. */
export abstract class ClipFollower<P extends object = object> extends StatefulWidget<P> {
  private _host: ClipHost | null = null;

  protected override initState() {
    this._host = this.find(ClipHost);
  }

  /** The clip's host. Reading it in `build` also follows the clip's player, which may come later or be replaced. */
  protected get host(): ClipHost | null {
    if (this._host?.controller) this.follow(this._host.controller);
    return this._host;
  }
}
