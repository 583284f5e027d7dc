import { fittingFontSize } from './measure';

/**
 * For the `ref` of a text on one line: if it is too long for its box, its letters become smaller, down to `smallest`.
 * Called again, for a box of another size, it needs `largest`, since the letters may already be smaller.
 */
export const fitLine = (smallest: number, largest?: number) => (line: HTMLElement | null) => {
  if (!line) return;
  const { width, fontSize, fontWeight, fontFamily } = getComputedStyle(line);
  const style = { fontSize: largest ?? Number.parseFloat(fontSize), fontWeight, fontFamily };
  line.style.fontSize = `${fittingFontSize(line.textContent, Number.parseFloat(width), smallest, style)}px`;
};

/** For the `ref` of a box with texts: if it is too high for the box around it, it is drawn smaller. */
export function fitHeight(box: HTMLElement | null) {
  if (!box) return;
  let scale = 1;
  const fit = () => {
    const room = (box.parentElement?.clientHeight ?? 0) - box.offsetTop;
    const height = box.offsetHeight * scale;
    if (room <= 0 || height < room + 1) return;
    // Takes the square root, since smaller words also need fewer lines. The next frame checks whether that is enough.
    scale *= Math.min(0.97, Math.sqrt(room / height));
    const size = `${100 / scale}%`;
    Object.assign(box.style, { width: size, minHeight: size, transform: `scale(${scale})`, transformOrigin: '0 0' });
    frame = requestAnimationFrame(fit);
  };
  let frame = requestAnimationFrame(fit);
  return () => cancelAnimationFrame(frame);
}
