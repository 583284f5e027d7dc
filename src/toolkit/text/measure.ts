export interface TextStyle {
  fontSize: number;
  fontWeight?: number | string | undefined;
  fontFamily?: string | undefined;
  letterSpacing?: number | undefined;
}

const defaultFamily = 'system-ui, sans-serif';
let context: CanvasRenderingContext2D | null = null;

/** The width of a text on one line. Its fonts have to be loaded. */
export function textWidth(text: string, style: TextStyle): number {
  context ??= document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
  context.font = `${style.fontWeight ?? 400} ${style.fontSize}px ${style.fontFamily ?? defaultFamily}`;
  context.letterSpacing = `${style.letterSpacing ?? 0}px`;
  return context.measureText(text).width;
}

/** The largest size, from `fontSize` down in steps of 1, at which a text fits on one line; the smallest when none does. */
export function fittingFontSize(text: string, maxWidth: number, smallest: number, style: TextStyle): number {
  let fontSize = style.fontSize;
  while (fontSize > smallest && textWidth(text, { ...style, fontSize }) > maxWidth) fontSize--;
  return fontSize;
}

/** The size that a text takes, broken into lines where a width is given. */
export function textSize(
  text: string,
  style: TextStyle & { lineHeight?: number; maxWidth?: number; maxLines?: number },
): { width: number; height: number } {
  const box = document.createElement('div');
  const { fontSize, fontWeight = 400, fontFamily = defaultFamily, letterSpacing = 0, lineHeight, maxWidth } = style;
  Object.assign(box.style, {
    position: 'fixed',
    visibility: 'hidden',
    width: 'max-content',
    maxWidth: maxWidth === undefined ? '' : `${maxWidth}px`,
    font: `${fontWeight} ${fontSize}px/${lineHeight ?? 'normal'} ${fontFamily}`,
    letterSpacing: `${letterSpacing}px`,
    whiteSpace: maxWidth === undefined ? 'pre' : 'pre-wrap',
    overflowWrap: 'break-word',
  });
  if (style.maxLines) {
    Object.assign(box.style, { display: '-webkit-box', overflow: 'hidden', webkitBoxOrient: 'vertical' });
    box.style.setProperty('-webkit-line-clamp', String(style.maxLines));
  }
  box.textContent = text;
  document.body.append(box);
  const { width, height } = box.getBoundingClientRect();
  box.remove();
  return { width, height };
}
