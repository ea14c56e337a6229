/*
 * Counts the wake locks held while touches, time and page changes follow each other. The stubs for
 * navigator and addEventListener have to be there before stayAwake() runs.
 */
import { expect, test, vi } from 'vitest';
import { stayAwake } from '../../src/engine/browser/awake';
import { page } from '../../src/engine/page';
import { step } from '../support/engine';

test('a touch keeps the screen on for three minutes, but not behind another app', async () => {
  let touch = () => {};
  let locks = 0;
  const request = async () => {
    locks++;
    return { release: async () => locks-- };
  };
  vi.stubGlobal('navigator', { wakeLock: { request } });
  vi.stubGlobal('addEventListener', (_event: string, heard: () => void) => {
    touch = heard;
  });
  const turn = (hidden: boolean) => {
    page.hidden = hidden;
    page.emit('visibility');
  };
  const after = async (minutes: number) => {
    await step(60_000 * minutes);
    return locks;
  };
  stayAwake();
  expect(await after(1)).toBe(0);
  touch();
  expect(await after(2)).toBe(1);
  touch();
  // The second touch starts the three minutes anew without a second lock: the first touch alone
  // would have ended a minute ago.
  expect(await after(2)).toBe(1);
  turn(true);
  expect(await after(0.01)).toBe(0);
  turn(false);
  // Coming back starts a new three minutes: counted from the last touch, they would be over by
  // now.
  expect(await after(2)).toBe(1);
  expect(await after(2)).toBe(0);
});
