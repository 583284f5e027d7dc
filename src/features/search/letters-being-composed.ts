import { targetPlatform } from '~/toolkit/platform';
import type { Composition } from '~/toolkit/text/text-field';

const initialPattern = "[' \u2006]?(?:[zcs]h|[b-df-hj-np-tw-z])";
const finalPattern = '(?:a[io]?|ei?|ou?|i(?:ao?|e|o|u)?|u(?:ai?|e|i|o)?|[vü]e?)(?:ng?|r)?';
/** Matches pinyin: syllables one after the other, of which the last may be unfinished. */
const pinyin = new RegExp(`^(?:(?:^|[' \u2006]|${initialPattern})${finalPattern})*(?:${initialPattern})?$`, 'i');

/**
 * Decides whether letters that a keyboard is still composing count as typed. On iPhones they don't: English isn't
 * composed there. Android's keyboards also compose English words, whose letters do count. Whether letters will become
 * Chinese can only be guessed: from what became of the last ones, and from whether they look like pinyin.
 */
export class LettersBeingComposed implements Composition {
  private _lastLettersBecameChinese = false;

  countsAsTyped(letters: string): boolean {
    if (targetPlatform() === 'ios') return false;
    return !this._lastLettersBecameChinese || !pinyin.test(letters);
  }

  settle(text: string): void {
    if (text) this._lastLettersBecameChinese = /\p{Script=Han}/u.test(text);
  }
}
