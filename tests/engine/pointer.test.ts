/*
 * Sends presses, moves and lifts through the player helpers and checks which nodes hear what.
 * Nodes made by box write their name and the event into the shared list heard, so one comparison
 * shows both the receivers and their order. The tests go from finding the node under the finger,
 * through clicks and quick repeated taps, to dragging, bubbling and failing handlers. The layer,
 * the stage's listeners and the list are cleared before a test, because all tests share one stage.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameNode } from '../../src/engine/node';
import { claim, type PointerEvent, startDrag } from '../../src/engine/pointer';
import { Circle } from '../../src/engine/shapes';
import { stage } from '../../src/engine/stage';
import { lift, move, press, tap } from '../support/player';

const layer = stage.addChild(new GameNode());
let heard: string[] = [];
type Heard = 'click' | 'down' | 'up' | 'move' | 'over' | 'out' | 'wheel';

/**
 * A box without events gets no listener and so lets input pass, unless its props say otherwise.
 * Boxes made later in the same parent lie above earlier ones. The props may replace the size of
 * 100 by 100.
 */
function box(name: string, props: Partial<GameNode> = {}, parent: GameNode = layer, ...events: Heard[]) {
  const node = parent.addChild(Object.assign(new GameNode(), { name, width: 100, height: 100 }, props));
  for (const event of events) node.on(event, () => heard.push(`${name} ${event}`), node);
  return node;
}

beforeEach(() => {
  layer.destroyChildren();
  // Tests also listen on the stage itself, and destroying the layer's children would not take
  // those listeners away.
  stage.offAll();
  heard = [];
});

it('means the topmost node that takes input: the rest is as air', () => {
  const button = box('button', {}, layer, 'click');
  box('picture above it', {}, button);
  box('hidden', { visible: false }, layer, 'click');
  box('dead', { mouseEnabled: false }, layer);
  tap({ x: 50, y: 50 });
  expect(heard).toEqual(['button click']);

  // The panel has no listener, but mouseEnabled set to true makes it take the tap, so the button
  // beneath hears nothing more.
  box('solid panel', { mouseEnabled: true });
  tap({ x: 50, y: 50 });
  expect(heard).toHaveLength(1);

  const passing = box('passing', { mouseThrough: true }, layer, 'click');
  // The child covers x from 20 to 30. The tap at 25 hits it and bubbles up to its parent; the one
  // at 50 passes through the parent and ends at the solid panel, so the count stays at 3.
  box('its child', { x: 20, width: 10 }, passing, 'click');
  tap({ x: 25, y: 50 });
  expect(heard.slice(1)).toEqual(['its child click', 'passing click']);
  tap({ x: 50, y: 50 });
  expect(heard).toHaveLength(3);
});

it('shuts out all that lies in a node without input', () => {
  const group = box('group', { mouseEnabled: false }, layer, 'click');
  box('button', {}, group, 'click');
  tap({ x: 50, y: 50 });
  expect(heard).toEqual([]);
  // With undefined the listeners decide again whether the node takes input. Of the two taps that
  // follow only the second counts, as the group is disabled during the first.
  group.mouseEnabled = undefined;
  group.disabled = true;
  tap({ x: 50, y: 50 });
  group.disabled = false;
  tap({ x: 50, y: 50 });
  expect(heard).toEqual(['button click', 'group click']);

  const panel = box('solid', { mouseEnabled: true });
  // Being disabled and freed must give back the mouseEnabled that was set before. Had it been
  // lost, the panel without listeners would let this tap through to the button.
  panel.disabled = true;
  panel.disabled = false;
  tap({ x: 50, y: 50 });
  expect(heard).toHaveLength(2);
});

