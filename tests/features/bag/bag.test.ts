/*
 * Opens the bag with given props, taps through it as a player would, and feeds it server answers
 * by hand through line. Requests are recorded and not answered by themselves, so a test decides
 * when and in what order replies arrive, and can look at the state in between. What comes out is
 * read from the bag's own fields, the recorded requests, the tips and the list of opened dialogs.
 * GameData is shared with the bag, so worn things are set before it opens.
 */
import { expect, it, test } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';
import { openings } from '../../support/standIn';
import { changed, line, openBag, requests, say, tips } from './openBag';

const prop = (PropID: number, ModuleId = 0, more = {}) => ({
  PropID,
  ModuleId,
  Total: 1,
  PropName: `道具${PropID}`,
  PropType: 8,
  Level: 2,
  ...more,
});

it('lists what is there by its kind, and fills up with empty cells', async () => {
  const finds = Array.from({ length: 17 }, (_, i) => prop(300 + i));
  const { bag } = await openBag([
    ...finds,
    prop(9, 0, { PropName: 'boss挑战卡' }),
    prop(41, 0, { Total: 0 }),
    ...[
      prop(101, 1),
      prop(4002, 2),
      prop(1400, 3),
      prop(801, 4),
      prop(1106, 5),
      prop(3050, 7),
      prop(9190, 20),
    ],
  ]);
  const filled = () => {
    const cells = bag.propList.shownCells.filter(({ emptyIcon }) => !emptyIcon.visible).length;
    return [bag.nameTxt.text, bag.propList.length, cells];
  };
  const seen = [filled()];
  for (const button of [bag.propBtn, bag.clouthBtn, bag.dressBtn]) {
    tap(button);
    seen.push(filled());
  }
  // Each row holds the title, the list length with its padding, and the number of filled cells in
  // view. The row for 装扮 has 20 entries, but just 3 of its cells are filled.
  expect(seen).toEqual([
    ['我的背包', 24, 20],
    ['物品', 20, 18],
    ['装扮', 20, 3],
    ['头像框', 20, 2],
  ]);
});

it('calls to a thing until one is chosen, and to no empty cell', async () => {
  const { bag, cell } = await openBag([prop(41), prop(4002, 2)]);
  const seen = [isCalled(cell(0))];
  tap(cell(1));
  seen.push(isCalled(cell(0)));
  for (const button of [bag.clouthBtn, bag.dressBtn]) {
    tap(button);
    seen.push(isCalled(cell(0)));
  }
  // In order: nothing chosen yet, cell 1 chosen, a new tab where the choice is dropped and the
  // call starts again, and a tab whose first cell is empty.
  expect(seen).toEqual([true, false, true, false]);
});

it('calls nobody to undress', async () => {
  // Wearing 4002 turns its action into taking off, so the call passes over cell 0 to the next
  // thing.
  GameData.DressUp = { Hat: 4002 };
  const { cell } = await openBag([prop(4002, 2), prop(41)]);
  expect([isCalled(cell(0)), isCalled(cell(1))]).toEqual([false, true]);
});

// An empty action means that the use button is hidden, while the button that tells where to get
// the thing stays. An empty question means that the request goes out on the first tap.
test.each([
  [prop(104), '使用', ''],
  [prop(207), '使用', ''],
  [prop(110), '使用', '是否确认使用它增加体力？'],
  [prop(1400, 3), '使用', '是否确认切换房屋？'],
  [prop(3050, 7), '使用', '是否确认切换魔宠？'],
  [prop(1106, 5), '穿戴', '是否确认切换装扮？'],
  [prop(801, 4), '', ''],
  [prop(41), '', ''],
])('%j can be told "%s", and asks "%s" first', async (held, action, question) => {
  const { bag, cell } = await openBag([held]);
  tap(cell(0));
  expect(bag.useBtn.visible ? bag.useBtnTxt.text : '').toBe(action);
  expect(bag.getBtn.visible).toBe(true);
  if (!action) return;
  tap(bag.useBtn);
  if (question) {
    // Refusing must send nothing and leave the prop chosen, since the next tap on the button asks
    // again without the cell being tapped anew.
    expect(await say(false)).toBe(question);
    expect(requests('Prop.Use')).toEqual([]);
    tap(bag.useBtn);
    await say(true);
  }
  expect(requests('Prop.Use')).toEqual([{ Path: 'Prop.Use', PropId: held.PropID }]);
});

it('shows at once what was put on and taken off, and keeps it chosen', async () => {
  const { bag, cell } = await openBag([prop(4002, 2), prop(9195, 20)]);
  const look = () => [bag.useBtnTxt.text, cell(0).dressTip.visible, cell(1).dressTip.visible];
  tap(cell(1));
  tap(bag.useBtn);
  await say(true);
  // The two replies differ in shape: putting on maps the slot to the prop, { Hat: 9195 }, while
  // taking off names the slot in DressUpType and gives PropId 0. Afterwards the slot stays in
  // GameData.DressUp with the value 0.
  line.answer({ Data: { PropId: 9195, Switch: { DressUpChange: { Hat: 9195 } } } }, 'Prop.Use');
  await step();
  expect(look()).toEqual(['卸下', false, true]);
  tap(bag.useBtn);
  line.answer({ Data: { Switch: { DressUpChange: { DressUpType: 'Hat', PropId: 0 } } } }, 'Prop.TakeOff');
  await step();
  expect([look(), GameData.DressUp]).toEqual([['穿戴', false, false], { Hat: 0 }]);
  expect(tips).toEqual(['装扮切换成功!', '装饰卸下成功!']);
});

