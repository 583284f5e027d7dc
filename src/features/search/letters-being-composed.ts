import { targetPlatform } from '~/toolkit/platform';
import type { Composition } from '~/toolkit/text/text-field';

const initial = "[' \u2006]?(?:[zcs]h|[b-df-hj-np-tw-z])";
const final = '(?:a[io]?|ei?|ou?|i(?:ao?|e|o|u)?|u(?:ai?|e|i|o)?|[vü]e?)(?:ng?|r)?';
/** Syllables one after the other, the last of which may be unfinished. */
const pinyin = new RegExp(`^(?:(?:^|[' \u2006]|${initial})${final})*(?:${initial})?$`, 'i');

/**
 * On an iPhone only Chinese is composed. Android's keyboards compose English words too, whose letters count one by one,
 * and some of them make Chinese of letters that mean nothing yet. Nothing tells which one it is, but what it made the
 * last time and what the letters look like.
 */
export class LettersBeingComposed implements Composition {
  private _becameChinese = false;

  counts(letters: string): boolean {
    if (targetPlatform() === 'ios') return false;
    return !this._becameChinese || !pinyin.test(letters);
  }

  settle(text: string): void {
    if (text) this._becameChinese = /\p{Script=Han}/u.test(text);
  }
}
