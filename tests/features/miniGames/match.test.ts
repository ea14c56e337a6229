/*
 * Plays the window game by tapping, and reads from its private `hidden` list which windows belong
 * together, so no test depends on where the monsters were put. A test sets `game` first, since the
 * helpers work on that variable. `pair` chooses two windows, and `tryPair` opens them and lets
 * time pass until they are judged.
 */
import { expect, it } from 'vitest';
import { MatchGameView } from '../../../src/features/miniGames/match/MatchGameView';
import { areFriends, hide } from '../../../src/features/miniGames/match/windows';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

const NAME_AND_SOUND = '匹配字母名跟字母音';
const letters = lesson(
  '怪物开窗',
  [['A|a,B|b,C|c', '', '匹配大写和小写字母']],
  [['Aa,Bb,Cc', '', NAME_AND_SOUND]],
  [['Aa,Bb,Cc', 'apple|ant,ball,cat', '匹配字母和单词']],
);

let game: MatchGameView;
const open = async (index: number) => {
  const window = game.winList.cellAt(index);
  if (window) tap(window);
  await step(800);
};
const windows = () => game.winList.shownCells;
/** Two closed windows whose monsters are friends, or aren't. */
function pair(areRight: boolean) {
  // A window's `index` is also the place of its monster in this list.
  const hidden = (game as unknown as { hidden: ReturnType<typeof hide> }).hidden;
  const closed = windows().flatMap(({ monsterImg, index }) => (monsterImg.visible ? [] : [index]));
  // With `one < other` no window is tried with itself and no pair twice: 0, 2 and 5 give 0-2, 0-5
  // and 2-5.
  for (const one of closed)
    for (const other of closed)
      if (one < other && areFriends(hidden[one], hidden[other]) === areRight) return [one, other];
  throw new Error('There is no such pair');
}
async function tryPair(areRight: boolean) {
  // The pair is chosen once, while both windows are closed; after the first tap that window would
  // no longer count.
  for (const index of pair(areRight)) await open(index);
  await step(1000);
}

it('is won with three stars when all friends are found', async () => {
  game = new MatchGameView(letters);
  game.popup();
  // Three pairs fill a stage. After the last one the text stays at 3/3, as no fourth stage
  // follows.
  for (const next of ['2/3', '3/3', '3/3']) {
    for (let found = 0; found < 3; found++) await tryPair(true);
    await step(2000);
    expect(game.levelTxt.text).toBe(next);
  }
  const { dialog, stars } = await result();
  expect(stars).toBe(3);
  dialog?.leftBtn.emit('click', {} as never);
  await step(500);
  expect([game.levelTxt.text, game.remianTxt.text, game.star1.skin]).toEqual([
    '1/3',
    '剩余次数：9',
    'img/common/star_g.png',
  ]);
});

it('is over when the tries of a stage are used up, and keeps the stars of those before', async () => {
  game = new MatchGameView(letters);
  game.popup();
  for (let found = 0; found < 3; found++) await tryPair(true);
  await step(2000);
  for (let missed = 0; missed < 8; missed++) await tryPair(false);
  expect((await result()).stars).toBe(1);
});

it('opens two windows and no more until they are judged, and says again what was heard', async () => {
  game = new MatchGameView(lesson('怪物开窗', [['Aa,Bb,Cc', '', NAME_AND_SOUND]]));
  game.popup();
  const speaker = windows().find(({ soundBtn }) => soundBtn.visible);
  const others = windows().filter((window) => window !== speaker);
  if (speaker) tap(speaker);
  tap(others[0]);
  tap(others[1]);
  expect(windows().filter(({ monsterImg }) => monsterImg.visible)).toHaveLength(2);
  const before = heard.length;
  if (speaker) tap(speaker);
  expect(heard.slice(before).map(({ path }) => path)).toEqual([
    expect.stringMatching(/lettergame\/[abc]Letter\.wav/),
  ]);
});

it.each([
  ['ce', 'se', true],
  ['ce', 've', false],
])('a group that is read is the friend of those that sound like it: %s and %s', (read, said, areRight) => {
  // Answers and groups go by place: ce has the group ce|se, se has the same one, and ve stands
  // alone.
  const hidden = hide({ Id: 1, Title: NAME_AND_SOUND, Answer: 'ce,se,ve', Option: 'ce|se,ce|se,ve' });
  const find = (item: string, isHeard: boolean) =>
    hidden.find((one) => one.item === item && one.isHeard === isHeard) ?? hidden[0];
  expect(areFriends(find(read, false), find(said, true))).toBe(areRight);
  // Two that are both read are no friends, even where they sound alike: one of the two must be
  // heard.
  expect(areFriends(find(read, false), find(said, false))).toBe(false);
});
