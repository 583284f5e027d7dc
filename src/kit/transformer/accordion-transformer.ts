import { PageTransformer, type TransformInfo } from './page-transformer';

/** Tilts the pages: one that leaves swings on its foot, one that comes straightens up. */
export class AccordionTransformer extends PageTransformer {
  constructor(
    /** In radians, for a page that is out of sight. */
    private readonly _maxAngle: number,
    private readonly _options: {
      reverse?: boolean;
      /** Told, on each step, of an item that is leaving. */
      onLeave?: (index: number) => void;
    } = {},
  ) {
    super(_options.reverse);
  }

  override transform({ style }: HTMLElement, { position, index }: TransformInfo): void {
    if (position < 0) this._options.onLeave?.(index);
    style.transformOrigin = position < 0 ? 'bottom' : '';
    style.transform += ` rotate(${position * this._maxAngle}rad)`;
  }
}