it.each([
  ['turned grey', false, true],
  ['gets its colour back', true, false],
])('a locked node that %s stays dead and grey until it is free', (_, before, after) => {
  const button = box('button', { gray: before }, layer, 'click');
  // Pixi's filters may be unset, a single filter or a list, and flat makes one list of all three.
  const looksGray = () => [button.display.filters ?? []].flat().length > 0;
  button.disabled = true;
  // The colour is changed while the node is locked. The wish has to be kept and may show only
  // after the lock is gone.
  button.gray = after;
  tap(button);
  expect([heard, looksGray()]).toEqual([[], true]);
  button.disabled = false;
  tap(button);
  expect([heard, looksGray()]).toEqual([['button click'], after]);
});

it('hits a masked node only where it can be seen', () => {
  const face = box('face', {}, layer, 'click');
  // The circle reaches from 30 to 70 along y = 50, so the tap at 20 misses although it lies in the
  // box, and the one at 40 hits.
  face.mask = face.addChild(Object.assign(new Circle(), { radius: 20, x: 50, y: 50, fillColor: '#ffffff' }));
  tap({ x: 20, y: 50 });
  tap({ x: 40, y: 50 });
  expect(heard).toEqual(['face click']);
  // The mask is a child of the face, so this destroys it too. The face must then drop it and can
  // be hit at 20 again.
  face.destroyChildren();
  tap({ x: 20, y: 50 });
  expect([heard.length, face.display.mask ?? null]).toEqual([2, null]);
});

it('hits a box without a size wherever its children reach, as figures stand around their place', () => {
  const pet = layer.addChild(Object.assign(new GameNode(), { x: 300, y: 300 }));
  // The child spans x from 250 to 350 on the stage. Of the four taps 255 and 345 lie within, and
  // the pet takes its width of 100 from the child.
  pet.addChild(Object.assign(new GameNode(), { x: -50, y: -100, width: 100, height: 100 }));
  pet.on('click', () => heard.push('pet'), pet);
  for (const x of [245, 255, 345, 355]) tap({ x, y: 250 });
  expect([heard, pet.width]).toEqual([['pet', 'pet'], 100]);
});

it('clicks what was pressed, also when the release took it away', () => {
  const below = box('below', {}, layer, 'click');
  const above = box('above', {}, layer, 'click');
  // The node goes during the release, before the click is settled. The click still belongs to it,
  // and what has become topmost gets none.
  above.on('up', () => above.removeSelf(), below);
  tap({ x: 50, y: 50 });
  expect(heard).toEqual(['above click']);
});

// The numbers are the pauses before the further taps. Three pauses of 200 are not enough although
// they add up to 600, while a single one of 360 is. The fourth tap gets through after 800, so
// quick tapping cannot hold off clicks for good.
it.each([
  ['no tap on what lay beneath', [200], []],
  ['none either when more follow', [200, 200, 200], []],
  ['one for a finger that never rests', [200, 200, 200, 200], ['beneath click']],
  ['one of a steady finger', [360], ['beneath click']],
])('a second tap where a button has gone is %s', (_, pauses, taps) => {
  box('beneath', {}, layer, 'click');
  const back = box('back');
  back.on('click', () => back.removeSelf(), back);
  tap({ x: 50, y: 50 });
  for (const pause of pauses) tap({ x: 50, y: 50 }, pause);
  expect(heard).toEqual(taps);
});

it('hears a fast typist on small keys, also after a miss', () => {
  for (const [i, key] of ['a', 'b', 'c'].entries()) box(key, { x: 20 * i, width: 20 }, layer, 'click');
  // The keys are 20 wide and the first tap at -10 hits none of them. Pauses of 100 do no harm
  // here, because no button has gone from under the finger.
  for (const x of [-10, 10, 30, 50]) tap({ x, y: 10 }, 100);
  expect(heard).toEqual(['a click', 'b click', 'c click']);
});

