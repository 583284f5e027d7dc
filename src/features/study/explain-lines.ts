/** The two halves of a word's meanings, each as a line of text. */
export function explainLines(explains: string[]): [string, string] {
  const half = Math.ceil(explains.length / 2);
  const join = (texts: string[]) => texts.filter((text) => text).join('   ');
  return [join(explains.slice(0, half)), join(explains.slice(half))];
}

/** The meanings of a word as two lines of text, or as one if there is only one meaning. */
export function inTwoLines(explains: string[]): string {
  return explainLines(explains)
    .filter((line) => line)
    .join('\n');
}
