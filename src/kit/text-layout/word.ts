import type { TextStyle } from '~/toolkit/text/measure';

export enum WordMode {
  /** A word of the sentence. */
  Normal = 'Normal',
  /** A gap, empty or with an answer that is not judged yet. */
  Answer = 'Answer',
  Right = 'Right',
  Wrong = 'Wrong',
  /** A translation in the place of a gap. */
  Translation = 'Translation',
}

export interface TextSpan {
  text: string;
  /** The look, where it differs from that of the sentence. */
  style?: Partial<TextStyle> & { color?: string };
}

/** What a gap of a sentence holds. */
export interface AnswerInfo {
  wordMode: WordMode;
  /** Its text may be empty. */
  span: TextSpan;
  /** The gap's width in pixels. Without it, the gap is as wide as its text. */
  slotWidth?: number;
}
