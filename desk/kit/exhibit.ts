import type { ReactNode } from 'react';

/** One widget in one state. */
export interface Exhibit {
  name: string;
  /** Anything to be known when looking at it. */
  note?: string;
  show(): ReactNode;
  /** The height in pixels that the widget gets, if it needs a given one. */
  height?: number;
  dark?: boolean;
}

/** A file of this folder whose name ends in `.exhibits.tsx` gives one of these as its default. */
export interface Gallery {
  title: string;
  exhibits: Exhibit[];
}
