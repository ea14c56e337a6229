/*
 * Checks which meanings are offered for a word, and how many. `candidatesOf` takes the words of a
 * set, with or without lists of other meanings, and returns a function that is called with the
 * index of a word; `meaningOptions` makes the offer from its result.
 */
import { afterEach, expect, it } from 'vitest';
import { candidatesOf, meaningOptions } from '../../../src/features/wordModes/meaning/meaningOptions';
import { chance } from '../../support/chance';
import { setRandom } from '../../support/engine';

afterEach(() => setRandom());

const word = (name: string, meaning: string) => ({ word: name, meaning, symbol: '' });
const words = [word('cup', '杯子'), word('hat', '帽子'), word('cap', '帽子'), word('pig', '猪')];
const more = (...names: string[]) => names.map((Cn) => ({ Cn, En: `${Cn}!` }));
const meanings = ({ options }: ReturnType<typeof meaningOptions>) => options.map(({ Cn }) => Cn).sort();

it('offers every meaning once, the right one among them', () => {
  // The offer depends on chance, so many seeds are tried. 'hat' and 'cap' share '帽子', which leaves
  // three different meanings for four words.
  for (let seed = 0; seed < 50; seed++) {
    setRandom(chance(seed));
    const offer = meaningOptions(words[2], candidatesOf(words)(2));
    expect(meanings(offer)).toEqual(['帽子', '杯子', '猪']);
    expect(offer.options).toContain(offer.right);
  }
  const twins = [word('big', '大'), word('large', '大')];
  expect(meanings(meaningOptions(twins[1], candidatesOf(twins)(1)))).toEqual(['大']);
  // The near meanings go before those of the other words, and two of them already fill the offer.
  const known = { ...word('certain', '某些'), near: more('小', '高') };
  const reviewed = [known, word('sure', '确定的'), ...words];
  expect(meanings(meaningOptions(known, candidatesOf(reviewed)(0)))).toEqual(['某些', '小', '高'].sort());
});

it.each([
  [0, 3],
  [1, 3],
  [2, 1],
  [3, 2],
])('gives word %i %i options from the lists of the set', (index, count) => {
  // One list for each word. The right meaning counts within the length: one entry gives 1 option,
  // two give 2, four give no more than 3. Word 1 has no list and gets 3, as from the list before
  // it.
  const lists = [more('书', '马', '盒子', '杯子'), undefined, more('书'), more('书', '马')];
  expect(meaningOptions(words[index], candidatesOf(words, lists)(index)).options).toHaveLength(count);
});

it('has nothing to offer before the first list', () => {
  expect(
    meaningOptions(words[0], candidatesOf(words, [undefined, more('书', '马')])(0)).options,
  ).toHaveLength(1);
});
