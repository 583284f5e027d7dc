import { expect, test } from 'vitest';
import { lexicon } from './lexicon';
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
])('the phonetics “%s” are read as %s in London and %s in New York', (text, uk, us) => {
  expect(readPhonetics(text)).toEqual({ uk, us });
});

test.each([
  ['homework', "'hәumwә:k", 'ˈhəʊmwɜːk', 'ˈhoʊmwɜːrk'],
  ['classroom', "'klɑ:sru:m", 'ˈklɑːsruːm', 'ˈklæsruːm'],
  ['market', "'mɑ:kit", 'ˈmɑːkɪt', 'ˈmɑːrkɪt'],
  ['forget', "fә'get", 'fəˈɡet', 'fərˈɡet'],
  ['poor', 'puә. pɒ:', 'pʊə', 'pʊr'],
  ['particularly', "pә'tikjjlәli", 'pəˈtɪkjʊləli', 'pərˈtɪkjʊlərli'],
  ['material', "mә'tiәriәl", 'məˈtɪəriəl', 'məˈtɪriəl'],
  ['opportunity', ".ɒpә'tju:niti", 'ˌɒpəˈtjuːnɪti', 'ˌɑːpərˈtuːnɪti'],
  ['authority', "ɒ:'θɒriti", 'ɔːˈθɒrɪti', 'ɔːˈθɔːrɪti'],
  ['kilometre', "'kilәjmi:tә(r)", 'ˈkɪləʊmiːtə', 'ˈkɪloʊmiːtər'],
  ['wherever', "hwєәr'evә", 'weərˈevə', 'werˈevər'],
  ['concerned', "kәn'sә:nd", 'kənˈsɜːnd', 'kənˈsɜːrnd'],
  ['different', "'difәrәnt", 'ˈdɪfərənt', 'ˈdɪfərənt'],
  ['secretary', "'sekrәtәri", 'ˈsekrətəri', 'ˈsekrəteri'],
  ['territory', "'teritәri", 'ˈterɪtəri', 'ˈterɪtɔːri'],
  ['salary', "'sælәri", 'ˈsæləri', 'ˈsæləri'],
  ['imagery', "'imidʒәri", 'ˈɪmɪdʒəri', 'ˈɪmɪdʒəri'],
])('%s, which the lexicon writes %s, is said %s in London and %s in New York', (word, phonetic, uk, us) => {
  expect(readBritish(phonetic, word)).toEqual({ uk, us });
});

test('the phonetics of words taught at school have only the usual signs', () => {
  const sounds = lexicon
    .examinedWords()
    .flatMap(({ text, phonetic, isTaught }) => (phonetic && isTaught ? [readBritish(phonetic, text)] : []));
  expect(sounds.length).toBeGreaterThan(3000);
  const usual = /^([ˈˌ ]|[iuɑɔɜ]ː|[ae]ɪ|[əoa]ʊ|ɔɪ|[iæeɒʌəɪʊbdfhjklmnprstvwzðŋɡʃʒθ])+$/;
  expect(sounds.filter(({ uk, us }) => !usual.test(uk) || !usual.test(us))).toEqual([]);
});
