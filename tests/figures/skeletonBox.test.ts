/*
 * Plays a small figure of two animations through SkeletonBox and counts how often it tells that a
 * pass has ended. Loading takes time, so the tests tell apart what happens before the figure has
 * arrived and after it. The last one follows the sound that belongs to the attack.
 */
import { beforeEach, expect, it } from 'vitest';
import type { SkeletonFile } from '../../src/engine/formats';
import { SkeletonBox } from '../../src/figures/SkeletonBox';
import { hearSounds, png, step, useFiles } from '../support/engine';

const figure: SkeletonFile = {
  parts: { body: [0, 0, 20, 10] },
  bones: [{ name: 'root' }],
  slots: [{ name: 'body', bone: 'root', part: 'body' }],
  animations: {
    idle: { duration: 300 },
    attack: { duration: 200, sounds: [[0, 'sound/hit.wav']] },
  },
};

const PET = 'newspine/unlimit/pet/huli01';
beforeEach(() => useFiles({ [`${PET}.sk`]: figure, [`${PET}.png`]: png(20, 10) }));

function counter() {
  // The function carries its own count, so it can be handed over as a callback and read
  // afterwards.
  const count = () => void count.calls++;
  count.calls = 0;
  return count;
}

it('plays again and again, and tells the end of every pass', async () => {
  const passed = counter();
  const standing = counter();
  const box = new SkeletonBox(`${PET}.sk`, 'idle', 0.5, true, passed);
  box.on('parseComplete', standing, box);
  await step();
  expect([standing.calls, box.skeleton.scaleX]).toEqual([1, 0.5]);
  await step(1000);
  // Passes of 300 ms end at 300, 600 and 900, so 1000 ms hold three. After dispose the number
  // stands still.
  expect(passed.calls).toBe(3);
  box.dispose();
  await step(1000);
  expect(passed.calls).toBe(3);
});

it('tells at once, and only once, who waits for a figure that is still on its way', async () => {
  const hit = counter();
  const box = new SkeletonBox(`${PET}.sk`, 'idle');
  box.changeAni('attack', false, hit);
  // Nothing can play yet, so the callback comes at once instead of leaving the caller waiting. It
  // must not come a second time when the figure has loaded.
  expect(hit.calls).toBe(1);
  await step(1000);
  expect(hit.calls).toBe(1);
  box.changeAni('attack', false, hit);
  // Now the figure is there: the end is told after the 200 ms of the attack, not at the call.
  expect(hit.calls).toBe(1);
  await step(300);
  expect(hit.calls).toBe(2);
});

it('waits at its start when it is not to play by itself', async () => {
  const passed = counter();
  const box = new SkeletonBox(`${PET}.sk`, 'idle', 1, false, passed, false);
  // Long enough for two passes, had it been playing.
  await step(600);
  expect(passed.calls).toBe(0);
  box.resume();
  await step(400);
  expect(passed.calls).toBe(1);
});

it('is heard only when asked, and no longer than it lives', async () => {
  const heard = hearSounds({ untilEnded: true });
  const silent = new SkeletonBox(`${PET}.sk`, 'attack');
  await step(100);
  expect(heard).toEqual([]);
  silent.destroy();
  const box = new SkeletonBox(`${PET}.sk`, 'attack', 1, false, null, true, false, true);
  // Halfway through the attack of 200 ms, so the sound is still playing when the box is destroyed
  // and has to be stopped.
  await step(100);
  expect(heard).toMatchObject([{ path: 'sound/hit.wav', state: 'playing' }]);
  box.destroy();
  expect(heard[0].state).toBe('stopped');
});
