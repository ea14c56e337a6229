/*
 * Checks the choir of letters, both with a lesson, where the called letter has to be found, and
 * without one, where letters sing while they are held. The helpers read the calls from the sound
 * paths, as Names/J or Sounds/J, and tap the singer of the last letter called. A right tap is
 * followed by praise, and the next call comes only after it, so the tests wait in between.
 */
import { expect, it } from 'vitest';
import { LetterSoundView } from '../../../src/features/miniGames/letterSound/LetterSoundView';
import type { Singer } from '../../../src/features/miniGames/letterSound/Singer';
import { step } from '../../support/engine';
import { lift, press, tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

let game: LetterSoundView;
const open = () => {
  game = new LetterSoundView(lesson('听音选字母', [['JKLM']], [['JKLM']], [['JKLM']]));
  game.popup();
};
const singer = (letter: string) =>
  (game.choir.children as Singer[]).find((each) => each.letter === letter) as Singer;
const calls = () => heard.flatMap(({ path }) => /lettersound\/(\w+\/[A-Z])\.wav/.exec(path)?.[1] ?? []);
const called = () => calls().at(-1)?.at(-1) ?? '';

it('calls each letter by its name, then by its sound, at last in any order, and always ends with three stars', async () => {
  open();
  const asked: string[] = [];
  // Four letters in three stages make 12 calls. After every fourth the wait is longer, since the
  // next stage has to begin.
  for (let i = 0; i < 12; i++) {
    await step(200);
    asked.push(calls().at(-1) ?? '');
    tap(singer(called()));
    await step(i % 4 === 3 ? 4000 : 1500);
  }
  expect(asked.slice(0, 8).join(' ')).toBe(
    'Names/J Names/K Names/L Names/M Sounds/J Sounds/K Sounds/L Sounds/M',
  );
  // The last stage mixes the letters, so they are sorted before they are compared. The first eight
  // have a fixed order.
  expect(asked.slice(8).sort().join(' ')).toBe('Sounds/J Sounds/K Sounds/L Sounds/M');
  expect((await result()).stars).toBe(3);
});

it('goes on calling after a wrong letter, until the right one is praised', async () => {
  open();
  tap(singer('M'));
  await step(6000);
  expect(new Set(calls())).toEqual(new Set(['Names/J']));
  // The call is repeated for as long as nobody finds J, and the wrong tap on M doesn't move it on.
  expect(calls().length).toBeGreaterThan(2);
  tap(singer('J'));
  // Falls into the praise for J, so it must not count, although K is the next letter.
  tap(singer('K'));
  const before = calls().length;
  expect([singer('J').isFound, singer('K').isFound]).toEqual([true, false]);
  await step(1500);
  expect(calls().slice(before)[0]).toBe('Names/K');
});

it('takes c for k when only their common sound is called', async () => {
  game = new LetterSoundView(lesson('听音选字母', [['K']], [['K']], [['K']]));
  game.popup();
  tap(singer('C'));
  // The first stage calls the name, and the names of C and K differ. The second calls the sound
  // they share, so there C is accepted as well.
  expect(singer('C').isFound).toBe(false);
  tap(singer('K'));
  await step(4000);
  expect(called()).toBe('K');
  tap(singer('C'));
  expect([singer('C').isFound, singer('K').isFound]).toEqual([true, true]);
});

// Three moments at which something is still due: the rest of a call, its repetition, or the next
// letter after praise. None of them may be heard once the game is closed.
it.each([
  ['in the middle of a call', async () => {}],
  ['between two calls', () => step(200)],
  ['in the middle of praise', async () => tap(singer('J'))],
])('is silent once it has closed %s', async (_, until) => {
  open();
  await until();
  game.close();
  const before = calls().length;
  await step(6000);
  expect(calls()).toHaveLength(before);
});

it('lets letters sing as long as they are held when there is no lesson, in the chosen voice', async () => {
  game = new LetterSoundView();
  game.popup();
  press(singer('B'));
  await step(3000);
  expect(new Set(calls())).toEqual(new Set(['Names/B']));
  expect(calls().length).toBeGreaterThan(1);
  lift(singer('B'));
  tap(game.audioSwitch);
  const before = calls().length;
  await step(3000);
  press(singer('C'));
  // One call in all since the finger was lifted, so B fell silent during those three seconds, and
  // the switch now gives the sound instead of the name.
  expect(calls().slice(before)).toEqual(['Sounds/C']);
});

it('changes the order and the case of free letters, one change at a time', async () => {
  game = new LetterSoundView();
  game.popup();
  tap(game.layoutSwitch);
  // Comes while the letters are still moving. If it counted, the order would be back to the
  // alphabet.
  tap(game.layoutSwitch);
  tap(game.caseSwitch);
  press(singer('Q'));
  lift(singer('Q'));
  expect(calls()).toEqual([]);
  await step(2100);
  expect([game.layoutTxt.text, game.caseTxt.text]).toEqual(['键盘顺序', '小写字母']);
  // Q has moved to its place in the keyboard order, and only now that the change is over does the
  // switch work again.
  expect([singer('Q').x, singer('Q').y]).toEqual([122, 182]);
  tap(game.layoutSwitch);
  expect(game.layoutTxt.text).toBe('字母顺序');
});
