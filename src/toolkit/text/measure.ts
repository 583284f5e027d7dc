export interface TextStyle {
  fontSize: number;
  fontWeight?: number | string | undefined;
  /** Without it, the page's own font is used. */
  fontFamily?: string | undefined;
}

let pageFontFamily = '';
const getPageFontFamily = () => {
  pageFontFamily ||= getComputedStyle(document.body).fontFamily;
  return pageFontFamily;
};
let context: CanvasRenderingContext2D | null = null;

/** The width of a text on one line. Its fonts have to be loaded. */
export function textWidth(text: string, style: TextStyle): number {
  context ??= document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
  context.font = `${style.fontWeight ?? 400} ${style.fontSize}px ${style.fontFamily ?? getPageFontFamily()}`;
  return context.measureText(text).width;
}

/** Whether a text fits on one line. Few characters are wider than the font size, so short texts aren't measured. */
export function fitsOneLine(text: string, maxWidth: number, style: TextStyle): boolean {
  return text.length * style.fontSize <= maxWidth || textWidth(text, style) <= maxWidth;
}

/** The largest font size, from `fontSize` down in steps of 1, at which a text fits on one line, or else `smallest`. */
export function fittingFontSize(text: string, maxWidth: number, smallest: number, style: TextStyle): number {
  let fontSize = style.fontSize;
  while (fontSize > smallest && !fitsOneLine(text, maxWidth, { ...style, fontSize })) fontSize--;
  return fontSize;
}

export interface TextBoxStyle extends TextStyle {
  lineHeight?: number;
  /** The width in pixels at which lines break; without it, they don't. */
  maxWidth?: number;
  maxLines?: number;
}

interface Size {
  width: number;
  height: number;
}

/** Adds its size to each text. All are laid out together, which takes hardly longer than for a single one. */
export function textSizes<T extends { text: string; style: TextBoxStyle }>(texts: T[]): (T & Size)[] {
  const boxes = texts.map((text) => ({ text, box: createTextBox(text.text, text.style) }));
  document.body.append(...boxes.map(({ box }) => box));
  const sized = boxes.map(({ text, box }) => {
    const { width, height } = box.getBoundingClientRect();
    return { ...text, width, height };
  });
  for (const { box } of boxes) box.remove();
  return sized;
}

function createTextBox(text: string, style: TextBoxStyle): HTMLElement {
  const box = document.createElement('div');
  const { fontSize, fontWeight = 400, fontFamily = getPageFontFamily(), lineHeight, maxWidth } = style;
  Object.assign(box.style, {
    position: 'fixed',
    visibility: 'hidden',
    width: 'max-content',
    maxWidth: maxWidth === undefined ? '' : `${maxWidth}px`,
    font: `${fontWeight} ${fontSize}px/${lineHeight ?? 'normal'} ${fontFamily}`,
    whiteSpace: maxWidth === undefined ? 'pre' : 'pre-wrap',
    overflowWrap: 'break-word',
  });
  if (style.maxLines) {
    Object.assign(box.style, { display: '-webkit-box', overflow: 'hidden', webkitBoxOrient: 'vertical' });
    box.style.setProperty('-webkit-line-clamp', String(style.maxLines));
  }
  box.textContent = text;
  return box;
}
