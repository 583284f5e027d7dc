type Point = [number, number];

/** A line through points; each has a handle towards the point before it and one towards the next, as distances. */
export interface Outline {
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

const round = (value: number) => Number(value.toFixed(2));
const between = (from: Point, to: Point, part: number): Point => [
  from[0] + (to[0] - from[0]) * part,
  from[1] + (to[1] - from[1]) * part,
];

/** Reads the data of an SVG path, which may have the commands M, L, H, V, Q, C and Z. */
export function outlinesOf(data: string): Outline[] {
  const outlines: Outline[] = [];
  let outline: Outline | undefined;
  let at: Point = [0, 0];

  const curveTo = (first: Point, second: Point, end: Point) => {
    if (!outline) throw new Error(`A path has to begin with a move: ${data}`);
    outline.o[outline.o.length - 1] = [round(first[0] - at[0]), round(first[1] - at[1])];
    outline.v.push([round(end[0]), round(end[1])]);
    outline.i.push([round(second[0] - end[0]), round(second[1] - end[1])]);
    outline.o.push([0, 0]);
    at = end;
  };
  const moveTo = (to: Point) => {
    outline = { c: false, v: [[round(to[0]), round(to[1])]], i: [[0, 0]], o: [[0, 0]] };
    outlines.push(outline);
    at = to;
  };
  const lineTo = (to: Point) => curveTo(at, to, to);
  const close = () => {
    if (!outline) return;
    outline.c = true;
    const [start = [0, 0] as Point] = outline.v;
    const end = outline.v.at(-1) ?? start;
    // If the last point lies on the first one, makes them one point with both handles.
    if (outline.v.length > 1 && Math.hypot(end[0] - start[0], end[1] - start[1]) < 0.02) {
      outline.v.pop();
      outline.o.pop();
      outline.i[0] = outline.i.pop() ?? [0, 0];
    }
    at = start;
  };

  for (const [, letter = '', list = ''] of data.matchAll(/([a-z])([^a-z]*)/gi)) {
    const numbers = [...list.matchAll(/-?(?:\d*\.\d+|\d+)/g)].map(Number);
    const command = letter.toUpperCase();
    const size = { M: 2, L: 2, H: 1, V: 1, Q: 4, C: 6, Z: 0 }[command];
    if (size === undefined) throw new Error(`Paths with ${letter} are not supported.`);
    if (command === 'Z') close();
    for (let index = 0; index < numbers.length; index += size) {
      const from = letter === command ? ([0, 0] as Point) : at;
      const point = (pair: number): Point => [
        from[0] + (numbers[index + 2 * pair] ?? 0),
        from[1] + (numbers[index + 2 * pair + 1] ?? 0),
      ];
      if (command === 'M' && index === 0) moveTo(point(0));
      else if (command === 'M' || command === 'L') lineTo(point(0));
      else if (command === 'H') lineTo([point(0)[0], at[1]]);
      else if (command === 'V') lineTo([at[0], from[1] + (numbers[index] ?? 0)]);
      else if (command === 'Q') curveTo(between(at, point(0), 2 / 3), between(point(1), point(0), 2 / 3), point(1));
      else curveTo(point(0), point(1), point(2));
    }
  }
  return outlines;
}
