/*
 * Makes sure that the synthesiser speaks words as the lessons transcribe them. Text passes through
 * asTaught or spelledFor, which respell what would be misread, and saysAsTaught compares the
 * outcome with the lesson; wrong readings are gathered so that one run shows them together. The
 * long tests go through the lesson words and then through lines from lessons, grammar and films.
 * The short ones pin down single spellings and transcriptions.
 */
import { expect, it, vi } from 'vitest';
import { scenesToDub } from '../../content/films/dubbing';
import { grammarExamples } from '../../content/grammar';
import { read, transcribe } from '../../content/sounds/reading';
import { sayAsWoman } from '../../content/sounds/woman';
import { asHerWords } from '../../content/sounds/womanWords';
import { tryOutWords, words } from '../../content/words';
import { asTaught, saysAsTaught, taughtSounds } from '../../content/words/asTaught';
import { handSet, toAskAbout } from '../../content/words/propose/oddWords';
import { spelledFor } from '../../content/words/spelledFor';
import { linesOf, type Word } from '../../content/words/Word';
import { grammarLessons } from '../../server/rules/grammar';
import { readOut } from '../../src/core/rules/grammar';

/** Read over in a dictionary. The synthesiser reads them in another way, so they are spoken by their sounds. */
const readOver = new Set(
  (
    'crayon mountain welcome thirteen fifteen want close live record fourteen sixteen seventeen ' +
    'eighteen nineteen downstairs ours congratulations cupboard necessary beyond interrupt ancient ' +
    'detail difficulty Singapore curiosity vocabulary increase falcon calligraphy species blouse buffet ' +
    'enthusiastic equality temporary quality quantity estimate category industry transport transfer ' +
    'export headquarters column consumer refund whereas candidate phenomenon military thoroughly recall ' +
    'interfere excuse primary advance pants awesome underwear insult Ms Autumn examination kangaroo thirteenth fifteenth lantern Lantern tulip'
  ).split(' '),
);
/**
 * One listed part is enough for a whole phrase or a hyphenated word. Capitals count, which is why
 * "lantern" stands in the list in both ways.
 */
const isReadOver = (word: string) => word.split(/[ -]/).some((one) => readOver.has(one) || handSet.has(one));

const voices = ['en-gb-x-rp', 'en-us'] as const;

// A word whose spelling asTaught leaves as spelledFor has it needs no more checks. One that is
// respelled has to be on the list of words read over, and must then match its lesson both alone
// and in its sentences.
it('speaks every word as its lesson writes it, alone and in its sentence', async () => {
  const wrong: string[] = [];
  const signs = new Set<string>();
  for (const word of [...words, ...tryOutWords])
    for (const voice of voices) {
      const alone = await asTaught(word.word, voice, word);
      // Gathered before the shortcut below, so the signs of words that need no respelling reach
      // the woman's voice at the end too.
      for (const each of await read(alone, voice)) for (const sign of each.signs) signs.add(sign);
      if (alone === spelledFor(word.word, voice)) continue;
      const name = `${word.word} ${taughtSounds(word, voice)}`;
      if (!isReadOver(word.word)) wrong.push(`${name}: the synthesiser reads it in another way`);
      if (!(await saysAsTaught(word, voice, alone, true))) wrong.push(`${name}: spoken as ${alone}`);
      for (const { en } of word.say) {
        const sentence = await asTaught(en, voice, word);
        // Other forms of a word are left to the synthesiser.
        const isThere = new RegExp(`\\b${word.word}\\b`, 'i').test(en);
        if (isThere && !(await saysAsTaught(word, voice, sentence, false)))
          wrong.push(`${name}: ${sentence}`);
      }
    }
  expect(wrong).toEqual([]);
  // She leaves out a sound that she doesn't have, and complains.
  const complain = vi.spyOn(console, 'error');
  await sayAsWoman([{ signs: [...signs], letters: '', rests: false }], { stretch: 1, hertz: 172 });
  expect(complain).not.toHaveBeenCalled();
}, 300_000);

it('links vowels with an r only where one is written', async () => {
  // Holds both cases: "car is" gets an r between the words, while "Mia is", "drawing", "sawn",
  // "Hua is" and "see-saw is" must stay without one.
  const text = spelledFor('Mia is drawing. The car is sawn. Li Hua is in. A see-saw is.', 'en-gb-x-rp');
  expect(await transcribe(text, 'en-gb-x-rp')).toBe(
    'm_ˈiə ɪ_z d_r_ˈɔː_ɪ_ŋ ð_ə k_ˈɑː_r ɪ_z s_ˈɔː_n l_ˈiː h_w_ˈɑː ɪ_z ˈɪ_n ə s_ˈiː_s_ˈɔː ɪ_z',
  );
});

