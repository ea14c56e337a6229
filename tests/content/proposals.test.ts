import { expect, it } from 'vitest';
import { words } from '../../content/words';
import { american } from '../../content/words/phonetics';
import { LetterPairs } from '../../content/words/propose/letterPairs';
import { propose } from '../../content/words/propose/proposeSounds';
import type { Word } from '../../content/words/Word';

const written = ({ parts, sounds }: Word) => {
  const tokens = sounds.map(({ letters, uk, us, stressed }) => {
    const accent = us === american(letters, uk) ? '' : `/${us}`;
    return `${letters}=${stressed ? 'ˈ' : ''}${uk}${accent}`;
  });
  return `${parts.join('·')} | ${tokens.join(' ')}`;
};

it('proposes sounds and parts as people set them', async () => {
  // It learns from some of the first words, and is asked for others.
  const known = words.slice(0, 240);
  const asked = known.filter((_, i) => i % 4 === 0);
  const taught = new Set([...words.map(({ word }) => word), 'teach']);
  const pairs = new LetterPairs(known.filter((word) => !asked.includes(word)));
  const wrong: string[] = [];
  for (const word of asked) {
    const found = await propose(word.word, { pairs, isWord: (text) => taught.has(text) }, word.pos === 'n.');
    const text = found && `${found.parts.join('·')} | ${found.sounds}`;
    if (text !== written(word)) wrong.push(`${text} for ${written(word)}`);
  }
  expect(wrong.length / asked.length, wrong.join('\n')).toBeLessThan(0.05);
});
