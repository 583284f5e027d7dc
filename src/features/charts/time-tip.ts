import type { TrianglePointerWidgetProps } from '~/kit/display/triangle-pointer-widget';

export const tipWidth = 84;
export const tipHeight = 50;
const pointerLength = 6;
/** Pixels between the tip of the bubble's pointer and the centre of the selected dot, so that they don't touch. */
const gap = 5.5;
/** The least distance between a corner of the bubble and its pointer, in pixels. */
const cornerRoom = 14;

/** What lies around a point: the room for a bubble to its left and right, and the line of zero minutes. */
interface Surroundings {
  left: number;
  right: number;
  zeroY: number;
}

type Placement = Pick<TrianglePointerWidgetProps, 'axisDirection' | 'trianglePointerInsets' | 'canvasOffset'>;

/** Puts a bubble above its point; without room there, below or beside it. */
export function placeTimeTip({ x, y }: { x: number; y: number }, { left, right, zeroY }: Surroundings): Placement {
  const isAbove = y > tipHeight + pointerLength;
  if (left <= cornerRoom || (left > tipWidth / 2 && right <= cornerRoom)) {
    const isRight = left <= cornerRoom;
    const top = isAbove ? Math.min(y + cornerRoom, zeroY) - tipHeight : Math.max(y - cornerRoom, 0);
    return {
      axisDirection: isRight ? 'left' : 'right',
      trianglePointerInsets: isAbove ? { bottom: cornerRoom } : { top: cornerRoom },
      canvasOffset: { x: isRight ? x + gap : x - gap - pointerLength - tipWidth, y: top },
    };
  }
  const pointerLeft = left <= tipWidth / 2 ? left : Math.max(tipWidth / 2, tipWidth - right);
  return {
    axisDirection: isAbove ? 'down' : 'up',
    trianglePointerInsets: { left: pointerLeft },
    canvasOffset: { x: x - pointerLeft, y: isAbove ? y - gap - pointerLength - tipHeight : y + gap },
  };
}
