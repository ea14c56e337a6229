/*
 * Exercises WordModeBaseView, the frame around a word game, on a bare screen: its row of energy
 * stones, the fight they feed, hit points, entrances, settings and word pictures. `open` puts a
 * fresh screen and frame into the shared variables before each test, and a test may call it again
 * to see what outlived the first frame. Stones come in through `addRightPower` and
 * `addWrongPower`; `powerAttackAni` strikes with them and calls back, which `fight` records.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import { storage } from '../../../src/core/storage';
import { has } from '../../../src/engine/load/load';
import { GameNode } from '../../../src/engine/node';
import { View } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { WordModeBaseView } from '../../../src/features/wordModes/frame/WordModeBaseView';
import { hearSounds, png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

class Screen extends View {}

let screen: Screen;
let frame: WordModeBaseView;

function open() {
  screen = new Screen();
  frame = screen.addChild(new WordModeBaseView());
  screen.show();
  frame.onResize();
}

/**
 * The colour is read from the picture name in a slot: `energy_blue` gives `blue`. Hidden slots are
 * left out, so the length of the list is the length of the row.
 */
const colours = () =>
  frame.powerNode.children
    .filter(({ visible }) => visible)
    .map((slot) => /energy_(\w+)/.exec((slot.children[0] as unknown as { skin: string }).skin)?.[1]);

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  hearSounds();
  useFiles({});
  // Both settings outlive a frame and are cleared, lest one test's choice reach the next.
  storage.removeItem('aniOnMode');
  storage.removeItem('aniRateMode');
  GameData.guideStep = 20;
  GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1 })];
  // Inside the loop `open` is a screen and hides the function of that name; the call after the
  // loop is the function again.
  for (const open of screens.screens) open.close();
  open();
});

it('colours a slot when its stone lands, and calls a shorter row full', async () => {
  frame.addRightPower();
  await step(900);
  expect(colours()).toEqual(['black', 'black', 'black']);
  // At 900 ms the stone is still under way and its slot black; 200 ms later it has landed.
  await step(200);
  frame.addWrongPower();
  await step(1100);
  expect([colours(), frame.isPowerFull()]).toEqual([['blue', 'red', 'black'], false]);
  // Neither 0 nor 4 changes the row of three slots. With two stones in it `getPowerCount` gives 2,
  // and a row cut to that size is full without a further stone.
  for (const size of [0, 4]) frame.showPower(size);
  expect(colours()).toHaveLength(3);
  frame.showPower(frame.getPowerCount());
  expect([colours(), frame.isPowerFull()]).toEqual([['blue', 'red'], true]);
  frame.clearPower();
  expect([colours(), frame.isPowerFull()]).toEqual([['black', 'black', 'black'], false]);
});

it('leaves no stone in the air when it closes', async () => {
  frame.addRightPower();
  await step(300);
  // The flying stone hangs on `screens.top`, outside the frame, so it would not go with the
  // frame's own children; closing has to take it away.
  expect(screens.top.children).toHaveLength(1);
  frame.close();
  expect(screens.top.children).toHaveLength(0);
});

// Hit points are held between 0 and the total, and the total is at least 1: 9 of 4 becomes 4/4, -2
// of 0 becomes 0/1. A full bar is 174 wide, so 2 of 8 gives 174 × 2 / 8 = 43.5, and an empty one
// keeps 0.1 instead of 0.
it.each([
  { hp: [9, 4], shown: '4/4', width: 174 },
  { hp: [-2, 0], shown: '0/1', width: 0.1 },
  { hp: [2, 8], shown: '2/8', width: 43.5 },
])('shows $shown hit points', ({ hp: [hp, total], shown, width }) => {
  frame.updateHp(hp, total);
  expect([frame.hpLabel.text, frame.totalHpBar.width]).toEqual([shown, width]);
});

it('tells only a loss by a number', () => {
  const told = (hp: number) => {
    frame.updateHp(hp, 8);
    return frame.dtHpLabel.visible && frame.dtHpLabel.text;
  };
  // The first value has nothing to be compared with and an equal one shows nothing; the fall from
  // 8 to 5 shows -3.
  expect([told(8), told(8), told(5)]).toEqual([false, false, '-3']);
});

const fight = (rights: number, wrongs: number) => {
  // The returned array goes on filling while time is stepped, so a test can look at it before and
  // after the fight.
  const events: string[] = [];
  for (let i = 0; i < rights; i++) frame.addRightPower();
  for (let i = 0; i < wrongs; i++) frame.addWrongPower();
  frame.powerAttackAni(
    () => events.push('done'),
    () => events.push('right'),
    () => events.push('wrong'),
  );
  return events;
};

