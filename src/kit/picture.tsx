import type { CSSProperties } from 'react';
import addresses from './picture-addresses';

const addressesByName = new Map(
  Object.entries(addresses).map(([file, address]) => [file.replace(/^\/assets\/images\/|\.\w+$/g, ''), address]),
);

/** The address of one of the client's pictures, named as its file without ending: "back_arr", "tab_bar/tab_mine". */
export function pictureAddress(name: string): string {
  const address = addressesByName.get(name);
  if (!address) throw new Error(`There is no picture ${name}`);
  return address;
}

const readyPictures = new Map<string, HTMLImageElement>();

/** Loads a picture before it is needed, so that it can then be shown at once. */
export function keepPictureReady(name: string): void {
  if (readyPictures.has(name)) return;
  const image = new Image();
  image.src = pictureAddress(name);
  readyPictures.set(name, image);
}

export interface PictureProps {
  name: string;
  width?: number | string;
  height?: number | string;
  /** What a screen reader says; empty if the picture is only decoration. */
  alt?: string;
  fit?: CSSProperties['objectFit'];
  className?: string | undefined;
  style?: CSSProperties;
}

/**
 * Functions for the `ref` of an `<img>`, by the name of its picture. They set the address, since React would set `src`
 * twice, and the web view would look for the picture each time.
 */
const srcSetters = new Map<string, (image: HTMLImageElement | null) => void>();

function srcSetterOf(name: string): (image: HTMLImageElement | null) => void {
  let setter = srcSetters.get(name);
  if (!setter) {
    const address = pictureAddress(name);
    // The build turns small SVG files without text into bitmaps, four times as wide and high as the picture: "@4x" in
    // the address.
    const [, density] = /@(\dx)/.exec(address) ?? [];
    setter = (image) => {
      if (!image) return;
      if (density) {
        image.srcset = `${address} ${density}`;
      } else {
        // An old `srcset` would win over the new `src`.
        image.removeAttribute('srcset');
        image.src = address;
      }
    };
    srcSetters.set(name, setter);
  }
  return setter;
}

export function Picture({ name, width, height, alt = '', fit, className, style }: PictureProps) {
  return (
    <img
      ref={srcSetterOf(name)}
      alt={alt}
      draggable={false}
      className={className}
      style={{ width, height, objectFit: fit, ...style }}
    />
  );
}
