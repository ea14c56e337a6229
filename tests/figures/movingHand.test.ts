/*
 * Follows one hand as it moves between two buttons of a row and then calls nowhere. Being drawn
 * above the neighbours means being the last child, so the order of the children must be restored
 * each time the hand leaves.
 */
import { expect, it } from 'vitest';
import { GameNode } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';
import { MovingHand } from '../../src/figures/MovingHand';
import { isCalled } from '../support/isCalled';

it('lifts a button above its neighbours only as long as it calls there', () => {
  const row = stage.addChild(new GameNode());
  const [first, second, panel] = [0, 1, 2].map(() => row.addChild(new GameNode()));
  const hand = new MovingHand();
  const look = () => ({
    order: row.children.map((child) => [first, second, panel].indexOf(child)),
    called: [first, second].findIndex(isCalled),
  });
  hand.callTo(first);
  expect(look()).toEqual({ order: [1, 2, 0], called: 0 });
  hand.callTo(second);
  expect(look()).toEqual({ order: [0, 2, 1], called: 1 });
  hand.callTo(undefined);
  expect(look()).toEqual({ order: [0, 1, 2], called: -1 });
});
