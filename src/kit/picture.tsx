import type { CSSProperties } from 'react';
import addresses from './picture-addresses';

const byName = new Map(
  Object.entries(addresses).map(([file, address]) => [file.replace(/^\/assets\/images\/|\.\w+$/g, ''), address]),
);

/** The address of one of the client's own pictures, named as its file without ending: "back_arr", "tab_bar/tab_mine". */
export function pictureAddress(name: string): string {
  const address = byName.get(name);
  if (!address) throw new Error(`There is no picture ${name}`);
  return address;
}

const ready = new Map<string, HTMLImageElement>();

/** Loads a picture that will be wanted at a moment's notice. */
export function keepPictureReady(name: string): void {
  if (ready.has(name)) return;
  const image = new Image();
  image.src = pictureAddress(name);
  ready.set(name, image);
}

export interface PictureProps {
  name: string;
  width?: number | string;
  height?: number | string;
  /** What a screen reader says; decoration says nothing. */
  alt?: string;
  fit?: CSSProperties['objectFit'];
  className?: string | undefined;
  style?: CSSProperties;
}

/** React sets an address twice, and each time the web view looks for the picture. */
const setters = new Map<string, (image: HTMLImageElement | null) => void>();

function setterOf(name: string): (image: HTMLImageElement | null) => void {
  let setter = setters.get(name);
  if (!setter) {
    const address = pictureAddress(name);
    // A build makes bitmaps of small pictures, which have more pixels than their size says.
    const [, density] = /@(\dx)/.exec(address) ?? [];
    setter = (image) => {
      if (!image) return;
      if (density) {
        image.srcset = `${address} ${density}`;
      } else {
        // It would count before the new address.
        image.removeAttribute('srcset');
        image.src = address;
      }
    };
    setters.set(name, setter);
  }
  return setter;
}

export function Picture({ name, width, height, alt = '', fit, className, style }: PictureProps) {
  return (
    <img
      ref={setterOf(name)}
      alt={alt}
      draggable={false}
      className={className}
      style={{ width, height, objectFit: fit, ...style }}
    />
  );
}
