/*
 * Lets time pass for a particle emitter and counts and measures the pictures on its display. Both
 * ends of life, speed and angle are equal and the random source is fixed, so the numbers follow
 * from the rain file alone.
 */
import { beforeEach, expect, it } from 'vitest';
import type { ParticleFile } from '../../src/engine/formats';
import { Particles } from '../../src/engine/skeleton/particles';
import { stage } from '../../src/engine/stage';
import { png, setRandom, step, useFiles } from '../support/engine';

const rain: ParticleFile = {
  picture: 'drop.png',
  rate: 10,
  max: 3,
  life: [500, 500],
  speed: [100, 100],
  angle: [0, 0],
  gravity: 0,
  size: [1, 0],
  color: ['#ffffff', '#000000'],
};

beforeEach(() => {
  useFiles({ 'drop.png': png(10, 10), 'rain.part': rain });
  setRandom(() => 0.5);
});

const make = () => stage.addChild(Object.assign(new Particles(), { source: 'rain.part' }));

it('sends pictures out while it is on, and lets the last ones fly to their end', async () => {
  const particles = make();
  const flying = () => particles.display.children;
  await step(300);
  expect(flying()).toHaveLength(0);
  particles.start();
  await step(250);
  // A rate of 10 a second is one picture in 100 ms, so 250 ms give two.
  expect(flying()).toHaveLength(2);
  await step(200);
  // No more than the file allows.
  expect(flying()).toHaveLength(3);
  const [first] = flying();
  expect(first.x).toBeGreaterThan(25);
  // In its life of 500 ms at speed 100 a picture flies 50 pixels while its size goes from 1 to 0,
  // so at x = 30 the scale is 0.4.
  expect(first.scale.x).toBeCloseTo(1 - first.x / 50);
  particles.stop();
  await step(100);
  expect(flying().length).toBeGreaterThan(0);
  await step(500);
  expect(flying()).toHaveLength(0);
  particles.destroy();
});
