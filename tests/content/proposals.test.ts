/*
 * Measures proposed sounds and parts against those that people wrote, then checks special kinds of
 * words and the doubts about spelling. `propose` draws on the knowledge it is handed: letter pairs
 * learnt from known words, lessons already taught and a test for what is a word.
 */
import { expect, it } from 'vitest';
import { words } from '../../content/words';
import { LetterPairs } from '../../content/words/propose/letterPairs';
import { propose, written } from '../../content/words/propose/proposeSounds';
import { spellingDoubt } from '../../content/words/propose/spelling';

it('proposes sounds and parts as people set them', async () => {
  // It learns from some of the first words, and is asked for others.
  const known = words.slice(0, 240);
  // Every fourth word is asked and kept out of the learning below, or the proposals would merely
  // repeat what was learnt. Of 240 words that makes 60 asked and 180 learnt from.
  const asked = known.filter((_, i) => i % 4 === 0);
  const inLessons = new Set([...words.map(({ word }) => word), 'teach']);
  const knowledge = {
    pairs: new LetterPairs(known.filter((word) => !asked.includes(word))),
    taught: new Map(),
    isWord: (text: string) => inLessons.has(text),
  };
  const wrong: string[] = [];
  for (const word of asked) {
    const found = await propose(word.word, knowledge, word.pos === 'n.');
    const text = found && `${found.parts.join('·')} | ${found.sounds}`;
    if (text !== written(word)) wrong.push(`${text} for ${written(word)}`);
  }
  // With 60 words asked, two wrong ones pass (0.033) and three don't (0.05). The message lists
  // each wrong proposal beside the written one.
  expect(wrong.length / asked.length, wrong.join('\n')).toBeLessThan(0.05);
});

it.each([
  ['a word of a phrase as its own lesson does', 'go up', ['go up'], 'g=ɡ o=əʊ u=ˈʌ p=p'],
  ['an abbreviation by its letters', 'ufo', ['u', 'f', 'o'], 'u=juː f=ef o=ˈəʊ'],
  ['a measure by its whole name', 'kg', ['k', 'g'], 'k=ˈkɪlə g=ɡræm'],
  ['a Chinese name by its syllables', 'Chen Jie', ['Chen Jie'], 'Ch=tʃ e=e n=n J=ˈdʒ i= e=eɪ'],
  ['a phrase with a hyphen', 'go-up go', ['go-up go'], 'g=ɡ o=əʊ -= u=ʌ p=p g=ˈɡ o=əʊ'],
])('says %s, and asks nothing about it', async (_, text, parts, sounds) => {
  // `go` is the one lesson known here. Letters without a sound keep an empty right side, as in
  // `i=` and `-=`.
  const taught = new Map([['go', 'go | g=ɡ o=əʊ']]);
  const found = await propose(text, { pairs: new LetterPairs(words), taught, isWord: () => false }, false);
  expect(found).toEqual({ parts, sounds, doubts: [] });
});

it('asks about what looks like a slip, and not about names and new words', () => {
  const asked = ['elefant', 'spinach', 'Doraemon', 'emoji', 'kung'].filter((word) =>
    spellingDoubt(word, ['elephant', 'kung fu']),
  );
  // `elefant` is close to a known word but isn't one, while `kung` is a whole word within the
  // known `kung fu`.
  expect(asked).toEqual(['elefant']);
});
