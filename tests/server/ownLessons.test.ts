/*
 * Runs the game with made-up lessons instead of the real ones, to show that the rules do not
 * depend on how many there are or on which island they lie. The upper part builds words, sounds
 * and meanings into lesson texts. The tests hand these to serverWith or gameWith, which load the
 * modules anew with those lessons, so rules and server parts must come from there or be imported
 * afterwards. One test plays through a server, and the other two ask the rules directly.
 */
import { expect, it } from 'vitest';
import { LADDER, WordMode } from '../../src/core/rules/wordMode';
import type { Fields } from '../../src/net/protocol/kinds';
import { type Files, gameWith, serverWith } from './otherLessons';

const SOUNDS: Record<string, string> = { a: 'æ', c: 'k', g: 'ɡ', i: 'ɪ', o: 'ɒ', u: 'ʌ' };
/**
 * Pairs each letter with its sound: "bab" gives "b=b a=æ b=b". Spaces in phrases are dropped, and
 * a capital keeps its form on the left but is looked up in lower case.
 */
const soundsOf = (word: string) =>
  [...word.replaceAll(' ', '')]
    .map((letter) => `${letter}=${SOUNDS[letter.toLowerCase()] ?? letter.toLowerCase()}`)
    .join(' ');

/** No two words look alike, nor do their meanings. */
const words = [...'aeiou'].flatMap((vowel) =>
  [...'bdfgklmnpstvz'].flatMap((start) => [...'bdfgklmnpstvz'].map((end) => start + vowel + end)),
);
/**
 * Steps of 20 give every word a Chinese character of its own. The largest lesson here has 175
 * entries, which stays well within the range of these characters.
 */
const meaning = (i: number) => String.fromCharCode(0x4e00 + 20 * i);

const lesson = (units: string[][]) => {
  // Counts on across all units, so that a meaning does not come back in a later one.
  let i = 0;
  return units
    .map(
      (unit) =>
        `== animals\n${unit.map((word) => `${word} | n. ${meaning(++i)} | ${soundsOf(word)} | pic=card\n  A ${word}! / 一个！\n`).join('')}`,
    )
    .join('');
};

/**
 * Every plain object inherits these names, so a lookup by word in such an object would find a
 * function where no entry was made.
 */
const ODD = ['constructor', 'toString', 'valueOf'];
/**
 * Phrases start six words apart and have five or six words in turn, so no word is in two of them.
 */
const phrases = Array.from({ length: 12 }, (_, i) => words.slice(6 * i, 6 * i + 5 + (i % 2)).join(' '));
const inUnits = (list: string[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, i) => list.slice(i * size, (i + 1) * size));

const schools: [name: string, files: Files][] = [
  ['three words', [[1, 'own.txt', lesson([words.slice(0, 3)])]]],
  [
    'nine units in a level, phrases of six words, and words that mean something to programs',
    [[1, 'own.txt', lesson([ODD, ...inUnits(phrases, 4), ...inUnits(words.slice(0, 160), 1)])]],
  ],
];

/** What a request may say: whatever fits first is sent. */
const said = [1, 'bab', 0, true, [1], ['bab'], {}];

