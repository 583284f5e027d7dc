import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';

/** A layer that is built again whenever its clip has something new to tell. */
export abstract class ClipFollower<P extends object = object> extends StatefulWidget<P> {
  protected hub: InheritedVideoStudyWidget | null = null;

  protected override initState() {
    this.hub = InheritedVideoStudyWidget.of(this);
    const { controller } = this.hub ?? {};
    if (controller) this.own(controller.subscribe(() => this.setState()));
  }
}
