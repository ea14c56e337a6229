import { expect, it, vi } from 'vitest';
import { buildNode } from '../../src/engine/layout/build';
import { node } from '../../src/engine/layout/description';
import type { Cell, List } from '../../src/engine/list/list';
import { Panel } from '../../src/engine/list/panel';
import { GameNode } from '../../src/engine/node';
import { fingers } from '../../src/engine/pointer';
import { stage } from '../../src/engine/stage';
import type { Label } from '../../src/engine/text/label';
import { step } from '../support/engine';
import { lift, move, press, tap } from '../support/player';

const template = node(
  'Box',
  { renderType: 'render', width: 100, height: 50 },
  node('Label', { name: 'wordTxt', fontSize: 20 }),
  node('Box', { name: 'soundBtn', x: 60, width: 40, height: 50, mouseEnabled: true }),
);

function makeList(props: object) {
  const list = buildNode(node('List', props, template)) as List<{ word?: string }>;
  return stage.addChild(list);
}
const words = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ wordTxt: { text: `word ${i}` }, word: `w${i}` }));
const textOf = (cell?: Cell) => cell?.child<Label>('wordTxt')?.text;

it('fills its cells within the call, and each record keeps its cell until the next one', () => {
  const list = makeList({ repeatX: 3, repeatY: 2, spaceX: 10, spaceY: 5 });
  const rendered = vi.fn();
  list.renderHandler = (cell, index) => rendered(index, textOf(cell));
  list.array = words(4);
  expect(rendered.mock.calls).toEqual([
    [0, 'word 0'],
    [1, 'word 1'],
    [2, 'word 2'],
    [3, 'word 3'],
  ]);
  expect([list.width, list.height, list.cellAt(3)?.x, list.cellAt(3)?.y]).toEqual([320, 105, 0, 55]);
  expect(list.child('item2')).toBe(list.cellAt(2));

  const cell = list.cellAt(1) as Cell;
  Object.assign(cell, { scale: 2, disabled: true });
  list.repeatX = 4;
  expect([list.width, list.cellAt(3)?.x, cell.scaleX, rendered.mock.calls.length]).toEqual([430, 330, 2, 4]);
  list.array = words(2);
  expect([list.shownCells.length, cell.scaleX, cell.disabled, list.cellAt(3)]).toEqual([
    2,
    1,
    false,
    undefined,
  ]);
  list.destroy();
});

it('tells taps with the record and the node that was hit; handlers of a render replace the earlier ones', () => {
  const list = makeList({ repeatX: 1, repeatY: 3 });
  const taps = vi.fn();
  const bound = vi.fn();
  const sound = (index: number) => bound(index);
  list.onCellTap = (index, record, hit) => taps(index, record.word, hit);
  list.renderHandler = (cell, index) => cell.child('soundBtn')?.on('click', sound, list, index);
  list.array = words(3);
  list.array = words(3);
  tap({ x: 80, y: 120 });
  tap({ x: 20, y: 20 });
  expect(taps.mock.calls).toEqual([
    [2, 'w2', 'soundBtn'],
    [0, 'w0', ''],
  ]);
  expect(bound.mock.calls).toEqual([[2]]);
  list.destroy();
});

it('scrolls thousands of records with a handful of cells', async () => {
  const list = makeList({ repeatX: 1, width: 100, height: 200, vScrollBarSkin: 'img/common/vscroll.png' });
  const taps = vi.fn();
  list.onCellTap = (index) => taps(index);
  list.array = words(5000);
  expect(list.children.length).toBeLessThan(10);
  list.scrollToIndex(1234);
  expect([list.firstShown, textOf(list.cellAt(1234))]).toEqual([1234, 'word 1234']);
  list.scrollToIndex(4999);
  expect([list.firstShown, list.children.length < 10]).toEqual([4996, true]);

  list.scrollToIndex(0);
  press({ x: 50, y: 180 });
  for (const y of [150, 100, 60]) {
    move({ x: 50, y });
    await step();
  }
  lift({ x: 50, y: 60 });
  const dragged = list.scrollValue;
  await step(2000);
  expect([dragged, list.scrollValue > dragged, taps.mock.calls.length]).toEqual([120, true, 0]);
  tap({ x: 50, y: 300 });
  expect(taps).not.toHaveBeenCalled();
  list.destroy();
});

it('glides on from where the finger threw it, until code or a wheel takes over', async () => {
  const list = makeList({ repeatX: 1, width: 100, height: 200, vScrollBarSkin: 'img/common/vscroll.png' });
  list.array = words(500);
  const drag = async (rest: number) => {
    press({ x: 50, y: 180 }, 1);
    await step();
    for (const y of [150, 100, 50]) {
      move({ x: 50, y }, 1);
      // Another finger does not count.
      move({ x: 50, y: 5 }, 2);
      lift({ x: 50, y: 5 }, 2);
      await step();
    }
    await step(rest);
    lift({ x: 50, y: 50 }, 1);
    const start = list.scrollValue;
    await step(200);
    return [start, list.scrollValue - start];
  };
  const [thrown, glided] = await drag(0);
  expect([thrown, glided > 30]).toEqual([130, true]);
  list.scrollToIndex(0);
  await step(200);
  expect(list.scrollValue).toBe(0);
  expect(await drag(300)).toEqual([130, 0]);

  const turns = vi.fn();
  stage.on('wheel', turns, list);
  fingers.wheel(50, 50, -30);
  expect([list.scrollValue, turns.mock.calls.length]).toEqual([160, 0]);
  list.destroy();
});

it('fills the nearest node of a name, not one in a list inside the cell', () => {
  const inner = node('List', { name: 'words', repeatX: 2 }, template);
  const label = node('Label', { name: 'wordTxt' });
  const cell = node('Box', { renderType: 'render', width: 300, height: 50 }, inner, node('Box', {}, label));
  const list = buildNode(node('List', { repeatX: 1, repeatY: 2 }, cell)) as List;
  list.array = [{ wordTxt: { text: 'outer' }, words: { array: words(2) } }];
  const [nested, box] = (list.cellAt(0) as Cell).children as [List, GameNode];
  expect([textOf(nested.cellAt(0)), textOf(box as Cell)]).toEqual(['word 0', 'outer']);
});

it('shows a panel that fits as unscrollable, and clamps the others', () => {
  const panel = stage.addChild(Object.assign(new Panel(), { width: 100, height: 100 }));
  const content = panel.addChild(Object.assign(new GameNode(), { width: 50, height: 80 }));
  expect(panel.maxScrollY).toBe(0);
  content.height = 250;
  panel.scrollTo(0, 999);
  expect([panel.maxScrollY, panel.scrollY, content.toStage().y]).toEqual([150, 150, -150]);
  content.height = 120;
  expect(panel.scrollY).toBe(20);
  content.width = 110;
  panel.vScrollBarSkin = 'img/common/vscroll.png';
  expect([panel.maxScrollX, panel.maxScrollY]).toEqual([0, 20]);
  panel.destroy();
});
