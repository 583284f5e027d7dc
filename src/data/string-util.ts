const separator = '???';

export const StringUtil = {
  /** The parts of a text that is kept as one: null without a text, and no parts when it has no separator. */
  getAnalysisStringList(text: string | null): string[] | null {
    if (!text) return null;
    return text.includes(separator) ? text.split(separator) : [];
  },

  /** The second part of such a text under its first. */
  getAnalysisMap(text: string | null): Record<string, string> | null {
    const parts = StringUtil.getAnalysisStringList(text);
    const [key, value] = parts ?? [];
    return parts && (key === undefined ? {} : { [key]: value ?? '' });
  },

  isContainChinese: (text: string) => /[\u4e00-\u9fa5]/.test(text),
};
