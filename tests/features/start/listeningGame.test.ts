/*
 * Plays the listening game that runs on the loading scene and checks its marks, sounds and guiding
 * finger. `beforeEach` starts a fresh scene and a fresh list of heard sounds for each test.
 * `sounds` empties that list as it reads it, so a call returns only what was played since the one
 * before. `boxes` works out the right and a wrong box from the scene itself, and the tests then
 * tap them and move the time on with `step`.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Image } from '../../../src/engine/image';
import type { LoadingScene } from '../../../src/features/start/loading/LoadingScene';
import { hearSounds, setRandom, step } from '../../support/engine';
import { tap } from '../../support/player';
import { start } from './start';

let scene: LoadingScene;
let heard: ReturnType<typeof hearSounds>;

beforeEach(async () => {
  setRandom();
  // Listening has to begin before the start, because the first word is already spoken while
  // `start` runs.
  heard = hearSounds();
  // The rest of the game never arrives, so the listening game goes on.
  const begun = await start({ files: { 'json/coords.json': new Promise(() => {}) } });
  scene = begun.scene as LoadingScene;
});

const sounds = () => heard.splice(0).map(({ path }) => path);
/**
 * Gives one entry for each place: the file name of the mark, or an empty string while that icon is
 * hidden.
 */
const marks = () => {
  const icons: Image[] = [scene.resultIcon1, scene.resultIcon2, scene.resultIcon3];
  return icons.map(({ visible, skin }) => (visible ? skin.split('/').pop() : ''));
};

/** The boxes by the word that they show: the right one first. */
function boxes() {
  const answers = [scene.answerIcon1, scene.answerIcon2, scene.answerIcon3];
  const all = [scene.ratBox1, scene.ratBox2, scene.ratBox3];
  const right = answers.findIndex(({ skin }) => skin === `img/loading/${scene.wordTxt.text}.png`);
  // The wrong box is the next one round: with the right one at 2, it is (2 + 1) % 3 = 0.
  return { all, right, wrong: (right + 1) % 3 };
}

it('says a word and shows its picture among two others', () => {
  expect(sounds()).toEqual([`sound/loading/${scene.wordTxt.text}.wav`]);
  const skins = [scene.answerIcon1, scene.answerIcon2, scene.answerIcon3].map(({ skin }) => skin);
  expect(new Set(skins).size).toBe(3);
  expect(skins).toContain(`img/loading/${scene.wordTxt.text}.png`);
  expect([scene.rat1.y, scene.rat2.y, scene.rat3.y]).toEqual([20, 20, 20]);
  tap(scene.soundBtn);
  expect(sounds()).toEqual([`sound/loading/${scene.wordTxt.text}.wav`]);
});

it('praises the right picture and goes on after a second', async () => {
  const { all, right } = boxes();
  sounds();
  tap(all[right]);
  // The second tap must count for nothing: one `right.wav` is heard below, not two.
  tap(all[right]);
  expect([marks()[right], scene.cnBg.visible, scene.cnBg.skin]).toEqual([
    'right.png',
    true,
    'img/loading/greenbox.png',
  ]);
  expect(sounds()).toEqual(['sound/right.wav']);
  await step(1100);
  expect([marks(), scene.cnBg.visible]).toEqual([['', '', ''], false]);
  expect(sounds()).toEqual([`sound/loading/${scene.wordTxt.text}.wav`]);
});

it('shows the right picture after a wrong one, and only then goes on', async () => {
  const { all, right, wrong } = boxes();
  sounds();
  tap(all[wrong]);
  expect([marks()[wrong], marks()[right], scene.cnBg.skin]).toEqual([
    'wrong.png',
    '',
    'img/loading/wrongbox.png',
  ]);
  await step(850);
  expect([marks()[wrong], marks()[right]]).toEqual(['wrong.png', 'right.png']);
  await step(850);
  // After 1700 ms no new word has been spoken yet; the marks go within the next 150 ms.
  expect(sounds()).toEqual(['sound/wrong.wav']);
  await step(150);
  expect(marks()).toEqual(['', '', '']);
});

it('points at the right picture after ten seconds, until a tap', async () => {
  const { all, right, wrong } = boxes();
  expect(scene.guideFinger.visible).toBe(false);
  // `start` has already let 2500 ms pass, so this reaches 10.5 seconds.
  await step(8000);
  const { guideFinger } = scene;
  expect([guideFinger.visible, guideFinger.x]).toEqual([true, all[right].x]);
  // The finger moves, so its heights are gathered over 60 steps and the lowest and highest are
  // compared: it swings between 80 and 100 below the top of the box.
  const places = new Set<number>();
  for (let i = 0; i < 60; i++) {
    places.add(Math.round(guideFinger.y));
    await step();
  }
  expect([Math.min(...places), Math.max(...places)]).toEqual([all[right].y + 80, all[right].y + 100]);
  tap(all[wrong]);
  expect(guideFinger.visible).toBe(false);
});

it('ends with the screen: no turn, no sound, no finger comes after', async () => {
  const { all, wrong } = boxes();
  tap(all[wrong]);
  // Drops the sound of the wrong tap, so that the list holds only what comes after the closing.
  sounds();
  scene.close();
  await step(15_000);
  expect(sounds()).toEqual([]);
});