it('doesn\'t say "Yes, I is"', async () => {
  expect(asHerWords(await read('Yes, it is.', 'en-us')).text).not.toMatch(/\bi\b/);
});

it.each([
  ['close', 'Please cloze the window. It is cold.'],
  ['polish', "[[p'A:lIS]] your shoes until they are like mirrors."],
  ['live', 'Bears liv in the forest.'],
])('has the sense of %s that its sentence teaches', async (text, spoken) => {
  const word = words.find((each) => each.word === text);
  // If no lesson has the word, the value is undefined and the comparison fails, so a word taken
  // out of the lessons doesn't pass unseen.
  expect(word && (await asTaught(word.say[0].en, 'en-us', word))).toBe(spoken);
});

/** Where such a word means something else than in its lesson, and sounds so. */
const otherSense = /excuse me|live broadcast|(has|has already|have|last night Jack) read|break the record/i;

it('says words that are read in two ways as their lesson has them, wherever they stand', async () => {
  const inTwoWays = words.filter(({ word }) => toAskAbout.has(word));
  const untaught = [
    ...grammarExamples.map(({ en }) => en),
    ...grammarLessons.flatMap(({ questions }) => questions.map((question) => readOut(question, true))),
    ...scenesToDub.flatMap(({ scene }) => scene.script.map(({ says = '' }) => says)),
  ];
  // Keyed by text, so a line that stands in several places is checked once. The taught lines come
  // last and win over the same text without a lesson; between two lessons the later one wins.
  const texts = new Map<string, Word | undefined>([
    ...untaught.map((text) => [text, undefined] as const),
    ...words.flatMap((taught) => linesOf(taught).map(({ en }) => [en, taught] as const)),
  ]);
  const wrong: string[] = [];
  for (const [text, taught] of texts) {
    if (otherSense.test(text)) continue;
    for (const word of inTwoWays.filter((each) => new RegExp(`\\b${each.word}\\b`, 'i').test(text)))
      for (const voice of voices) {
        // The text is respelled with the lesson it comes from, if it has one, but judged by the
        // lesson of the word found in it. These may be two different lessons.
        const said = await asTaught(text, voice, taught);
        if (!(await saysAsTaught(word, voice, said, false))) wrong.push(`${word.word}, ${voice}: ${said}`);
      }
  }
  expect(wrong).toEqual([]);
}, 300_000);

// The rows come in near pairs, where the words around decide: "read" turns to "red" after "Last
// night" but stays after "Did you", and "A" is spelled as a letter in "an A" but not in "A cat".
// What is already in double brackets must come out unchanged.
it.each([
  ["Mrs Li is Mr Li's wife.", "Mrs [[l'i:]] is Mr [[l'i:z]] wife."],
  ['Shh! Mr Wang has ten yuan.', "[[SSS]]! Mr [[w'A:N]] has ten [[ju:'A:n]]."],
  ['a live broadcast', 'a live broadcast'],
  ['Excuse me! Is that an excuse?', 'Excuze me! Is that an excuse?'],
  ['Last night Jack read a book in bed.', 'Last night Jack red a book in bed.'],
  ['I read it a year ago. Read it!', 'I red it a year ago. Read it!'],
  ['I need my glasses when I read.', 'I need my glasses when I read.'],
  ['I went home and read. She read, too.', 'I went home and red. She red, too.'],
  ['Did you read a book last weekend?', 'Did you read a book last weekend?'],
  ['I went to the park to read.', 'I went to the park to read.'],
  ["Let's close it. It's close to us.", "Let's cloze it. It's close to us."],
  ['We are close friends. Come close!', 'We are close friends. Come close!'],
  ["Use live music. It's no use!", "Uze live music. It's no use!"],
  ['We use it: the wise use of time.', 'We uze it: the wise use of time.'],
  ['He lives nine lives.', 'He livs nine lives.'],
  ["[[w'eI3:]]", "[[w'eI3:]]"],
  ['From A to Z, or an A. A cat!', "From [['eI]] to Z, or an [['eI]]. A cat!"],
  ['A B C, says the baby.', "[['eI]] B C, says the baby."],
])('spells for the synthesiser what it would take for something else: %s', (text, spelled) => {
  expect(spelledFor(text, 'en-us')).toBe(spelled);
});
