/** The colours of a clip's seek bar. */
export interface VideoProgressColors {
  played: string;
  buffered: string;
  background: string;
}
