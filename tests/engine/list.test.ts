/*
 * Builds lists from one cell template, puts most of them on the stage and drives them through
 * calls, fingers and the wheel. `showWords` fills a list and records each drawing, so the tests
 * can tell a cell that was merely moved from one that was drawn again. Lists on the stage are
 * destroyed at the end of their test, or they would lie under the taps of the next.
 */
import { expect, it, vi } from 'vitest';
import { buildNode } from '../../src/engine/layout/build';
import { list as listOf, type MembersOf, node } from '../../src/engine/layout/description';
import type { List } from '../../src/engine/list/list';
import { Panel } from '../../src/engine/list/panel';
import { GameNode } from '../../src/engine/node';
import { fingers } from '../../src/engine/pointer';
import { stage } from '../../src/engine/stage';
import { step } from '../support/engine';
import { lift, move, press, tap } from '../support/player';

/**
 * A cell is 100 by 50. `wordTxt` lies one level deeper, and `soundBtn` takes the right-hand 40
 * units and the taps there.
 */
const template = node(
  'Box',
  { width: 100, height: 50 },
  node('Box', {}, node('Label', { var: 'wordTxt', fontSize: 20 })),
  node('Box', { var: 'soundBtn', x: 60, width: 40, height: 50, mouseEnabled: true }),
);
type WordList = List<MembersOf<typeof template>>;

const makeList = (props: object) => stage.addChild(buildNode(listOf(props, template)) as WordList);

/** Shows so many words, and gives the number of each that is drawn. */
function showWords(list: WordList, count: number) {
  const drawn: number[] = [];
  const words = Array.from({ length: count }, (_, i) => `word ${i}`);
  list.show(words, (cell, word, index) => {
    cell.wordTxt.text = word;
    drawn.push(index);
  });
  return drawn;
}

it('draws its cells within the call, and each item keeps its cell until the next one', () => {
  const list = makeList({ repeatX: 3, repeatY: 2, spaceX: 10, spaceY: 5 });
  const drawn = showWords(list, 4);
  expect(drawn).toEqual([0, 1, 2, 3]);
  expect(list.shownCells.map((cell) => cell.wordTxt.text)).toEqual(['word 0', 'word 1', 'word 2', 'word 3']);
  // Three columns: 3 * 100 + 2 * 10 = 320. Two rows: 2 * 50 + 5 = 105. Item 3 opens the second
  // row, at y 50 + 5.
  expect([list.width, list.height, list.cellAt(3)?.x, list.cellAt(3)?.y]).toEqual([320, 105, 0, 55]);

  const [, cell] = list.shownCells;
  Object.assign(cell, { scale: 2, disabled: true });
  list.repeatX = 4;
  // A fourth column moves item 3 to 3 * 110 = 330 without a new drawing, so the count stays at 4.
  expect([list.width, list.cellAt(3)?.x, cell.scaleX, drawn.length]).toEqual([430, 330, 2, 4]);
  list.refresh();
  // `refresh` draws the four items again but leaves what was changed on a cell by hand.
  expect([cell.scaleX, drawn.length]).toEqual([2, 8]);
  showWords(list, 2);
  // A new `show` keeps the node for item 1 and sets its scale and `disabled` back.
  expect([list.length, list.cellAt(1), cell.scaleX, cell.disabled]).toEqual([2, cell, 1, false]);
  expect(list.cellAt(3)).toBeUndefined();
  list.destroy();
});

// The last column is the place of item 3. A width of 250 holds two cells of 100, which puts it in
// column 1 of row 1, and one column of two rows has no place for it.
it.each([
  ['down without any size', {}, [0, 150]],
  ['down under a row that is full', { repeatX: 2 }, [100, 50]],
  ['down in its width', { width: 250 }, [100, 50]],
  ['right when its rows are counted', { repeatY: 1 }, [300, 0]],
  ['not at all when both are counted', { repeatX: 1, repeatY: 2 }, undefined],
])('grows %s', (_, props, last) => {
  const list = makeList(props);
  // A first show with a single item makes sure that the list grows afterwards and doesn't keep its
  // first size.
  showWords(list, 1);
  showWords(list, 4);
  const cell = list.cellAt(3);
  expect(cell && [cell.x, cell.y]).toEqual(last);
  list.destroy();
});

it('tells taps with the place and the part that was hit; handlers of a drawing replace the earlier ones', () => {
  const list = makeList({ repeatX: 1, repeatY: 3 });
  const [taps, sounds] = [vi.fn(), vi.fn()];
  const sound = (index: number) => sounds(index);
  list.onCellTap = taps;
  const draw = () =>
    list.show(['a', 'b', 'c'], (cell, _, index) => cell.soundBtn.on('click', sound, list, index));
  // Each drawing adds the handler again. If the earlier ones stayed, one tap would sound twice.
  draw();
  draw();
  // y 120 lies in the third cell, and x 80 in its button, which begins at 60. The second tap hits
  // the first cell beside the button, so the name of the part is empty.
  tap({ x: 80, y: 120 });
  tap({ x: 20, y: 20 });
  expect(taps.mock.calls).toEqual([
    [2, 'soundBtn'],
    [0, ''],
  ]);
  expect(sounds.mock.calls).toEqual([[2]]);
  list.destroy();
});

