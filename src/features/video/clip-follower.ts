import { StatefulWidget } from '~/toolkit/widget';
import { ClipScope } from './clip-scope';

/** A widget over a clip that is built again on each change of the player: position, state, loaded part. */
export abstract class ClipFollower<P extends object = object> extends StatefulWidget<P> {
  private _scope: ClipScope | null = null;

  protected override initState() {
    this._scope = this.find(ClipScope);
  }

  /** The widget around the clip. If `build` reads this, it runs again on each change of the clip's player. */
  protected get scope(): ClipScope | null {
    if (this._scope?.controller) this.follow(this._scope.controller);
    return this._scope;
  }
}
