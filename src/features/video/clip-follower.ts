import type { VideoPlayerController } from '~/host/video-player-controller';
import { StatefulWidget } from '~/toolkit/widget';
import { ClipHost } from './clip-host';

/** Something around a clip that is built again whenever the clip has something new to tell. */
export abstract class ClipFollower<P extends object = object> extends StatefulWidget<P> {
  protected host: ClipHost | null = null;
  private _controller: VideoPlayerController | null = null;
  private _stop = () => {};

  protected override initState() {
    this.host = this.find(ClipHost);
    this._follow();
  }

  /** A clip may get its player later, or another one. */
  protected override didUpdateWidget() {
    this._follow();
  }

  protected override dispose() {
    this._stop();
  }

  private _follow() {
    const controller = this.host?.controller ?? null;
    if (controller === this._controller) return;
    this._stop();
    this._controller = controller;
    this._stop = controller?.subscribe(() => this.setState()) ?? (() => {});
  }
}
