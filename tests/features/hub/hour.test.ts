/*
 * Runs the hub through an hour of play in steps of one second, with a new login after every five
 * minutes of the later part. It compares the stamina and its countdown with values worked out from
 * the clock, and the heap at the end with the heap after ten minutes.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { clock, wallClock } from '../../../src/engine/time/clock';
import { hearSounds, useFiles } from '../../support/engine';
import { standIns } from '../../support/standIn';
import { comeHome, logIn, NOW } from './home';

useFiles({});
hearSounds();
setScreens(standIns('EyeDefendDialog'));

// The flag has to be set before the new context is made, because gc is a global just in contexts
// created after it.
setFlagsFromString('--expose-gc');
const collect = runInNewContext('gc') as () => void;

const POINT = 15;

async function play(minutes: number) {
  for (let second = 0; second < 60 * minutes; second++) {
    wallClock.advance(1000);
    clock.advance(1000);
    // Gives promises and other pending work a turn between two seconds.
    await new Promise(setImmediate);
  }
}

const memory = () => {
  collect();
  return process.memoryUsage().heapUsed;
};

it('keeps right time and a flat memory over an hour of lost connections', async () => {
  const hub = await comeHome({ stamina: 40, nextPoint: POINT });
  const passed = () => (wallClock.now() - NOW) / 60_000;
  const seen: string[] = [];
  await play(10);
  const early = memory();
  for (let time = 0; time < 10; time++) {
    await play(5);
    // After the first round 15 min 4 s have passed: one point has grown, so 41/50, and the next is
    // due at 30 min. That is 14:56 away, rounded to 15, while the label shows the whole minutes,
    // 14.
    const grown = Math.floor(passed() / POINT);
    const left = Math.round((grown + 1) * POINT - passed());
    expect([hub.aliveTxt.text, Number.parseInt(hub.liveTimeTxt.text, 10)]).toEqual([
      `${40 + grown}/50`,
      left - 1,
    ]);
    seen.push(hub.aliveTxt.text);
    logIn({ stamina: 40 + grown, nextPoint: (grown + 1) * POINT });
  }
  expect(seen.at(-1)).toBe('44/50');
  expect(memory() / early).toBeLessThan(1.05);
}, 60_000);
