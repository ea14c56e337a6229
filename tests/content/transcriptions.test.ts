import { expect, it } from 'vitest';
import { tryOutWords, words } from '../../content/words';
import { hear, type Phone } from '../../content/words/propose/heard';
import { handSet } from '../../content/words/propose/oddWords';

/** Read over in a dictionary: here the synthesiser goes its own way. */
const readOver = new Set(
  (
    'quality quantity equality beyond consumer nutrition accomplish Oceania vocabulary welcome industry ' +
    'blouse python calligraphy thoroughly characteristic qualification candidate generosity diagnose semester ' +
    'curriculum ' +
    'crayon mountain want close live record cupboard ancient enthusiastic temporary interfere military export ' +
    'kindergarten species advance almond sloth difficulty curiosity estimate delegate column content ' +
    'excuse pants awesome necessary secretary primary laboratory grassland category buffet falcon reindeer construct phenomenon drowsy permit algorithm'
  ).split(' '),
);
const isReadOver = (word: string) => readOver.has(word) || handSet.has(word);

/** Length, stress and weak vowels don't tell words apart. */
const alike: [RegExp, string][] = [
  [/[ˈː -]/g, ''],
  [/[iɪ]/g, 'ɪ'],
  [/rr/g, 'r'],
  // pan-cake, but an-kle
  [/ŋ(?=[kɡ])/g, 'n'],
  [/ə([ln])/g, '$1'],
];
const plain = (text: string) => alike.reduce((each, [from, to]) => each.replace(from, to), text);
const write = (phones: Phone[]) => phones.map(({ symbol }) => symbol).join('');

it('transcribes words as the speech synthesiser says them', async () => {
  const wrong: string[] = [];
  for (const { word, uk, us } of [...words, ...tryOutWords]) {
    if (isReadOver(word)) continue;
    const each = word.split(/[ -]/);
    const said = await Promise.all(each.filter((one) => !isReadOver(one)).map(hear));
    // A phrase with an odd word in it has been looked at there.
    if (said.length < each.length) continue;
    const heard = [said.map((one) => write(one.uk)).join(''), said.map((one) => write(one.us)).join('')];
    if (plain(uk) !== plain(heard[0]) || plain(us) !== plain(heard[1]))
      wrong.push(`${word}: ${uk} ${us}, heard ${heard.join(' ')}`);
  }
  expect(wrong).toEqual([]);
}, 120_000);
