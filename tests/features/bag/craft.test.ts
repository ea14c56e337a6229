/*
 * Covers the two workshop tabs of the bag, putting things together from fragments and taking
 * things apart. Both tabs ask the server for their list when they are tapped, so openCraft and
 * openApart answer that request and wait a step before a test goes on. After that the tests choose
 * a cell, press the button and play the server's part, with changes in the bag sometimes arriving
 * ahead of the reply.
 */
import { expect, it } from 'vitest';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { openings } from '../../support/standIn';
import { changed, line, openBag, requests, say, tips } from './openBag';

const recipe = (PropId: number, Num: number) => ({ PropId, PropName: `作品${PropId}`, Level: 3, Num });

async function openCraft(fragments: number, ...others: Parameters<typeof openBag>[0]) {
  const opened = await openBag([{ PropID: 21, Total: fragments, ModuleId: 0 }, ...others]);
  const { bag } = opened;
  tap(bag.composeBtn);
  // Kind 21 comes first in the dialog although 22 is written first, because JavaScript walks
  // integer keys in ascending order. It has two recipes and kind 22 has one, which lets a test
  // tell by the length which kind is open.
  line.answer(
    { Data: { 22: [recipe(1106, 9)], 21: [recipe(3050, 4), recipe(3051, 5)] } },
    'SynDec.SynthesisShow',
  );
  await step();
  const product = (index: number) => bag.composeList.cellAt(index) as never;
  return { ...opened, product };
}

it('makes a thing when there are enough fragments, and says when there are not', async () => {
  const { bag, product } = await openCraft(4);
  // Nothing is chosen at this tap, which gives the first tip. The next choice needs 5 fragments
  // where 4 are held, which gives the second, and neither sends a request.
  tap(bag.useBtn);
  tap(product(1));
  tap(bag.useBtn);
  expect([tips, requests('SynDec.Synthesis')]).toEqual([['请选择要合成的物品', '道具数量不足!'], []]);
  expect(bag.countTxt.runs.map(({ text, color }) => [text, color])).toEqual([
    ['4', '#ff0000'],
    ['/5', '#ffffff'],
  ]);

  // Recipe 3050 costs exactly the 4 fragments held, so equality has to count as enough. The second
  // tap on the button falls into the wait for the reply and must not send another request.
  tap(product(0));
  tap(bag.useBtn);
  tap(bag.useBtn);
  expect(requests('SynDec.Synthesis')).toEqual([{ Path: 'SynDec.Synthesis', PropId: 3050, Num: 1 }]);
  // The fragments are gone before the reply comes. The product stays chosen, and its count now
  // reads 0.
  changed(21, 0);
  const made = { Props: [{ PropID: 3050, Change: 1 }] };
  line.answer({ Data: made }, 'SynDec.Synthesis');
  await step(500);
  expect(openings).toEqual([['RewardDialog', made]]);
  expect([bag.propNameTxt.text, bag.countTxt.runs[0].text]).toEqual(['作品3050', '0']);
});

it('offers nothing that the player has, where one is enough', async () => {
  // With 9 fragments both recipes could be paid for, so the grey button on 3050 comes from owning
  // it and not from a shortage.
  const { bag, product } = await openCraft(9, { PropID: 3050, Total: 1, ModuleId: 4 });
  const button = () => [bag.useBtnTxt.text, bag.useBtn.gray];
  tap(product(0));
  expect(button()).toEqual(['已拥有', true]);
  tap(product(1));
  expect(button()).toEqual(['合成', false]);
});

it('keeps the kind of fragments while the bag is open', async () => {
  const { bag, product } = await openCraft(4);
  tap(product(0));
  // Changing the kind drops the chosen product along with its button. The kind itself must survive
  // the trip to the other tab below.
  tap(bag.typeList.cellAt(1) as never);
  expect([bag.composeList.length, bag.useBtn.visible, bag.hechengBox.visible]).toEqual([1, false, false]);
  tap(bag.staffBtn);
  expect([bag.composeBox.visible, bag.propList.visible]).toEqual([false, true]);
  tap(bag.composeBtn);
  expect(bag.composeList.length).toBe(1);
});

