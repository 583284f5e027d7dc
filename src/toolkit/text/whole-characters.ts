/** The beginning of a text: as many whole characters as fit into `room` UTF-16 units. */
export function wholeCharacters(text: string, room: number): string {
  let beginning = '';
  for (const { segment } of new Intl.Segmenter('zh').segment(text)) {
    if (beginning.length + segment.length > room) break;
    beginning += segment;
  }
  return beginning;
}

/** A text, or its beginning and three dots if it has more than `room` UTF-16 units. */
export function ellipsize(text: string, room: number): string {
  return text.length > room ? `${wholeCharacters(text, room)}...` : text;
}
