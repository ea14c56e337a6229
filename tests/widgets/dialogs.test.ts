/*
 * Opens the help, reward and about dialogs, mostly on a 1300 by 700 stage, and checks their text,
 * layout and closing. Before each test the open screens are destroyed and GameData gets one held
 * prop, number 12, from which its name, total and description are looked up. Tests then pop up a
 * dialog, let engine time pass where loading or effects need it, and read positions or tap nodes.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { help } from '../../content/texts/help';
import { FunctionShowDialog } from '../../src/app/dialogs/FunctionShowDialog';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { PropModule } from '../../src/core/records/prop';
import { REG } from '../../src/engine/layout/registry';
import type { GameNode } from '../../src/engine/node';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { RichText } from '../../src/engine/text/richText';
import { AboutUsDialog } from '../../src/features/hub/about/AboutUsDialog';
import { ButtonRunTime } from '../../src/kit/runTime/ButtonRunTime';
import { RewardDialog } from '../../src/widgets/rewards/RewardDialog';
import { rewardItems } from '../../src/widgets/rewards/rewardCells';
import type { StuffTipsView } from '../../src/widgets/rewards/StuffTipsView';
import { openLine } from '../service/line';
import { png, step, useFiles } from '../support/engine';
import { tap } from '../support/player';

const held = (PropID: number, Total: number, Level?: number) =>
  Object.assign(new PropModule({}), {
    propId: PropID,
    total: Total,
    level: Level,
    propName: `道具${PropID}`,
  });

REG('runTime/ButtonRunTime', ButtonRunTime);

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  useFiles({ 'img/functionShow/教材单词_01.png': png(1800, 1600) });
  stage.resize(1300, 700);
  GameData.userInfoModule = { roleId: 102 } as never;
  GameData.ASSETS_URL = '';
  GameData.propModuleList = [held(12, 7, 3)];
  GameData.PropInfo = [{ Id: '12', Info: '很好吃' }] as never;
});

/**
 * Walks the tree in child order and joins the runs of the RichText nodes; text held by other kinds
 * of node is left out.
 */
const words = (node: GameNode): string =>
  node instanceof RichText ? node.runs.map(({ text }) => text).join('') : node.children.map(words).join('');

it('shows help as text, as pictures, and by topic', async () => {
  const text = new FunctionShowDialog(help.单词导学 as string);
  text.popup();
  // The runs hold neither line breaks nor list numbers such as "1. ", so both are cut from the
  // expected text.
  expect([text.titleTxt.text, text.imgBox.visible, words(text.textBox)]).toEqual([
    '怎么玩',
    false,
    (help.单词导学 as string).replace(/\n|\d\. /g, ''),
  ]);
  expect(text.position.visible).toBe(false);

  const pictures = new FunctionShowDialog('图示:教材单词_01-教材单词_02', '教材单词');
  pictures.popup();
  const skins = pictures.imgBox.children.map((picture) => (picture as { skin?: string }).skin);
  expect([pictures.textBox.visible, skins]).toEqual([
    false,
    ['img/functionShow/教材单词_01.png', 'img/functionShow/教材单词_02.png'],
  ]);
  await step(100);
  // posBar grows with the scroll position: under 10 at the top, 348 at maxScrollY.
  expect([pictures.position.visible, pictures.posBar.height < 10]).toEqual([true, true]);
  pictures.mainPanel.scrollTo(0, pictures.mainPanel.maxScrollY);
  await step(100);
  expect([pictures.posBar.height, pictures.mainPanel.maxScrollY]).toEqual([348, expect.any(Number)]);

  const closed = vi.fn();
  const topics = Object.entries(help.语法训练学习).map(([typename, explain]) => ({ typename, explain }));
  Tool.state(topics, closed);
  const byTopic = screens.dialogs.pop() as FunctionShowDialog;
  expect(words(byTopic.textBox)).toBe(
    topics.map(({ typename, explain }) => `${typename}:${explain}`).join(''),
  );
  // Two taps and a direct close must still run the closing callback once.
  tap(byTopic.closeBtn);
  tap(byTopic.closeBtn);
  byTopic.close();
  expect([closed.mock.calls.length, byTopic.destroyed]).toEqual([1, true]);
});