it('lets the blue stones strike, then the red ones', async () => {
  frame.initData(1, 1);
  frame.showPet();
  frame.showMonster(104);
  const events = fight(2, 1);
  expect(events).not.toContain('done');
  expect(frame.isAniOn()).toBe(true);
  await step(3000);
  // The callbacks come once for each colour, not for each stone: two blue ones give a single
  // `right`.
  expect(events).toEqual(['right', 'wrong', 'done']);
  expect(frame.monsterBox.x).toBe(970);
});

it('is won when the last hit point is gone; a new game brings the monster back', async () => {
  frame.showMonster(104);
  frame.updateHp(1, 8);
  frame.addRightPower();
  const done = vi.fn();
  // The hit points fall to 0 inside the callback, in the middle of the attack, which makes this
  // strike the last one.
  frame.powerAttackAni(done, () => frame.updateHp(0, 8));
  const { monsterAniBox, hpBox } = frame;
  const { x, y, scaleX } = monsterAniBox;
  const look = () => {
    const { visible, x, y, scaleX, rotation } = monsterAniBox;
    return { visible, x, y, scaleX, rotation, hp: hpBox.visible };
  };
  await step(2000);
  expect(done).toHaveBeenCalledOnce();
  expect(look()).toMatchObject({ visible: false, hp: false });
  frame.updateHp(8, 8);
  expect(look()).toEqual({ visible: true, x, y, scaleX, rotation: 0, hp: true });
});

it('skips fights for who knows them', () => {
  GameData.guideStep = 10;
  frame.setModel(7);
  tap(frame.aniSwitch);
  expect(frame.isAniOn()).toBe(true);
  GameData.guideStep = 11;
  tap(frame.aniSwitch);
  // With fights off the callbacks run before `powerAttackAni` returns, as no time is stepped here.
  // A colour without stones is not called, so `right` is missing.
  expect([frame.isAniOn(), fight(0, 3)]).toEqual([false, ['wrong', 'done']]);
});

it('remembers the speed', () => {
  frame.setModel(7);
  tap(frame.aniRateSet);
  // The second tap reaches x3. The third, made on a new frame, wraps round to 1, which needs the
  // stored speed as its starting point.
  tap(frame.aniRateSet);
  frame.close();
  open();
  expect(frame.aniRateSet.skin).toContain('ratex3');
  frame.setModel(7);
  tap(frame.aniRateSet);
  expect(storage.getItem('aniRateMode')).toBe('1');
});

it.each([
  ['showAni', { book: 330, monster: 970 }],
  ['showAniEx', { book: 330, monster: 100 }],
  ['showAniEx2', { book: 640, monster: 345 }],
] as const)('%s brings everything to its place', async (entrance, { book, monster }) => {
  frame.initData(1, 1);
  frame.showPet();
  frame.showMonster(104);
  const content = screen.addChild(new GameNode());
  const arrived = vi.fn();
  frame[entrance](content, arrived);
  expect(frame.isAppearAni).toBe(true);
  await step(1600);
  expect(arrived).toHaveBeenCalledOnce();
  const places = [content.x, content.y, frame.plBook.x, frame.monsterBox.x].map(Math.round);
  expect([places, frame.isAppearAni]).toEqual([[0, 0, book, monster], false]);
});

it.each([
  [8, false],
  [99, false],
  [0, true],
  [-1, true],
  [666, true],
  [999, true],
])('source %i has a mode ladder: %s', (source, shown) => {
  frame.initData(source);
  expect(frame.modeProgressSp.visible).toBe(shown);
});

it('reads the picture of the next word ahead, once, and keeps none after its end', async () => {
  const read: string[] = [];
  useFiles((path: string) => {
    read.push(path.replace(/.*\//, ''));
    return png(640, 320);
  });
  frame.showImg('cat', 'dog');
  await step();
  // `dog` was already read ahead as the next word, so this call adds just `pig` to the files read.
  frame.showImg('dog', 'pig');
  await step();
  expect(frame.wordImg.skin).toContain('dog');
  expect(read.filter((name) => name.endsWith('.jpg'))).toEqual(['cat.jpg', 'dog.jpg', 'pig.jpg']);
  // `pig` was never shown, so its address is made from that of `dog`. It stays loaded until
  // `destroy` lets it go.
  const next = frame.wordImg.skin.replace('dog', 'pig');
  expect(has(next)).toBe(true);
  frame.destroy();
  expect(has(next)).toBe(false);
});

it('asks for no picture of a word that has none, and knows that its room is free', async () => {
  const read: string[] = [];
  useFiles((path: string) => {
    read.push(path);
    return png(640, 320);
  });
  GameData.undrawnWords = ['should'];
  frame.showImg('cat', 'should');
  // The frame answers from `undrawnWords` at once, before any time is stepped or a file could
  // arrive. Being named as the next word does not cause a read of `should` either.
  expect([frame.hasImg, frame.wordImgBg.visible]).toEqual([true, true]);
  frame.showImg('should');
  expect([frame.hasImg, frame.wordImgBg.visible]).toEqual([false, false]);
  await step();
  expect(read.filter((path) => path.includes('should'))).toEqual([]);
});
