const separator = '???';

export const StringUtil = {
  /** Splits a text at its separators. Gives null if there is no text, and no parts if it has no separator. */
  getAnalysisStringList(text: string | null): string[] | null {
    if (!text) return null;
    return text.includes(separator) ? text.split(separator) : [];
  },

  /** Makes an object of a text with separators: its first part is the key, and the second the value. */
  getAnalysisMap(text: string | null): Record<string, string> | null {
    const parts = StringUtil.getAnalysisStringList(text);
    const [key, value] = parts ?? [];
    return parts && (key === undefined ? {} : { [key]: value ?? '' });
  },

  isContainChinese: (text: string) => /[\u4e00-\u9fa5]/.test(text),
};