const thing = (PropId: number, PropNum: number, Level: number, ResolveInfo: object) => ({
  PropId,
  PropName: `物品${PropId}`,
  PropNum,
  Level,
  ResolveInfo,
});

async function openApart(...things: object[]) {
  // The bag itself is empty here: what can be taken apart comes wholly from the server's list.
  const opened = await openBag([]);
  tap(opened.bag.soulStoneBtn);
  line.answer({ Data: things }, 'SynDec.DecompositionShow');
  await step();
  return opened;
}

it('takes apart as many as there are, and tells before what comes of them', async () => {
  // These are the yields for one piece. With the count at 3 the rewards read 30, 6, 15 and 9.
  const parts = { Coin: 10, Diamond: 2, Stone: 5, ResolveProp: { PropId: 21, Num: 3 } };
  const { bag, cell } = await openApart(thing(801, 4, 2, parts), thing(41, 1, 1, { Stone: 5 }));
  expect([bag.tipsSp.visible, bag.fenjieBtn.visible]).toEqual([true, false]);
  // With nothing chosen the plus button has no effect and the count stays at 1.
  tap(bag.addBtn);
  expect(bag.fjCountTxt.text).toBe('1');

  tap(cell(0));
  const typed = (text: string) => {
    // The text is written while the field has the focus, and read after the focus has left. By
    // then it must lie between 1 and the number owned: 9 becomes 4, and 0 becomes 1.
    bag.fjCountTxt.focus = true;
    bag.fjCountTxt.write(text);
    bag.fjCountTxt.focus = false;
    return bag.fjCountTxt.text;
  };
  expect([typed('9'), typed('0'), typed('')]).toEqual(['4', '1', '1']);
  // From 1, five taps stop at the 4 pieces owned, and one tap on minus leads back to 3.
  for (let i = 0; i < 5; i++) tap(bag.addBtn);
  tap(bag.reduceBtn);
  const { rewardList } = bag;
  expect([bag.fjCountTxt.text, ...rewardList.shownCells.map(({ countTxt }) => countTxt.text)]).toEqual([
    '3',
    'x30',
    'x6',
    'x15',
    'x9',
  ]);
  expect([rewardList.repeatX, rewardList.repeatY]).toEqual([3, 2]);
  // Choosing another thing starts the count at 1 again and replaces the rewards, here with the
  // single Stone entry.
  tap(cell(1));
  expect([bag.fjCountTxt.text, rewardList.length]).toEqual(['1', 1]);
});

it('asks before something precious is taken apart, and has nothing chosen when all of it is gone', async () => {
  const { bag, cell } = await openApart(thing(4005, 1, 3, { Coin: 9 }));
  tap(cell(0));
  tap(bag.fenjieBtn);
  expect(await say(true)).toBe('该物品较为贵重，确定要分解吗？');
  expect(requests('SynDec.Decomposition')).toEqual([]);
  tap(bag.fenjieBtn);
  await say(false);
  // The loss of the thing and the new, empty list both arrive before the reply that carries the
  // reward. The reward must still open, though its thing is no longer in any list.
  changed(4005, 0);
  line.answer({ Data: [] }, 'SynDec.DecompositionShow');
  line.answer({ Data: { Coin: 9 } }, 'SynDec.Decomposition');
  await step(500);
  expect(openings).toEqual([['RewardDialog', { Coin: 9 }]]);
  expect([bag.fenjieBox.visible, bag.selectBg.visible]).toEqual([false, false]);
  expect(bag.hintTxt.text).toBe('这里还是空的，快去冒险赢宝物吧！');
});

it('a list that comes late leaves the tab alone that is open now', async () => {
  const { bag, cell } = await openBag([{ PropID: 110, Total: 2, ModuleId: 0, PropName: '巧克力' }]);
  // The list is asked for here, but its answer comes after the player has gone back to the first
  // tab. Had it been drawn there, cell 0 would show prop 41 in place of the two pieces of 110.
  tap(bag.soulStoneBtn);
  tap(bag.staffBtn);
  line.answer({ Data: [thing(41, 1, 1, {})] }, 'SynDec.DecompositionShow');
  await step();
  expect(cell(0).countTxt.text).toBe('x2');
  tap(cell(0));
  expect(bag.propNameTxt.text).toBe('巧克力');
});
