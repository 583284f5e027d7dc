import { expect, test } from 'vitest';
import { readPhonetics } from './phonetics';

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
