import { expect, it } from 'vitest';
import { newPlayer } from '../../server/player/Player';
import { type Files, serverWith, today } from './otherLessons';

const changed = (files: Files, change: (text: string) => string): Files =>
  files.map(([folder, name, text]) => [folder, name, change(text)]);

/** Everything by which the server knows what players have reached, as it stands with lessons of this kind. */
async function known(files: Files) {
  const { words, wordBooks, classes, levelsOf, levelUnits, namesAt, namesIn } = await serverWith(files);
  const levels = [1, 2, 3, 4, 5, 6].flatMap((island) =>
    levelsOf(island).map((level) => [island, level] as const),
  );
  const units = levels.flatMap((level) => levelUnits(...level));
  return {
    words: words.length,
    isPlayed: [...units, ...wordBooks.flatMap((book) => book.units.map((unit) => unit.words))].every(
      ({ length }) => length,
    ),
    names: [
      levels.map((level) => levelUnits(...level).map((_, i) => namesAt(...level, i + 1))),
      wordBooks.map(({ units }) => units.map(namesIn)),
      classes.map(namesIn),
    ],
  };
}

it('keeps all that players have reached while first words, and all words of a unit, have a slip', async () => {
  const whole = await known(today);
  const slipped = await known(
    changed(today, (text) =>
      text
        .split(/^(?=== )/m)
        // Without its class no word can be played.
        .map((unit, i) => unit.replace(new RegExp('\\| [a-z]+\\. ', i % 9 ? '' : 'g'), '| '))
        .join(''),
    ),
  );
  expect(slipped.words).toBeLessThan(whole.words * 0.8);
  expect(slipped).toEqual({ ...whole, words: slipped.words });
});

const [first, ...others] = today;

it('opens no chest of a word book twice while a lesson has lost a heading', async () => {
  const before = await serverWith(today);
  const { shelf, bookChests } = newPlayer('', 0);
  for (const book of before.wordBooks) {
    for (const unit of book.units.keys()) before.passIn(shelf, book, unit, 0);
    for (const share of before.SHARES) before.openChest(book, shelf, bookChests, share);
  }
  const { wordBooks, trackOf, OPENED } = await serverWith([
    ...changed([first], (text) => text.replace(/^== home\n/m, '')),
    ...others,
  ]);
  const flags = wordBooks.flatMap((book) => trackOf(book, shelf, bookChests).AwardList);
  expect(flags.filter(({ RecFlag }) => RecFlag !== OPENED)).toEqual([]);
});

it('tells of a lesson that has lost its words, and not of all that used them', async () => {
  await serverWith([...changed([first], () => ''), ...others]);
  const { allSlips } = await import('../../content/allSlips');
  expect(allSlips()).toEqual([
    {
      file: `${first[0]}/${first[1]}`,
      fault: expect.arrayContaining([expect.stringContaining('has no words')]),
    },
  ]);
});
