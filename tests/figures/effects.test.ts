/*
 * Runs the shaking, turning and up-and-down effects on bare nodes and reads the nodes' numbers
 * after set stretches of time. Several effects may share one node, so the tests start two and end
 * one to see that the other goes on. Ends are counted through callbacks, so one told too often
 * would show as well.
 */
import { expect, it } from 'vitest';
import { GameNode } from '../../src/engine/node';
import { EffectUtil } from '../../src/figures/EffectUtil';
import { step } from '../support/engine';

function nodeAt(x: number, y: number) {
  return Object.assign(new GameNode(), { x, y });
}

it('shakes a node for a while and puts it back where it was', async () => {
  const node = nodeAt(100, 50);
  let ends = 0;
  EffectUtil.shake(node, true, () => ends++);
  await step(60);
  expect([node.x, node.y]).toEqual([97, 51]);
  // Once more before it came to rest: the place it returns to is still the first one.
  EffectUtil.shake(node, true, () => ends++);
  // By now 780 ms have passed since the first shake began and neither has told its end; 200 ms
  // later both have.
  await step(720);
  expect(ends).toBe(0);
  await step(200);
  expect([node.x, node.y, ends]).toEqual([100, 50, 2]);
});

it('takes off one shake at a time', async () => {
  const node = nodeAt(0, 0);
  EffectUtil.shake(node);
  EffectUtil.shake(node);
  EffectUtil.removeShake(node);
  await step(1000);
  expect([node.x, node.y]).not.toEqual([0, 0]);
  EffectUtil.removeShake(node);
  // Read after the last removal: the node has to stand still from here, wherever the shake left
  // it.
  const { x, y } = node;
  await step(1000);
  expect([node.x, node.y]).toEqual([x, y]);
});

it('turns by a degree every 50 ms, beside a shake', async () => {
  const node = nodeAt(0, 0);
  EffectUtil.rotate(node);
  EffectUtil.shake(node);
  EffectUtil.removeShake(node);
  await step(2050);
  // 2050 ms hold 41 turns of 50 ms, one degree each. Removing the shake must not have stopped
  // them.
  expect(node.rotation).toBeCloseTo(41);
  EffectUtil.removeRotate(node);
  await step(500);
  expect(node.rotation).toBeCloseTo(41);
});

it('lets a property go up and down, as often as asked', async () => {
  const node = nodeAt(0, 0);
  const seen: number[] = [];
  let ends = 0;
  const wave = { props: 'scaleX', min: 0.8, max: 1, step: 0.1, flag: false, repeatCount: 1 } as const;
  EffectUtil.loopAttribute(node, { ...wave, onComplete: () => ends++ });
  for (let i = 0; i < 6; i++) {
    await step(1000 / 15);
    seen.push(Math.round(node.scaleX * 10) / 10);
    expect(node.scaleY).toBe(node.scaleX);
  }
  // From 1 the value falls by 0.1 a step to 0.9 and 0.8, where the single run ends and the scale
  // stays. Rounding hides the error of the decimal steps.
  expect(seen).toEqual([0.9, 0.8, 0.8, 0.8, 0.8, 0.8]);
  expect(ends).toBe(1);
});

it('ends with its node, and leaves the others going', async () => {
  const gone = nodeAt(0, 0);
  const stays = nodeAt(0, 0);
  const wave = { props: 'y', min: 0, max: 10, step: 1, flag: true, repeatCount: -1 } as const;
  EffectUtil.loopAttribute(gone, wave);
  const id = EffectUtil.loopAttribute(stays, wave);
  gone.destroy();
  await step(200);
  expect(stays.y).toBeGreaterThan(1);
  EffectUtil.removeSpFromId(id);
  const { y } = stays;
  await step(200);
  expect(stays.y).toBe(y);
});
