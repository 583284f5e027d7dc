/** The lines of a text, as the browser has broken it. */
export function linesOf(text: Element | null): string[] {
  const lines = new Map<number, string>();
  const range = document.createRange();
  for (const node of text?.childNodes ?? []) {
    for (let index = 0; index < (node.textContent?.length ?? 0); index++) {
      range.setStart(node, index);
      range.setEnd(node, index + 1);
      const line = Math.round(range.getBoundingClientRect().top);
      lines.set(line, (lines.get(line) ?? '') + range);
    }
  }
  return [...lines.values()];
}
