import { expect, test } from 'vitest';
import { readBritish, readPhonetics } from './phonetics';

test.each([
  ['ˈkærəktər', 'ˈkærəktə', 'ˈkærəktər'],
  ['ɡlaːs', 'ɡlɑːs', 'ɡlæs'],
  ['dɒːɡ', 'dɒɡ', 'dɔːɡ'],
  ['stɒp', 'stɒp', 'stɑːp'],
  ['ˈst(j)uːdnt', 'ˈstjuːdnt', 'ˈstuːdnt'],
  ['ˈhʌri', 'ˈhʌri', 'ˈhɜːri'],
  ['hɪər', 'hɪə', 'hɪr'],
  ['ˈfaɪər', 'ˈfaɪə', 'ˈfaɪər'],
  ['ɑːnt/ænt', 'ɑːnt', 'ænt'],
])('%s is said %s in London and %s in New York', (text, uk, us) => {
  expect(readPhonetics(text)).toEqual({ uk, us });
});

test.each([
  ['homework', "'hәumwә:k", 'ˈhəʊmwɜːk', 'ˈhoʊmwɜːrk'],
  ['classroom', "'klɑ:sru:m", 'ˈklɑːsruːm', 'ˈklæsruːm'],
  ['market', "'mɑ:kit", 'ˈmɑːkɪt', 'ˈmɑːrkɪt'],
  ['forget', "fә'get", 'fəˈɡet', 'fərˈɡet'],
])('the sounds of %s, which the lexicon writes %s, are read as %s and %s', (word, phonetic, uk, us) => {
  expect(readBritish(phonetic, word)).toEqual({ uk, us });
});
