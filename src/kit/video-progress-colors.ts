export interface VideoProgressColors {
  played: string;
  buffered: string;
  background: string;
}
