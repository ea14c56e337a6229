/*
 * Runs through the cave with keys and taps, led by what the private track has ahead. `open` gets
 * past the explanation, `run` past the question, and `steer` then picks a lane again and again
 * while `until` lets time pass. `isSteered` marks the stretch where the player is free to move, so
 * the helpers wait for it to begin and to end. All of them share `game`, which a test sets first.
 */
import { expect, it } from 'vitest';
import type { AlertDialog } from '../../../src/app/dialogs/AlertDialog';
import { Tool } from '../../../src/app/Tool';
import { sounds } from '../../../src/engine/sound/sounds';
import { screens } from '../../../src/engine/stack';
import { courseOf, DOORS } from '../../../src/features/miniGames/running/course';
import type { Runner } from '../../../src/features/miniGames/running/Runner';
import { RunningGameView } from '../../../src/features/miniGames/running/RunningGameView';
import type { RunningHowToPlay } from '../../../src/features/miniGames/running/RunningHowToPlay';
import { laneAt, type Track } from '../../../src/features/miniGames/running/Track';
import { step } from '../../support/engine';
import { key, tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

const UP = 38;
const DOWN = 40;
const vowels = lesson(
  '山洞探险',
  [['a,e,i,o,u', '*[A-Z,y]', '找出元音字母']],
  [['A,E,I,O,U', '*[a-z,Y]', '找出元音字母']],
  [['lip,zip,kid,lid', 'lip,zip,kid,lid,six,mix', '听音选单词']],
);

let game: RunningGameView;
const inside = () => game as unknown as { track: Track; runner: Runner };
const lane = () => laneAt(game.roleBox.y);

async function until(isSo: () => boolean, longest = 60_000) {
  for (let waited = 0; !isSo(); waited += 100) {
    // Fails loudly after the longest wait, so a run that hangs isn't taken for one that arrived.
    if (waited > longest) throw new Error('It never came');
    await step(100);
  }
}

const howToPlay = () => screens.find('RunningHowToPlay') as RunningHowToPlay | undefined;

/** Reads how to play, and runs in. */
async function open(record = vowels) {
  game = new RunningGameView(record);
  game.popup();
  await until(() => !!howToPlay());
  await step(500);
  const dialog = howToPlay();
  if (dialog) tap(dialog.playBtn);
}

/** Reads the question, and runs until the first door is in sight. */
async function run() {
  await until(() => game.targetBox.visible);
  await step(400);
  tap(game.playBtn);
  await until(() => inside().runner.isSteered);
}

/**
 * Coins are passed over, so this is the next door or block, the things that make a lane right or
 * wrong.
 */
const next = () => inside().track.ahead.find(({ kind }) => kind !== 'coin');

/** Goes to the lane that is open, and out of the way of blocks. */
function steer() {
  const thing = next();
  if (!thing) return;
  const isBlock = thing.kind === 'block';
  // Nothing to do when a block is in another lane, or when the open door is in this one.
  if (isBlock !== (thing.lane === lane())) return;
  // From a block in lane 1 the way out is 0, and from 0 or 2 it is 1, so one step is enough.
  const to = isBlock ? (thing.lane === 1 ? 0 : 1) : thing.lane;
  // Lanes count downwards, so a smaller number is up. A door two lanes away takes two calls, and
  // `until` makes the second one later.
  key(to < lane() ? UP : DOWN);
}
async function winStage() {
  await run();
  await until(() => {
    steer();
    return !inside().runner.isSteered;
  });
}

it('is won with three stars behind eighteen doors, and begins anew without a word about how', async () => {
  await open();
  for (let stage = 0; stage < 3; stage++) await winStage();
  const { dialog, stars } = await result();
  expect([stars, game.levelTxt.text]).toEqual([3, '3/3']);
  // Nobody steers for coins here; some simply lie on the way.
  expect(game.coinTxt.text).not.toBe('x0');
  dialog?.leftBtn.emit('click', {} as never);
  await step(1000);
  expect([!!howToPlay(), game.levelTxt.text, game.coinTxt.text]).toEqual([false, '1/3', 'x0']);
});

const calls = () => heard.map(({ path }) => path.replace(/^.*\//, ''));

it('is over at the first wrong door, which shows and says the right one, and keeps the stars', async () => {
  await open(lesson('山洞探险', [['a', 'b,c', '找出元音字母']]));
  await run();
  // The player leaves the right lane if that is where the door is open, so the door is sure to be
  // wrong.
  if (next()?.lane === lane()) key(UP);
  const before = heard.length;
  await until(() => !inside().runner.isSteered);
  // Pressed after the hit, this must change nothing: the sound of the hit is counted once below.
  key(DOWN);
  // No stage was won, so no stars were sent and there is nothing to find. The next line therefore
  // checks that the result did come.
  expect((await result()).stars).toBeUndefined();
  expect(screens.find('SmallgameResult')).toBeDefined();
  expect(calls().slice(before)).toEqual(expect.arrayContaining(['DD_hit.wav', 'aLetter.wav']));
  expect(calls().filter((name) => name === 'DD_hit.wav')).toHaveLength(1);
});

it('changes lanes one by one, only while the player is free to, and not in a door', async () => {
  await open();
  await until(() => game.targetBox.visible);
  // The question is still up, so neither the key nor the tap may move the player out of lane 1.
  key(UP);
  tap(game.floorBox_b);
  await step(300);
  expect(lane()).toBe(1);
  await run();
  tap(game.floorBox_t);
  key(DOWN);
  await step(250);
  tap(game.floorBox_t);
  key(UP);
  await step(250);
  // Two more tries to go up end in lane 0, as there is none above it.
  expect(lane()).toBe(0);
  tap(game.floorBox_b);
  await step(250);
  // One tap leads one lane down, from 0 to 1, though the lowest lane is 2.
  expect(lane()).toBe(1);
  const door = next();
  // The door is compared as an object: once it is behind, `next` gives another thing.
  await until(() => {
    steer();
    return next() !== door;
  });
  const passed = lane();
  // Asks for a lane that does exist, down from 0 and up from the others, so staying put can't be
  // put down to the edge.
  key(passed ? UP : DOWN);
  await step(250);
  expect(lane()).toBe(passed);
});

it('says the word of a door again and again until the player is through', async () => {
  await open(lesson('山洞探险', [['June', 'June,tube,cube', '听音选单词']]));
  await run();
  await step(100);
  const said = () => heard.filter(({ path }) => path.includes('/words/'));
  // The repeating is one sound with `loops: 0`, not many calls, so the list still has one entry
  // after the door.
  expect(said()).toMatchObject([{ loops: 0, path: expect.stringContaining('words/june.wav') }]);
  const door = next();
  await until(() => {
    steer();
    return next() !== door;
  });
  await step(500);
  expect(said()).toHaveLength(1);
  expect(sounds.isPlaying(said()[0].path)).toBe(false);
});

it('waits while the player reads something over it', async () => {
  await open();
  await run();
  const { track } = inside();
  Tool.alert('怎么玩');
  const { way } = track;
  await step(20_000);
  // Twenty seconds pass with a dialog on top, and the way hasn't grown at all.
  expect(track.way).toBe(way);
  screens.find<AlertDialog>('AlertDialog')?.close();
  await step(1000);
  expect(track.way).toBeGreaterThan(way);
});

it('opens nothing after it was left', async () => {
  game = new RunningGameView(vowels);
  game.popup();
  // Closes the game before the explanation had time to come.
  tap(game.closeBtn);
  await step(1000);
  expect(howToPlay()).toBeUndefined();
});

it('asks the answers in turn beside wrong ones, and lays coins where one can get at them', () => {
  const question = lesson('山洞探险', [['a,e,i,o', '*[A-Z,y]', '找出元音字母']]).Stars[0].Details[0];
  // Twenty courses are laid, since one alone could keep the rules by luck.
  for (let i = 0; i < 20; i++) {
    const things = courseOf(question);
    const doors = things.filter(({ kind }) => kind === 'door');
    // A door is open in its own `lane`, so the label at that place is the right answer.
    const rights = doors.map(({ labels = [], lane }) => labels[lane]);
    expect([...rights.slice(0, 4)].sort()).toEqual(['a', 'e', 'i', 'o']);
    // Six doors have four answers to share, so the fifth and sixth ask the first two again.
    expect(rights.slice(4)).toEqual(rights.slice(0, 2));
    for (const { labels = [] } of doors)
      expect(labels.filter((label) => /^[b-df-hj-np-tvwxz]$|^u$/.test(label))).toHaveLength(2);
    const blocks = things.filter(({ kind }) => kind === 'block');
    // Blocks stand between doors, so there is one fewer.
    expect(blocks).toHaveLength(DOORS - 1);
    for (const { x, lane } of blocks)
      expect(things.some((coin) => coin.kind === 'coin' && coin.x === x && coin.lane === lane)).toBe(false);
  }
});
