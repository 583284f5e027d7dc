import { Preference } from '~/data/preference';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { StringUtil } from '~/data/string-util';
import { User } from '~/data/user';

const mostEntries = 20;

export const SearchHistory = {
  /** What the learner has searched for on this phone, each text with a short meaning; the oldest one first. */
  entries: new Preference<string[]>(SpKeys.searchHistory, [], 'learner'),

  /** Gives what a guest has searched for to whoever has signed in. */
  async takeOverGuestSearches(): Promise<void> {
    const preferences = await SpUtil.getInstance();
    const guestSearches = preferences.getStringList(SpKeys.searchHistory) ?? [];
    if (User.instance.userId === null || !guestSearches.length) return;
    void preferences.putStringList(SpKeys.searchHistory, []);
    keep(guestSearches);
  },

  /** Adds a search at the end. Without a meaning, it isn't kept. */
  async add(searchedText: string, meaning: string): Promise<void> {
    if (!meaning) return;
    // In an entry, three question marks separate the text from its meaning. One at the end of the text would be taken
    // for the first of them.
    const searchKey = searchedText.replaceAll('???', '？？？').replace(/\?$/, '? ');
    // Until the stored searches are loaded, there seem to be none, and saving would overwrite them.
    await SpUtil.getInstance();
    keep([`${searchKey}???${meaning}`]);
  },
};

function keep(searches: string[]): void {
  const { entries } = SearchHistory;
  entries.value = searches.reduce(append, entries.value);
}

/** Adds an entry at the end. An earlier entry for the same text goes. */
function append(entries: string[], entry: string): string[] {
  const [searchKey = ''] = StringUtil.getAnalysisStringList(entry) ?? [];
  const others = entries.slice(1 - mostEntries).filter((other) => {
    const map = StringUtil.getAnalysisMap(other);
    return map && !Object.hasOwn(map, searchKey);
  });
  return [...others, entry];
}
