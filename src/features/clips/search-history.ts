import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { StringUtil } from '~/data/string-util';

const mostEntries = 20;

/** What the learner has searched for on this phone, each text with a short meaning; the oldest one first. */
export const SearchHistory = {
  /** Puts a search at the end. One without a meaning has found nothing worth keeping. */
  async add(searchedText: string, meaning: string): Promise<void> {
    if (!meaning) return;
    // Three question marks part it from its meaning.
    const searchKey = searchedText.replaceAll('???', '？？？');
    const preferences = await SpUtil.getInstance();
    const entries = preferences.getStringList(SpKeys.searchHistory) ?? [];
    const others = entries.slice(1 - mostEntries).filter((entry) => {
      const map = StringUtil.getAnalysisMap(entry);
      return map && !Object.hasOwn(map, searchKey);
    });
    void preferences.putStringList(SpKeys.searchHistory, [...others, `${searchKey}???${meaning}`]);
  },
};
