/*
 * Checks how Chinese names in English text are cut into syllables and given sounds. Bare names go
 * through writtenName and must give the full line of letters and sounds, while sentences go
 * through withChineseNames, which swaps a name for phonemes in double brackets. English sentences
 * and the taught words then guard the other side, where nothing may be mistaken for a name.
 */
import { expect, it } from 'vitest';
import { words } from '../../content/words';
import { withChineseNames, writtenName } from '../../content/words/chineseNames';

it.each([
  "Xi'·an | X=ʃ i=iː '= a=ˈæ n=n",
  'Bei·jing | B=b ei=eɪ j=ˈdʒ i=ɪ ng=ŋ',
  'Xia·men | X=ʃ i= a=ɑː m=ˈm e=e n=n',
  'Hai·nan | H=h ai=aɪ n=ˈn a=æ n=n',
  'Si·chuan | S=s i=iː ch=ˈtʃ u=w a=ɑː n=n',
  'Qing·dao | Q=tʃ i=ɪ ng=ŋ d=ˈd ao=aʊ',
  'Gui·lin | G=ɡ u=w i=eɪ l=ˈl i=ɪ n=n',
  'Yi·fan | Y=j i=iː f=ˈf a=æ n=n',
  'Ling·ling | L=l i=ɪ ng=ŋ l=ˈl i=ɪ ng=ŋ',
  'Liu | L=l i=j u=uː',
  'yu·an | y=j u=uː a=ˈæ/ɑː n=n',
  'bao·zi | b=b ao=aʊ z=ˈz i=iː',
  'jiao·zi | j=dʒ i= ao=aʊ z=ˈz i=iː',
])('cuts and sounds a Chinese name by its syllables: %s', (line) => {
  // The row is its own input: its head without the dots, as "Beijing" from "Bei·jing", must give
  // the whole row again.
  expect(writtenName(line.split(' | ')[0].replaceAll('·', ''))).toBe(line);
});

it('takes a first name for one behind that of the family', () => {
  expect(withChineseNames("Chen Jie and Li Hua's friend", 'en-us')).toBe(
    "[[tS'En]] [[dZ'eI]] and [[l'i:]] [[hw'A:z]] friend",
  );
});

it('leaves English as it is', () => {
  const text =
    'Can Ben, Dan, Anna, Linda, Susan, Julian, Julia, Diana, Lisa or June sing "Jingle Bells"? Long Song. Sun, Panda, ' +
    'China, Canada, Kenya, Mexico, London, Hong Kong. He made a change. Change! Guide! Taxi! Like Mike, yin and li.';
  expect(withChineseNames(text, 'en-us')).toBe(text);

  // Entries of several words are split, and each part is tried as written and with a capital, as
  // at the start of a sentence.
  const taught = words.flatMap(({ word }) => word.split(' '));
  const begun = taught.map((word) => word[0].toUpperCase() + word.slice(1));
  const chinese = new Set([...taught, ...begun].filter((word) => writtenName(word)));
  expect([...chinese].sort()).toEqual(['Beijing', 'Fu', 'Yuan', 'yuan']);
});