it('lists what was won: values first, then props, then the wing', () => {
  const items = rewardItems({
    Coin: 100,
    Diamond: 0,
    LiveNum: 5,
    BSWing: 1,
    Props: [
      { PropID: 12, Change: 2 },
      { PropID: 13, Change: 0 },
      { PropID: 14, Change: 1 },
      { PropID: 12, Change: 3 },
    ],
  });
  // Zero amounts are dropped and equal props merged: prop 12 appears once with 2 + 3 = x5. The
  // fifth character from the end of frame is the one before a four-character extension; for prop
  // 12 it is 3, like the level of the held prop.
  expect(items.map(({ text, frame }) => [text, frame.at(-5)])).toEqual([
    ['5', '1'],
    ['x100', '1'],
    ['x5', '3'],
    ['x1', '1'],
    ['冰霜魔翼\n(收集95%)', '4'],
  ]);
  expect(rewardItems({ Props: [], Coin: undefined })).toEqual([]);
});

/**
 * The ids run from 1 to count without repeats, so no two rewards merge into one cell.
 */
const props = (count: number) => Array.from({ length: count }, (_, i) => ({ PropID: i + 1, Change: 1 }));

// Eight cells fit in a row and two rows in view, and each further row adds 138 to the scroll
// range: 17 rewards make three rows and 138, 40 make five rows and 3 × 138 = 414.
it.each([
  // cells, columns, rows, how far it scrolls
  [1, 1, 1, 0],
  [8, 8, 1, 0],
  [9, 8, 2, 0],
  [16, 8, 2, 0],
  [17, 8, 2, 138],
  [40, 8, 2, 414],
])('%i rewards lie in %i columns and %i rows', async (count, columns, rows, hidden) => {
  const dialog = new RewardDialog({ Props: props(count) });
  dialog.popup();
  await step(3000);
  const { rewardList } = dialog;
  const shown = rewardList.shownCells.filter(({ y }) => y < rewardList.height);
  expect([
    shown.length,
    new Set(shown.map(({ x }) => x)).size,
    new Set(shown.map(({ y }) => y)).size,
  ]).toEqual([Math.min(count, 16), columns, rows]);
  // A value past the end is clamped, which reads out the scroll range.
  rewardList.scrollValue = 9999;
  expect(rewardList.scrollValue).toBe(hidden);
  const { x, width } = rewardList.rectIn();
  expect(Math.abs(x + width / 2 - 650)).toBeLessThan(10);
});

it('covers the whole stage below and above the design size, and closes by a tap beside the rewards', async () => {
  for (const [width, height] of [
    [800, 600],
    [2400, 1080],
  ]) {
    const dialog = new RewardDialog({ Coin: 1 });
    dialog.popup();
    stage.resize(width, height);
    await step(1000);
    // This point lies 3 units from the left and bottom edges, so the tap closes the dialog only if
    // what it covers reaches the corner.
    tap({ x: 3, y: height - 3 });
    expect(dialog.isClose).toBe(true);
  }
});

it('tells of a prop beside its picture', async () => {
  // Of these props just 12 is held; ids 99, 98 and 97 have no record, and a tap on the cell of 99
  // leaves the tip hidden.
  const dialog = new RewardDialog({
    Coin: 5,
    Props: [12, 99, 98, 97].map((PropID) => ({ PropID, Change: 1 })),
  });
  dialog.popup();
  await step(1500);
  const tips = dialog.children.find(({ name }) => name === 'StuffTipsView') as StuffTipsView;
  const [coin, known, unknown] = dialog.rewardList.shownCells;
  tap(unknown);
  expect(tips.visible).toBe(false);
  tap(known);
  expect([tips.visible, tips.nameTxt.text, tips.numTxt.text, tips.desTxt.text]).toEqual([
    true,
    '道具12',
    '拥有:7',
    '很好吃',
  ]);
  const { x, width } = known.rectIn();
  expect(tips.rectIn().x).toBeCloseTo(x + width);
  // While the tip is open a tap on the coin just hides it; the next tap closes the dialog.
  tap(coin);
  expect([tips.visible, dialog.isClose]).toEqual([false, false]);
  tap(coin);
  expect(dialog.isClose).toBe(true);
});

it('plays the film about the game from its signed address', async () => {
  const line = openLine();
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const dialog = new AboutUsDialog();
  dialog.popup();
  // Taps the button, checks the requested key, answers with the given reply and returns the name
  // of the last dialog on the stack.
  const open = async (answer: object) => {
    tap(dialog.videoBtn);
    expect(line.sent().at(-1)?.ObjKey).toBe('assets/videos/common/aboutCiyu.mp4');
    line.answer({ ...answer });
    await step();
    return screens.dialogs.at(-1)?.name;
  };
  expect(await open({ Code: 500 })).toBe('AboutUsDialog');
  expect(tip.mock.calls).toEqual([['视频加载错误，请重试']]);
  expect(await open({ Data: { ObjUri: 'https://a.b/c.mp4' } })).toBe('WebVideoDialog');
});
