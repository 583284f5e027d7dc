/** A line of a clip's subtitles, from `startMs` to `endMs` inclusive. */
export interface ScriptWrapper {
  startMs: number;
  endMs: number;
  english: string;
  chinese: string;
}

/** The line for a place in a clip, among lines in the order of their times. */
export function findScript(lines: readonly ScriptWrapper[], position: number): ScriptWrapper | null {
  let [low, high] = [0, lines.length - 1];
  while (low <= high) {
    const middle = Math.floor((low + high) / 2);
    const line = lines[middle] as ScriptWrapper;
    if (position < line.startMs) high = middle - 1;
    else if (position <= line.endMs) return line;
    else low = middle + 1;
  }
  return null;
}
