import type { ReactNode } from 'react';
import { useValue, ValueNotifier } from '../notifier';
import { noteMovement } from '../stillness';
import styles from './navigation.module.css';

/** Something shown above all pages until it is removed. Touches beside its content reach the page. */
export class Layer {
  private static _count = 0;
  readonly key = ++Layer._count;

  constructor(
    private readonly _controller: LayerController,
    readonly content: ReactNode,
  ) {}

  remove(): void {
    this._controller.layers.value = this._controller.layers.value.filter((layer) => layer !== this);
    noteMovement();
  }
}

export class LayerController {
  readonly layers = new ValueNotifier<Layer[]>([]);

  insert(content: ReactNode): Layer {
    const layer = new Layer(this, content);
    this.layers.value = [...this.layers.value, layer];
    return layer;
  }
}

export function Layers({ controller }: { controller: LayerController }) {
  return useValue(controller.layers).map((layer) => (
    <div key={layer.key} className={styles.layer}>
      {layer.content}
    </div>
  ));
}
