/*
 * Checks the tree of nodes by itself: order, removal and destruction, sizes and coordinates,
 * masks, and whether a destroyed node can be collected. Most checks read a value right after the
 * change, since nodes have to answer within the same call. A destroyed node must bear late writes
 * quietly, because code that still holds it may go on using it.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, it } from 'vitest';
import { assign } from '../../src/engine/assign';
import { Image } from '../../src/engine/image';
import { KINDS, type Kinds, makeKind } from '../../src/engine/layout/kinds';
import { GameNode } from '../../src/engine/node';
import { settleAll } from '../../src/engine/settle';
import { png, step, useFiles } from '../support/engine';

type Props = Record<string, unknown>;

const named = (name: string, props: Partial<GameNode> = {}) => Object.assign(new GameNode(), { name }, props);
const names = (node: GameNode) => node.children.map((child) => child.name).join('');

it('is given only what it has', () => {
  // Kept in a variable and spread below, because TypeScript by itself reports unknown names just
  // when they are written directly in the literal. `assign` has to refuse `hight` through its own
  // types.
  const place = { x: 3, hight: 4 };
  expect(assign(new GameNode(), { x: 3 }).x).toBe(3);
  // @ts-expect-error: a misspelt name, also in what was put together before
  assign(new GameNode(), { ...place, y: 5 });
  // @ts-expect-error: only a node itself changes these
  assign(new GameNode(), { children: [] });
});

it('keeps siblings in drawing order by zOrder, equal ones as they were added', () => {
  const parent = new GameNode();
  for (const name of 'abcd') parent.addChild(named(name));
  expect(names(parent)).toBe('abcd');
  // With zOrder 1 `a` moves behind the three that have 0, and `e`, added later with 0, still comes
  // before it.
  (parent.child('a') as GameNode).zOrder = 1;
  expect(names(parent)).toBe('bcda');
  parent.addChild(named('e'));
  expect(names(parent)).toBe('bcdea');
  parent.child('d')?.toBottom();
  expect(names(parent)).toBe('dbcea');
  // The nodes and their Pixi objects are two separate lists, which have to stay in the same order.
  expect(parent.children.map((child) => child.display)).toEqual(parent.display.children);
});

it('brings a removed node back with all it had, and ends a destroyed one quietly', () => {
  const parent = new GameNode();
  const child = parent.addChild(named('child', { x: 5, width: 10 }));
  const grandchild = child.addChild(named('grandchild'));
  let calls = 0;
  child.on('click', () => calls++, child);
  // Taking a node out keeps its listeners, values and children, in contrast to `destroy` below.
  child.removeSelf();
  parent.addChild(child);
  child.emit('click');
  expect([calls, child.x, names(child)]).toEqual([1, 5, 'grandchild']);

  child.destroy();
  expect(grandchild.destroyed).toBe(true);
  expect(parent.children).toEqual([]);
  // None of these writes may throw, and adding the destroyed child again leaves the parent empty.
  Object.assign(child, { x: 1, width: 3, scale: 2, visible: false, gray: true });
  parent.addChild(child);
  child.emit('click');
  expect([calls, parent.children.length]).toEqual([1, 0]);
});

it.each(Object.keys(KINDS) as (keyof Kinds)[])('ignores late writes to a destroyed %s', (kind) => {
  const node = makeKind(kind, 'test');
  const late: Record<string, unknown> = {};
  // Climbs the prototype chain and reads the present value of each property that has a setter.
  // This happens before `destroy`, so that real values are written back after it.
  for (let at = node; at !== Object.prototype; at = Object.getPrototypeOf(at))
    for (const [name, { set }] of Object.entries(Object.getOwnPropertyDescriptors(at)))
      if (set) late[name] = (node as unknown as Props)[name];
  node.destroy();
  // A setter may skip a value equal to the old one, so other values follow the ones that were
  // read.
  Object.assign(node, late, {
    width: 5,
    height: 5,
    visible: false,
    mask: new GameNode(),
    text: 'x',
    skin: 'x.png',
  });
  Object.assign(node, {
    array: [{}],
    vScrollBarSkin: 'x.png',
    url: 'x.sk',
    source: 'x.ani',
    radius: 4,
    space: 3,
  });
  node.addChild(new GameNode());
  expect([node.destroyed, node.children]).toEqual([true, []]);
  // Runs work that was put off, in case a late write has queued some for the destroyed node.
  settleAll();
});

it('gives unscaled sizes, and places the pivot or the anchor at x, y', () => {
  const node = named('n', { width: 100, height: 40, scale: 3, anchorX: 0.5, anchorY: 1, x: 200, y: 50 });
  expect([node.width, node.height, node.scaleX]).toEqual([100, 40, 3]);
  // The anchor counts in scaled size: x is 200 - 0.5 * 300 = 50, and y is 50 - 1 * 120 = -70.
  expect(node.box()).toEqual({ x: 50, y: -70, width: 300, height: 120 });
  node.width = 200;
  // At a width of 200 the scaled one is 600, so the left edge moves to 200 - 300.
  expect(node.box().x).toBe(-100);

  const around = new GameNode();
  around.addChild(named('a', { x: 10, width: 50, height: 20 }));
  const far = around.addChild(named('b', { x: 90, width: 30, height: 10 }));
  // Without a size of its own the node reaches as far as its visible children: 90 + 30 = 120, and
  // 10 + 50 = 60 once the far one is hidden.
  expect([around.width, around.height]).toEqual([120, 20]);
  far.visible = false;
  expect(around.width).toBe(60);
});

it('reckons coordinates in the call of the change, also off the stage', () => {
  const screen = named('screen', { x: 650, y: 350, pivotX: 650, pivotY: 350, scale: 2 });
  const turned = screen.addChild(named('turned', { x: 650, y: 350, rotation: 90, width: 100, height: 20 }));
  const round = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];
  // The turn takes (100, 0) to (0, 100), and the screen doubles that around (650, 350), which
  // gives y 350 + 200. At scale 1 it is 450.
  expect(round(turned.toStage(100, 0))).toEqual([650, 550]);
  expect(round(turned.fromStage(650, 550))).toEqual([100, 0]);
  // A quarter turn swaps the sides: 20 * 2 wide and 100 * 2 high.
  expect(turned.rectIn()).toMatchObject({ width: expect.closeTo(40), height: expect.closeTo(200) });
  screen.scale = 1;
  expect(round(turned.toStage(100, 0))).toEqual([650, 450]);
});

it('shows nothing of a bar that is masked to no width', async () => {
  useFiles({ 'bar.png': png(10, 10) });
  const bar = new GameNode();
  const mask = bar.addChild(Object.assign(new Image(), { skin: 'bar.png', width: 50 }));
  bar.mask = mask;
  await step();
  // The three widths are set without a pause, so the shape has to hide and come back within the
  // write.
  const seen = [50, 0, 60].map((width) => Object.assign(mask, { width }).shape.visible);
  expect([seen, bar.display.mask === mask.shape]).toEqual([[true, false, true], true]);
});

it('moves a node into another parent without moving it on the screen, and puts it back', () => {
  const a = named('a', { x: 100, scale: 2, rotation: 30 });
  const b = named('b', { x: -50, y: 20, scale: 0.5 });
  a.addChild(named('before'));
  const node = a.addChild(named('node', { x: 10, y: 5, scaleX: -1, scaleY: 1, pivotX: 3, rotation: 15 }));
  a.addChild(named('after'));
  // A point away from the node's origin also shows errors in scale and rotation, not just in
  // place.
  const corner = node.toStage(20, 10);
  const putBack = node.moveInto(b);
  expect(node.toStage(20, 10)).toEqual({ x: expect.closeTo(corner.x), y: expect.closeTo(corner.y) });
  // The mirroring has to stay in `scaleX` and not come back as a turn with a mirrored `scaleY`.
  expect(node.scaleX).toBeLessThan(0);
  putBack();
  // Putting back restores the place among the siblings as well as the node's own values.
  expect([names(a), node.x, node.y, node.scaleX]).toEqual(['beforenodeafter', 10, 5, -1]);
});

it('leaves the memory, also when somebody who stays has heard it go', async () => {
  setFlagsFromString('--expose-gc');
  // The flag is set while Node is already running, so `gc` is taken from a context made after it.
  const collect = runInNewContext('gc');
  const hub = new GameNode();
  const heard = () => {};
  // Made in a function of its own, so that no variable of the test holds the view. `hub` stays
  // alive as parent and as owner of the handlers, and a reference left behind in it would keep the
  // view from being collected.
  const closed = () => {
    const view = hub.addChild(new GameNode());
    view.once('removed', heard, hub);
    view.on('click', heard, hub);
    view.off('click', heard, hub);
    view.destroy();
    return new WeakRef(view);
  };
  const view = closed();
  // What is looked at through such a reference stays until the next task.
  await new Promise((done) => setTimeout(done));
  collect();
  expect(!!view.deref()).toBe(false);
});
