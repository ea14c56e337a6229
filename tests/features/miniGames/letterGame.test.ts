/*
 * Drags fallen letters back into their holes and checks order, reach, time limit, sounds and how
 * blocks come to rest. A test opens the game, taps start and waits until the letters have been
 * knocked loose; then blocks can be taken. Dragging uses stage coordinates, worked out from the
 * board's holes. Without a lesson the game has the whole alphabet, no order and a song at the end.
 */
import { expect, it } from 'vitest';
import type { AlertDialog } from '../../../src/app/dialogs/AlertDialog';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { Tool } from '../../../src/app/Tool';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import { HOLES } from '../../../src/features/miniGames/letterGame/board';
import type { LetterBox } from '../../../src/features/miniGames/letterGame/LetterBox';
import { LetterGameView } from '../../../src/features/miniGames/letterGame/LetterGameView';
import { flip } from '../../../src/sound/soundSettings';
import { step } from '../../support/engine';
import { lift, move, press, tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

let game: LetterGameView;
const open = (Id = 4) => {
  game = new LetterGameView({ ...lesson('字母排序', [['ABC']], [['ABC']], [['ABC']]), Id });
  game.popup();
};
const block = (letter: string) =>
  (game.boxes.children as LetterBox[]).find((box) => box.letter === letter) as LetterBox;
/**
 * Sorted, because the order of the children may change when a block is brought to the top.
 */
const loose = () =>
  (game.boxes.children as LetterBox[]).flatMap(({ isLoose, letter }) => (isLoose ? [letter] : [])).sort();
/** The player runs by; the first time what that has led to is explained. */
async function run(isFirst = true) {
  // The explanation is expected after the first run only, and has to be closed before letters can
  // be moved.
  await step(5200);
  const explained = screens.find('AlertDialog') as AlertDialog | undefined;
  expect(!!explained).toBe(isFirst);
  explained?.okBtn.emit('click', {} as never);
  await step(400);
}
/** Drags a block into a hole. */
async function put(letter: string, hole = letter, beside = 0) {
  press(block(letter));
  const place = game.toStage(HOLES[hole].x + beside, HOLES[hole].y);
  move(place);
  // Gives the block time to follow the finger. Lifted at once, it could be dropped short of the
  // hole.
  await step(1000);
  lift(place);
  await step(100);
}
async function putAll() {
  for (const letter of 'ABC') await put(letter);
}

it('is won with three stars when the letters of every stage are back in their holes', async () => {
  open();
  expect(loose()).toEqual([]);
  tap(game.startBtn);
  for (const stage of ['1/3', '2/3', '3/3']) {
    await run(stage === '1/3');
    expect([game.levelTxt.text, loose()]).toEqual([stage, ['A', 'B', 'C']]);
    await putAll();
    expect(loose()).toEqual([]);
    await step(1600);
  }
  expect((await result()).stars).toBe(3);
});

it('takes letters in their order only, and into their own holes', async () => {
  open();
  tap(game.startBtn);
  await run();
  // Three refusals: C before A, A in the hole of B, and A 60 beside its own. At 30 beside it is
  // accepted, and then sits exactly in the hole, upright.
  await put('C');
  await put('A', 'B');
  await put('A', 'A', 60);
  expect(loose()).toEqual(['A', 'B', 'C']);
  await put('A', 'A', 30);
  expect(loose()).toEqual(['B', 'C']);
  expect(block('A')).toMatchObject({ ...HOLES.A, rotation: 0 });
});

it.each([
  [4, 111],
  [14, 241],
])('lesson %d keeps the stars of the stages before when a later one takes too long', async (id, seconds) => {
  open(id);
  tap(game.startBtn);
  await run();
  // The first stage can still be won after two minutes, more than the 111 seconds that end a later
  // stage in lesson 4.
  await step(120_000);
  await putAll();
  await step(1600);
  await run(false);
  expect(game.timeBox.visible).toBe(true);
  // Whoever reads the help loses no time.
  Tool.alert('怎么玩');
  await step(seconds * 1000);
  screens.find<AlertDialog>('AlertDialog')?.close();
  // A whole time limit has passed behind the open dialog, and the star must still be there in
  // full.
  expect(game.timeStar.alpha).toBe(1);
  // Leaves next to nothing of the time. Putting back three letters takes 1.1 seconds each, 3.3 in
  // all, so they come too late and only the first star remains.
  await step((seconds - 0.4) * 1000);
  await putAll();
  expect((await result()).stars).toBe(1);
});

it('says the letter that is asked in the first stage, and any that is taken', async () => {
  open();
  tap(game.startBtn);
  await run();
  await put('A');
  press(block('C'));
  // In turn: a is asked, a is taken, b is asked once A is in place, and c is said although it
  // isn't its turn.
  expect(heard.flatMap(({ path }) => /lettergame\/(\w)Letter/.exec(path)?.[1] ?? [])).toEqual([...'aabc']);
});

it('lets letters fall to the real ground of any stage', async () => {
  stage.resize(2400, 1080);
  open();
  tap(game.startBtn);
  await run();
  // Measured on the stage, where y grows downwards, so the largest value belongs to the lowest
  // block. After the resize the blocks must lie on the new ground, neither above it nor below the
  // edge.
  const lowest = () => Math.max(...[...'ABC'].map((letter) => block(letter).toStage(40, 38).y));
  expect(lowest()).toBeGreaterThan(1000);
  stage.resize(1300, 700);
  await step(1000);
  expect(lowest()).toBeGreaterThan(640);
  expect(lowest()).toBeLessThan(670);
});

it('lets letters come to rest so that they can be read', async () => {
  game = new LetterGameView();
  game.popup();
  tap(game.startBtn);
  await run();
  await step(2000);
  const turned = (game.boxes.children as LetterBox[]).map(({ rotation }) =>
    Math.cos((rotation * Math.PI) / 180),
  );
  // The cosine treats left and right tilts and full turns alike: 350 degrees gives 0.98 and
  // passes, 90 gives 0 and fails. The bound means that no letter leans by 45 degrees or more.
  expect(Math.min(...turned)).toBeGreaterThan(Math.cos(Math.PI / 4));
});

it('lets all letters fall without a lesson, takes them in any order, and sings when the last one is back', async () => {
  game = new LetterGameView();
  game.popup();
  tap(game.startBtn);
  await run();
  expect(loose()).toHaveLength(26);
  tap(game.uplowBtn);
  expect(block('Q').letterTxt.text).toBe('q');
  for (const letter of [...'ZYXWVUTSRQPONMLKJIHGFEDCBA']) {
    // With 26 blocks in a heap, one may lie under another, and a press would take the upper one.
    game.blocks.find(letter).toTop();
    await put(letter);
  }
  expect(loose()).toEqual([]);
  flip('soundOn');
  await step(2600);
  // The second flip restores the setting. One more sound follows the song, which is why the song
  // is looked for next to last.
  flip('soundOn');
  expect(heard.at(-2)?.path).toMatch(/alphabet_song/);
  const again = screens.find('ConfirmDialog') as ConfirmDialog;
  again.okBtn.emit('click', {} as never);
  expect(game.startBtn.visible).toBe(true);
});
