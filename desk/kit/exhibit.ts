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

/** The widgets under one heading of `/kit`. The default export of each `*.exhibits.tsx` here is a gallery. */
export interface Gallery {
  title: string;
  exhibits: Exhibit[];
}
