import { PageTransformer, type TransformInfo } from './page-transformer';

/** Tilts turning pages: the earlier one around the middle of its lower edge, the later one around its centre. */
export class AccordionTransformer extends PageTransformer {
  constructor(
    /** The tilt of a page that is just out of sight, in radians. */
    private readonly _maxAngle: number,
    private readonly _options: {
      reverse?: boolean;
      /** Called on each movement, with the index of the earlier item. */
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