it.each(schools)(
  'plays a school that teaches %s to its end',
  async (_, files) => {
    // The client and closeAll have to be those loaded together with these lessons, which is why
    // the test closes its servers itself at the end.
    const { Client, serve, traveller, closeAll, handlers, protocol, FAILED } = await gameWith(files);
    const clock = { now: Date.UTC(2025, 2, 3, 4) };
    const server = await serve({ now: () => clock.now });
    const { cross, place } = await traveller(server, clock);
    expect((await cross(1)).filter(({ Micros }) => !Micros.length)).toEqual([]);
    // The next island asks the same again, and is still to be won.
    expect(place().island).toBe(1);
    // Everything else is open to this one, who has come to the last places.
    const { client } = await Client.play(server, 'demo');
    const failed: unknown[] = [];
    const granted = new Set<string>();
    for (const asked of protocol.values()) {
      if (asked.use !== 'request' || !(asked.path in handlers) || /^Account/.test(asked.path)) continue;
      for (const place of [1, 4, 7]) {
        const fields = Object.fromEntries(
          Object.entries(asked.fields as Fields).map(([name, kind]) => {
            // The place is tried first for the fields that name one. Otherwise the first value
            // without a fault is taken, so a field that refuses numbers but accepts text gets
            // "bab", a word from the lessons.
            const values = /^(BigId|Difficulty|BossNo)$/.test(name) ? [place, ...said] : said;
            return [name, values.find((value) => !kind.fault(value, name))];
          }),
        );
        clock.now += 60_000;
        const { Code, Msg } = await client.ask(asked.path, fields);
        // A refusal is a fair answer to such made-up fields, and only FAILED counts against the
        // server. The granted paths are gathered to show that the loop did not merely collect
        // refusals.
        if (Code === 200) granted.add(asked.path);
        if (Msg === FAILED) failed.push([asked.path, fields]);
      }
    }
    expect(failed).toEqual([]);
    // Typing battles, the vocabulary test and the boss draw their words from all lessons.
    expect([...granted]).toEqual(
      expect.arrayContaining(['Finger.Start', 'VocabularySub.Title', 'WorldBoss.Get', 'WorldBoss.Submit']),
    );
    await closeAll();
  },
  240_000,
);

it('leads on island by island where only the first one has lessons, and asks no word of theirs twice at once', async () => {
  const { keptAs, levelsOf, levelUnits, pass, reached } = await serverWith([
    [1, 'own.txt', lesson(inUnits(words.slice(0, 60), 5))],
  ]);
  const passes = {};
  const win = (island: number) => {
    // Units are numbered from one within a level while keys() counts from zero, hence i + 1. The
    // passes pile up from island to island, since all calls to win share one object.
    for (const level of levelsOf(island))
      for (const i of levelUnits(island, level).keys()) pass(passes, keptAs(island, level, i + 1), ...LADDER);
    return reached({ passes, furthest: [1, 0] });
  };
  // Two reviews hold nobody up.
  expect([1, 2, 3].map(win)).toEqual([
    [1, 23],
    [2, 29],
    [3, 35],
  ]);
  // Imported only now, after serverWith has put the lessons in place. At the top of the file they
  // would have loaded the real ones.
  const { battleWords } = await import('../../server/rules/typing');
  const { testWords } = await import('../../server/rules/vocabulary');
  // Later islands ask the first one's words again, so gathering words from several islands could
  // bring doubles. A set as large as the list rules that out.
  for (const asked of [battleWords(6), testWords(1)]) expect(new Set<unknown>(asked).size).toBe(asked.length);
});

it('leaves all that was won on the island where it was learnt, also where the islands before have no lessons', async () => {
  const units = inUnits(words.slice(0, 60), 5);
  const { islandProgress, islandVocabulary, keptAs, pass } = await serverWith([
    [3, 'own.txt', lesson(units)],
  ]);
  const passes = {};
  for (const unit of units) pass(passes, unit, ...LADDER);
  const won = (island: number) => islandProgress(passes, island)[WordMode.Dictation];
  expect([won(1).PassedNum, won(3).PassedNum]).toEqual([0, won(3).TotalNum]);
  // Who begins on the first island learns the same words there.
  const begun = {};
  pass(begun, keptAs(1, 1, 1), WordMode.Compose);
  // One unit of five words is known, out of twelve units with 60 words.
  expect(islandVocabulary(begun, 1, WordMode.Compose)).toEqual({ known: 5, all: 60 });
  // What it asked stays won there when it comes to teach it.
  const moved = await serverWith([[1, 'own.txt', lesson(units)]]);
  expect(moved.unitsOf(begun, 1, 1)[0].GameModes).toBe(`${WordMode.Compose}`);
  expect(moved.unitsOf(begun, 2, 1)[0].GameModes).toBe('');
});
