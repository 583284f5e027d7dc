export interface SvgNode {
  tag: string;
  attributes: Record<string, string>;
  children: SvgNode[];
}

/** Reads the elements of an SVG text as `art/paint.ts` writes it. */
export function readSvg(text: string): SvgNode[] {
  const root: SvgNode = { tag: 'svg', attributes: {}, children: [] };
  const open = [root];
  for (const [, end, tag = '', rest = '', empty] of text.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (end) {
      open.pop();
      continue;
    }
    const attributes = Object.fromEntries(
      [...rest.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    );
    const node: SvgNode = { tag, attributes, children: [] };
    open.at(-1)?.children.push(node);
    if (!empty) open.push(node);
  }
  return root.children;
}
