/*
 * Plays sounds and music against a recorder that hearSounds installs, and reads back path, volume,
 * loops and state. One test follows the end callback, one the common volumes and stopping, and one
 * the wait for the first tap.
 */
import { expect, test, vi } from 'vitest';
import { release } from '../../src/engine/owner';
import { music, sounds } from '../../src/engine/sound/sounds';
import { hearSounds, step } from '../support/engine';

const pathsOf = (heard: { path: string; state: string }[], state: string) =>
  heard.filter((one) => one.state === state).map(({ path }) => path);

test('a sound tells its end once, never within the call, and not after code stopped it', async () => {
  const heard = hearSounds({ untilEnded: true });
  const done = vi.fn();
  const owner = {};
  for (const path of ['ends', 'stopped', 'stopped by path']) sounds.play(path, { done });
  sounds.play('owned', { done, owner });
  sounds.play('endless', { done, owner, loops: 0 });
  sounds.play('stopped').stop();
  sounds.stop('stopped');
  sounds.stop('stopped by path');
  // Releasing the owner stops its endless sound but lets the other play out. Its callback is
  // dropped either way.
  release(owner);
  await step();
  expect(done).not.toHaveBeenCalled();
  expect(pathsOf(heard, 'playing')).toEqual(['ends', 'owned']);
  // Even when all recorded sounds end, only the one neither stopped nor owned calls back.
  for (const one of heard) one.end();
  expect(done).toHaveBeenCalledTimes(1);
});

test('stopping all sounds spares the music, a new piece replaces the old one at the common volume', () => {
  const heard = hearSounds({ untilEnded: true });
  music.volume = 0.5;
  sounds.volume = 0.8;
  music.play('forest');
  const piece = music.play('sea', { loops: 100 });
  sounds.play('click');
  sounds.play('voice', { volume: 1 });
  // Music loops without end by default, written as 0, and a sound plays once. A volume given with
  // the call goes before the common one.
  expect(heard.map(({ volume, loops }) => [volume, loops])).toEqual([
    [0.5, 0],
    [0.5, 100],
    [0.8, 1],
    [1, 1],
  ]);
  sounds.stopAll();
  expect(pathsOf(heard, 'playing')).toEqual(['sea']);
  piece.pause();
  music.volume = 0;
  expect([heard[1].state, heard[1].volume]).toEqual(['paused', 0]);
  piece.resume();
  expect(heard[1].state).toBe('playing');
  music.stop();
  // A piece that was stopped cannot be resumed, unlike one that was paused.
  piece.resume();
  expect(heard[1].state).toBe('stopped');
});

test('before the first tap music waits, and of the sounds only the newest', async () => {
  let tap = () => {};
  const heard = hearSounds({
    firstTap: new Promise((resolve) => {
      tap = resolve;
    }),
  });
  const done = vi.fn();
  music.play('home');
  for (const path of ['apple', 'pear']) sounds.play(path, { done: () => done(path) });
  await step();
  // Pear took apple's place in the wait. Apple is told as done without having been heard, so code
  // waiting for it goes on.
  expect([heard.length, done.mock.calls]).toEqual([0, [['apple']]]);
  tap();
  await step();
  // The list is sorted because the order of the two does not matter here.
  expect(heard.map(({ path }) => path).sort()).toEqual(['home', 'pear']);
  sounds.play('plum');
  expect(heard).toHaveLength(3);
});
