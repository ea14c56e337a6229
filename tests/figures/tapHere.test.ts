/*
 * Places a pointing hand on buttons and checks its side, its spot and what a tap on it does. The
 * hand's place follows from the button's size unless the layout gives its own, and the hand counts
 * as part of its button even where it covers something else.
 */
import { expect, it } from 'vitest';
import { assign } from '../../src/engine/assign';
import { List } from '../../src/engine/list/list';
import { GameNode } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';
import { tapHere } from '../../src/figures/tapHere';
import { tap } from '../support/player';

const SIZE = { width: 200, height: 60 };
const place = ({ x, y, rotation }: GameNode) => ({ x, y, rotation });

it.each([
  ['from the right', {}, { x: 164, y: 30, rotation: -90 }],
  ['from the side that the layout names', { handFrom: 'below' }, { x: 100, y: 30, rotation: 0 }],
  ['where the layout says', { handFrom: 'left', handAt: { x: 50 } }, { x: 50, y: 30, rotation: 90 }],
] as const)('a hand comes %s', (_, said, at) => {
  const button = stage.addChild(assign(new GameNode(), SIZE));
  expect(place(tapHere(Object.assign(button, said)))).toEqual(at);
});

it('means its button also where the hand lies on another one', () => {
  const tapped: string[] = [];
  const [button, other] = ['button', 'other'].map((name, i) => {
    const node = stage.addChild(assign(new GameNode(), { ...SIZE, name, x: 210 * i }));
    node.on('click', () => tapped.push(name), node);
    return node;
  });
  // Puts the button, and with it the hand, above its neighbour. The point at x 230 lies within the
  // neighbour, which begins at 210, and yet the tap is the button's until the hand is destroyed.
  button.toTop();
  const hand = tapHere(button);
  const onHand = { x: 230, y: 30 };
  tap(onHand);
  tap(other);
  hand.destroy();
  tap(onHand);
  expect(tapped).toEqual(['button', 'other', 'other']);
});

it('comes from the left where a list that scrolls would cut it off', () => {
  const list = stage.addChild(new List());
  list.template = () => assign(new GameNode(), SIZE);
  // The second cell ends at 410 in a list of 420, which leaves no room for a hand at its right.
  assign(list, { width: 420, height: 100, repeatX: 2, spaceX: 10, vScrollBarSkin: 'img/common/vscroll.png' });
  list.show([1, 2], () => {});
  expect(list.shownCells.map((cell) => tapHere(cell).rotation)).toEqual([-90, 90]);
});
