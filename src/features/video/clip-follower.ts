import { StatefulWidget } from '~/toolkit/widget';
import { ClipHost } from './clip-host';

/** Something around a clip that is built again whenever the clip has something new to tell. */
export abstract class ClipFollower<P extends object = object> extends StatefulWidget<P> {
  protected host: ClipHost | null = null;

  protected override initState() {
    this.host = this.find(ClipHost);
    const { controller } = this.host ?? {};
    if (controller) this.own(controller.subscribe(() => this.setState()));
  }
}
