import { expect, it } from 'vitest';
import { tryOutWords, words } from '../../content/words';
import { asTaught, saysAsTaught, sentenceAsTaught, taughtSounds } from '../../content/words/asTaught';
import { handSet } from '../../content/words/propose/oddWords';

/** Read over in a dictionary. The synthesiser reads them in another way, so they are spoken by their sounds. */
const readOver = new Set(
  (
    'crayon mountain welcome thirteen fifteen want close live record fourteen sixteen seventeen ' +
    'eighteen nineteen downstairs ours congratulations cupboard necessary beyond interrupt ancient ' +
    'detail difficulty Singapore curiosity vocabulary increase falcon calligraphy species blouse buffet ' +
    'enthusiastic equality temporary quality quantity estimate category industry transport transfer ' +
    'export headquarters column consumer refund whereas candidate phenomenon military thoroughly recall ' +
    'interfere excuse primary advance pants awesome underwear insult Ms Autumn examination kangaroo thirteenth fifteenth lantern Lantern'
  ).split(' '),
);
const isReadOver = (word: string) => word.split(/[ -]/).some((one) => readOver.has(one) || handSet.has(one));
/** Britons link its vowels with an r that nobody writes. */
const linked = 'drawing';

const voices = ['en-gb-x-rp', 'en-us'] as const;

it('speaks every word as its lesson writes it, alone and in its sentence', async () => {
  const wrong: string[] = [];
  for (const word of [...words, ...tryOutWords])
    for (const voice of voices) {
      const alone = await asTaught(word, voice);
      if (alone === word.word) continue;
      const name = `${word.word} ${taughtSounds(word, voice)}`;
      if (!isReadOver(word.word)) wrong.push(`${name}: the synthesiser reads it in another way`);
      if (word.word === linked) continue;
      if (!(await saysAsTaught(word, voice, alone, true))) wrong.push(`${name}: spoken as ${alone}`);
      for (const { en } of word.say) {
        const sentence = await asTaught(word, voice, en);
        // Other forms of a word are left to the synthesiser.
        const isThere = new RegExp(`\\b${word.word}\\b`, 'i').test(en);
        if (isThere && !(await saysAsTaught(word, voice, sentence, false)))
          wrong.push(`${name}: ${sentence}`);
      }
    }
  expect(wrong).toEqual([]);
}, 300_000);

it.each([
  ['close', "Please [[kl'oUz]] the window. It is cold."],
  ['polish', "[[p'A:lIS]] your shoes until they are like mirrors."],
  ['live', 'Bears live in the forest.'],
])('has the sense of %s that its sentence teaches', async (text, spoken) => {
  const word = words.find((each) => each.word === text);
  expect(word && (await asTaught(word, 'en-us', word.say[0].en))).toBe(spoken);
});

it.each([
  ['In which period did dinosaurs live?', "In which period did dinosaurs [[l'Iv]]?"],
  ["Mrs Li is Mr Li's wife.", "Mrs Lee is Mr Lee's wife."],
  ['a live broadcast', 'a live broadcast'],
])('reads other words in the sense that a sentence has: %s', async (text, spoken) => {
  const [word] = words;
  expect(await sentenceAsTaught(word, 'en-us', text)).toBe(spoken);
});