it('shows the player in what can be worn, and nobody beside other things', async () => {
  const { bag, cell } = await openBag([prop(4002, 2), prop(41)]);
  const seen = [0, 1].map((index) => {
    tap(cell(index));
    return bag.heroBox.visible;
  });
  expect(seen).toEqual([true, false]);
});

it('lets a skin be taken off, though no badge tells of it', async () => {
  GameData.DressUp = { Skin: 1106 };
  const { bag, cell } = await openBag([prop(1106, 5)]);
  tap(cell(0));
  expect([bag.useBtnTxt.text, cell(0).dressTip.visible]).toEqual(['卸下', false]);
});

it('takes no other thing while one is being used, and lets go when that was refused', async () => {
  const { bag, cell } = await openBag([prop(104), prop(41)]);
  tap(cell(0));
  tap(bag.useBtn);
  // Until the reply comes, a second tap on the button sends no second request, and a tap on
  // another cell does not move the choice.
  tap(bag.useBtn);
  tap(cell(1));
  expect([requests('Prop.Use').length, bag.propNameTxt.text]).toEqual([1, '道具104']);
  // A refusal has to end the waiting too, or the bag would stay stuck on prop 104.
  line.answer({ Code: 500, Msg: '稍后再试' }, 'Prop.Use');
  await step();
  tap(cell(1));
  expect([line.tips, bag.propNameTxt.text, bag.propDesTxt.text]).toEqual([['稍后再试'], '道具41', '亮晶晶']);
});

it('uses one thing, though the player came back on a dead line and tapped again', async () => {
  const egg = prop(104, 0, { Total: 3 });
  const openAndUse = async () => {
    const { bag, cell } = await openBag([egg]);
    tap(cell(0));
    tap(bag.useBtn);
    return bag;
  };
  // Closes the bag with its request still unanswered. The waiting must outlive the dialog: the new
  // bag finds its button disabled, and the count of requests stays at 1.
  (await openAndUse()).close();
  await step(500);
  const bag = await openAndUse();
  expect([requests('Prop.Use').length, bag.useBtn.disabled]).toEqual([1, true]);
  line.answer({ Data: { PropId: 104, Switch: { GoldChange: 77 } } }, 'Prop.Use');
  await step();
  expect(openings).toEqual([['RewardDialog', { Coin: 77 }]]);
  // The reward lies over the bag, so it is closed before the button is tapped again. That tap
  // sends the second request, which shows that the reply has freed the button.
  screens.dialogs.at(-1)?.close();
  await step(500);
  tap(bag.useBtn);
  expect(requests('Prop.Use').length).toBe(2);
});

it('shows what the last egg brought, and has nothing chosen then', async () => {
  const { bag, cell } = await openBag([prop(104), prop(41)]);
  tap(cell(0));
  tap(bag.useBtn);
  // The change arrives before the reply to the use, so egg 104 has already left the bag when its
  // reward comes. The reward must open all the same, and prop 41 moves up into cell 0 with its new
  // total.
  line.answer({ ChangeProps: [prop(41, 0, { Total: 5 }), prop(104, 0, { Total: 0 })] }, 'Prop.Change');
  line.answer({ Data: { PropId: 104, Switch: { GoldChange: 77 } } }, 'Prop.Use');
  await step(500);
  expect(openings).toEqual([['RewardDialog', { Coin: 77 }]]);
  expect([bag.useBtn.visible, bag.propNameTxt.text, cell(0).countTxt.text]).toEqual([false, '', 'x5']);
});

it('asks for the teacher before a prize is handed out', async () => {
  const { cell } = await openBag([prop(500, 0, { PropType: 3, PropName: '铅笔' })]);
  // For this kind of prop the tap on the cell itself brings up the question, without the use
  // button.
  tap(cell(0));
  expect(await say(false)).toBe('兑换【铅笔】前需请老师过来确认。老师是否已确认？');
  expect(requests('Prop.Use')).toEqual([]);
  tap(cell(0));
  await say(true);
  expect(requests('Prop.Use').length).toBe(1);
});

it('a prop that ran out elsewhere leaves, another one stays chosen', async () => {
  const { bag, cell } = await openBag([prop(41), prop(110)]);
  tap(cell(1));
  // Removing 41 moves 110 from cell 1 to cell 0. The choice has to follow the prop and not the
  // index, or it would now point at an empty cell.
  changed(41, 0);
  expect([bag.propNameTxt.text, bag.useBtn.visible]).toEqual(['道具110', true]);
  changed(110, 0);
  expect([bag.propNameTxt.text, bag.useBtn.visible]).toEqual(['', false]);
  expect(screens.find('BagDialog')).toBe(bag);
});
