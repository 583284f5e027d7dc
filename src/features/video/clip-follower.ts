import { StatefulWidget } from '~/toolkit/widget';
import { ClipHost } from './clip-host';

/** Something around a clip that is built again whenever the clip has something new to tell. */
export abstract class ClipFollower<P extends object = object> extends StatefulWidget<P> {
  private _host: ClipHost | null = null;

  protected override initState() {
    this._host = this.find(ClipHost);
  }

  /** A clip may get its player later, or another one. */
  protected get host(): ClipHost | null {
    if (this._host?.controller) this.follow(this._host.controller);
    return this._host;
  }
}