it('scrolls thousands of records with a handful of cells', async () => {
  const list = makeList({ repeatX: 1, width: 100, height: 200, vScrollBarSkin: 'img/common/vscroll.png' });
  const taps = vi.fn();
  list.onCellTap = (index) => taps(index);
  showWords(list, 5000);
  expect(list.children.length).toBeLessThan(10);
  list.scrollToIndex(1234);
  expect([list.firstShown, list.cellAt(1234)?.wordTxt.text]).toEqual([1234, 'word 1234']);
  list.scrollToIndex(4999);
  // Four rows of 50 fill the height of 200, so scrolling ends with item 5000 - 4 = 4996 on top.
  expect([list.firstShown, list.children.length < 10]).toEqual([4996, true]);

  list.scrollToIndex(0);
  press({ x: 50, y: 180 });
  for (const y of [150, 100, 60]) {
    move({ x: 50, y });
    await step();
  }
  lift({ x: 50, y: 60 });
  // Taken at the moment of lifting: 180 - 60 = 120. What is added later is the glide.
  const dragged = list.scrollValue;
  await step(2000);
  expect([dragged, list.scrollValue > dragged, taps.mock.calls.length]).toEqual([120, true, 0]);
  // Below the list's height of 200, where a hidden row must not answer.
  tap({ x: 50, y: 300 });
  expect(taps).not.toHaveBeenCalled();
  list.destroy();
});

it('scrolls under a finger that has just tapped, though a double tap counts once', () => {
  const list = makeList({ switches: true, repeatX: 1, width: 100, height: 200, vScrollBarSkin: 'bar.png' });
  const taps = vi.fn();
  list.onCellTap = taps;
  showWords(list, 50);
  const at = { x: 50, y: 180 };
  tap(at);
  tap(at, 150);
  press(at, 0, 150);
  move({ x: 50, y: 100 });
  lift({ x: 50, y: 100 });
  // The two taps give one call, and the press after them still drags the list by 180 - 100 = 80.
  expect([taps.mock.calls.length, list.scrollValue]).toEqual([1, 80]);
  list.destroy();
});

it('hides what only later rows need above the first one, and scrolls to the last all the same', () => {
  const list = makeList({ repeatX: 1, height: 100, aboveY: 30, vScrollBarSkin: 'bar.png' });
  showWords(list, 10);
  // The first row starts at -30, so the height of 100 shows 30 to 130 of the content, which
  // touches rows 0 to 2.
  expect([list.firstShown, list.cellAt(0)?.y, list.shownCells.length]).toEqual([0, -30, 3]);
  list.scrollToIndex(4);
  // Row 4 begins at 200, less the 30 that are hidden above: 170. The end is 500 - 100 - 30 = 370.
  expect([list.scrollValue, list.firstShown]).toEqual([170, 4]);
  list.scrollToIndex(9);
  expect([list.scrollValue, list.shownCells.at(-1)?.index]).toEqual([370, 9]);
  list.destroy();
});

it('glides on from where the finger threw it, until code or a wheel takes over', async () => {
  const list = makeList({ repeatX: 1, width: 100, height: 200, vScrollBarSkin: 'img/common/vscroll.png' });
  showWords(list, 500);
  // Drags from 180 to 50 and holds still for `rest` before lifting. Returns the place at the lift
  // and how far the list moved in the 200 ms after it.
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
  // A jump by code ends the glide, so the list is still at 0 after 200 ms.
  list.scrollToIndex(0);
  await step(200);
  expect(list.scrollValue).toBe(0);
  // A finger that rests 300 ms before it lifts has no speed left to pass on.
  expect(await drag(300)).toEqual([130, 0]);

  const turns = vi.fn();
  stage.on('wheel', turns, list);
  fingers.wheel(50, 50, -30);
  // A turn of -30 scrolls on from 130 to 160. The list uses it up, so the stage doesn't hear of
  // it.
  expect([list.scrollValue, turns.mock.calls.length]).toEqual([160, 0]);
  list.destroy();
});

it('names the parts of each cell for itself, also where a cell holds a list', () => {
  const outer = node('Box', { width: 300, height: 50 }, listOf({ var: 'words', repeatX: 2 }, template));
  const list = buildNode(listOf({ repeatX: 1, repeatY: 2 }, outer)) as List<MembersOf<typeof outer>>;
  list.show([1, 2], (cell, count) => showWords(cell.words, count));
  // Each outer cell fills its own inner list, with one word and with two, though both come from
  // the same description.
  expect(list.shownCells.map(({ words }) => words.length)).toEqual([1, 2]);
  expect(list.cellAt(1)?.words.cellAt(1)?.wordTxt.text).toBe('word 1');
});

it('shows a panel that fits as unscrollable, and clamps the others', () => {
  const panel = stage.addChild(Object.assign(new Panel(), { width: 100, height: 100 }));
  const content = panel.addChild(Object.assign(new GameNode(), { width: 50, height: 80 }));
  expect(panel.maxScrollY).toBe(0);
  content.height = 250;
  panel.scrollTo(0, 999);
  expect([panel.maxScrollY, panel.scrollY, content.toStage().y]).toEqual([150, 150, -150]);
  // The content shrinks under a panel that is scrolled to 150. Reading the place gives the new
  // limit, 120 - 100 = 20, without another `scrollTo`.
  content.height = 120;
  expect(panel.scrollY).toBe(20);
  content.width = 110;
  panel.vScrollBarSkin = 'img/common/vscroll.png';
  // The content is 10 wider than the panel, but with just a vertical bar there is no way to scroll
  // sideways.
  expect([panel.maxScrollX, panel.maxScrollY]).toEqual([0, 20]);
  panel.destroy();
});
