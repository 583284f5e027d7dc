import type { ReactNode } from 'react';

/** One widget in one state. */
export interface Exhibit {
  name: string;
  /** What to know when looking at the widget. */
  note?: string;
  show(): ReactNode;
  /** The height in pixels that the widget gets, if it needs a given one. */
  height?: number;
  dark?: boolean;
}

/** The widgets under one heading of `/kit`. Each file `*.exhibits.tsx` of this folder exports one as its default. */
export interface Gallery {
  title: string;
  exhibits: Exhibit[];
}