it('hears a double tap once on what switches and on each of its parts, and twice on all else', () => {
  const rows = box('rows', { switches: true, width: 200 });
  for (const [i, row] of ['a', 'b'].entries()) box(row, { x: 100 * i }, rows, 'click');
  box('key', { x: 300 }, layer, 'click');
  // The second tap on a row comes 150 after the first and is dropped, but the first tap on row b
  // counts just 100 after the last one on row a. The plain key hears both of its taps.
  for (const x of [50, 150, 350]) for (const pause of [100, 150]) tap({ x, y: 50 }, pause);
  // After a pause of 410 the same row may be tapped again.
  tap({ x: 50, y: 50 }, 410);
  expect(heard).toEqual(['a click', 'b click', 'key click', 'key click', 'a click']);
});

it('drags with one finger, which may tremble and still tap what lies in the node', () => {
  const map = box('map');
  box('house', {}, map, 'click');
  map.on('down', () => startDrag(map), layer);
  press({ x: 50, y: 50 }, 1);
  move({ x: 53, y: 50 }, 1);
  lift({ x: 53, y: 50 }, 1);
  // The map has followed the finger by 3 pixels, yet so small a move still leaves the click to the
  // house.
  expect([map.x, heard]).toEqual([3, ['house click']]);

  press({ x: 50, y: 50 }, 1);
  press({ x: 90, y: 90 }, 2);
  // The second press started the drag anew, so the first finger no longer moves the map. The
  // second goes from 90 to 70, which takes x from 3 to -17.
  move({ x: 10, y: 10 }, 1);
  expect(map.x).toBe(3);
  move({ x: 70, y: 90 }, 2);
  expect(map.x).toBe(-17);
});

it('bubbles up until it is stopped, but the stage hears every release', () => {
  const outer = box('outer', {}, layer, 'down', 'up');
  const inner = box('inner', {}, outer, 'down', 'up');
  // The boxes' own listeners were added first, so inner is heard before the event is stopped.
  // Outer then hears neither event, and the stage misses the down but still gets the up.
  for (const event of ['down', 'up'] as const) inner.on(event, (e: PointerEvent) => e.stop(), stage);
  for (const event of ['down', 'up'] as const) stage.on(event, () => heard.push(`stage ${event}`), layer);
  tap({ x: 50, y: 50 });
  expect(heard).toEqual(['inner down', 'inner up', 'stage up']);
});

it('clicks only where press and release meet, and not when the press became a drag', () => {
  const node = box('a', {}, layer, 'click', 'over', 'out');
  box('b', { x: 100 }, layer, 'click');
  press({ x: 50, y: 50 });
  lift({ x: 150, y: 50 });
  expect(heard).toEqual(['a over', 'a out']);
  press({ x: 50, y: 50 });
  // Once the press is claimed, a release on the very same spot makes no click.
  claim();
  lift({ x: 50, y: 50 });
  expect(heard.filter((event) => event.includes('click'))).toEqual([]);

  // The area bounds the node's position: x from 0 to 30, y fixed at 0. A move of 15 right and 40
  // down gives 15 and 0, and the far move stops at 30.
  node.on('down', () => startDrag(node, { x: 0, y: 0, width: 30, height: 0 }), stage);
  press({ x: 50, y: 50 });
  move({ x: 65, y: 90 });
  expect([node.x, node.y]).toEqual([15, 0]);
  move({ x: 500, y: 90 });
  lift({ x: 500, y: 90 });
  // The finger is up by now, so this move must not shift the node.
  move({ x: 0, y: 0 });
  expect([node.x, node.y]).toEqual([30, 0]);
});

it('goes on when a handler fails', () => {
  const node = box('a');
  const errors: unknown[] = [];
  // A handler's error is expected at reportError. The node's next handler and the one on the stage
  // must run all the same.
  Object.assign(globalThis, { reportError: (error: Error) => errors.push(error.message) });
  node.on(
    'click',
    () => {
      throw new Error('broken');
    },
    node,
  );
  node.on('click', () => heard.push('a click'), layer);
  stage.on('click', () => heard.push('stage click'), layer);
  tap(node);
  Object.assign(globalThis, { reportError: undefined });
  expect([errors, heard]).toEqual([['broken'], ['a click', 'stage click']]);
});
