import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { progress } from '../../../src/core/progress';
import { screens } from '../../../src/engine/stack';
import { ChangeHeadBoxDialog } from '../../../src/features/profile/ChangeHeadBoxDialog';
import { MyTableDialog } from '../../../src/features/profile/MyTableDialog';
import { RoleInfoDialog } from '../../../src/features/profile/RoleInfoDialog';
import { faceOf, ownPortrait } from '../../../src/figures/avatar';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;
let tip: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  line = openLine();
  tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  setScreens(standIns('ChangeHeadBoxDialog', 'MyTableDialog', 'StoryView', 'RoleView'));
  const person = {
    accountId: 7,
    realName: '小明',
    createTime: '2026-03-05 09:00:00',
    level: 5,
    exp: 3,
    ce: 900,
  };
  GameData.userInfoModule = {
    accountId: 7,
    roleId: 102,
    coin: 10_000,
    extend: { CardGameLevel: 2 },
  } as never;
  GameData.accountInfoModule = { ...person, headPortrait: '', StudyWord: 40, Rank: 3 } as never;
  GameData.petModuleList = [{ petModelId: 102, petLevel: 2 }] as never;
  // These values return in the card's texts: small id 22 as 22/25, and 1575 minutes as 1 day
  // (1440), 2 hours (120) and 15 minutes.
  Object.assign(GameData, { nowBigID: 1, nowSmallID: 22, WordNums: { GameMode1Num: 620 }, StudyTime: 1575 });
});
afterEach(() => leaveGame(line));

/**
 * Only 803 is listed as owned. The default 800 is shown first and worn although it isn't in
 * MyPropList, which leaves 801 as the locked one.
 */
const FRAMES = {
  AllPropList: [
    { PropId: 801, PropName: '森林' },
    { PropId: 800, PropName: '默认' },
    { PropId: 803, PropName: '冰雪' },
  ],
  MyPropList: [{ ModuleId: 4, PropID: 803 }],
};

/**
 * The dialog asks for its frames when it opens, so the answer comes after the popup. The returned
 * marks and pick read the cells anew on each call and stay right after a change of tab.
 */
async function openPictures() {
  const dialog = new ChangeHeadBoxDialog();
  dialog.popup();
  await step(500);
  line.answer({ Data: FRAMES });
  await step();
  const marks = () =>
    dialog.itemList.shownCells.map(({ usingTip, lockImg }) =>
      usingTip.visible ? 'worn' : lockImg.visible ? 'locked' : 'own',
    );
  const pick = (at: number) => tap(dialog.itemList.shownCells[at]);
  return { dialog, marks, pick };
}

it('lets the player put on an own frame, and look at the others', async () => {
  const { dialog, marks, pick } = await openPictures();
  expect(marks()).toEqual(['worn', 'locked', 'own']);
  // The frame in use is still picked, so nothing is sent; the single request counted below is the
  // one that loaded the frames.
  tap(dialog.saveBtn);
  pick(1);
  tap(dialog.saveBtn);
  expect([dialog.nameTxt.text, tip.mock.calls, line.sent().length]).toEqual([
    '森林',
    [['还未拥有该头像!']],
    1,
  ]);
  pick(2);
  tap(dialog.saveBtn);
  // Another one that is tapped before the answer comes is not the one that was saved.
  pick(1);
  // The request holds the frame picked at the moment of saving, and the answer must put on 803
  // although 801 is picked by then. It is kept as a string.
  expect(line.sent()[1]).toEqual({ Path: 'Account.EditAvatarBox', AvatarBox: 803 });
  line.answer();
  await step();
  expect([marks(), GameData.userInfoModule.AvatarBox, tip.mock.lastCall]).toEqual([
    ['own', 'locked', 'worn'],
    '803',
    ['修改成功'],
  ]);
});

it('keeps the old picture when the server refuses, and takes another try', async () => {
  const { dialog, marks, pick } = await openPictures();
  tap(dialog.headTab);
  expect(marks()[0]).toBe('worn');
  // What was tapped among the frames is none of these.
  tap(dialog.saveBtn);
  // Changing the tab leaves nothing picked: the button is gray and the count stays at the one
  // loading request.
  expect([line.sent().length, dialog.saveBtn.gray]).toEqual([1, true]);
  pick(2);
  expect(dialog.saveBtn.gray).toBe(false);
  tap(dialog.saveBtn);
  // The second tap falls before the answer and adds no request. After the refusal the portrait is
  // still empty, and the same pick can be saved again.
  tap(dialog.saveBtn);
  line.answer({ Code: 500, Msg: '稍后再试' });
  await step();
  expect([GameData.accountInfoModule.headPortrait, line.tips, line.sent().length]).toEqual([
    '',
    ['稍后再试'],
    2,
  ]);
  tap(dialog.saveBtn);
  line.answer();
  await step();
  expect([GameData.accountInfoModule.headPortrait, marks()[2]]).toEqual(['102-1', 'worn']);
  // The own face goes on to follow the hair.
  GameData.DressUp = { Hair: 9250 };
  pick(0);
  tap(dialog.saveBtn);
  line.answer();
  await step();
  // With the first picture the face is made from role 102 and hair 9250, not from a fixed
  // portrait.
  expect([faceOf(ownPortrait()), marks()[0]]).toEqual(['102_9250', 'worn']);
});

it.each([
  [0, '三年级', 0],
  [180, '四年级', 1 / 2],
  [625, '六年级', 7 / 8],
  [5000, '高考', 1],
])(
  '%i words stand in the column of the next stage, as high as the lines beside them say',
  (count, grade, share) => {
    const table = new MyTableDialog(count);
    table.popup();
    // Just one column may carry a number, so the rest must be empty. A count of 5000 is beyond the
    // table and fills the last column without growing past it.
    const [own, ...others] = table.gradeList.shownCells.filter(({ numTxt }) => numTxt.text);
    expect([own.nameTxt.text, own.numTxt.text, others]).toEqual([grade, `${count}`, []]);
    expect(own.currentTxt.height).toBeCloseTo(own.quantityTxt.height * share, 1);
  },
);

/**
 * The order here is the order of the expected lists below; the first four are title, level, study
 * time and experience.
 */
const texts = (card: RoleInfoDialog) =>
  [
    ...[card.titleTxt, card.wordLevelTxt, card.studyTimeTxt, card.currentExpTxt, card.createTimeTxt],
    ...[card.wordNumTxt, card.rankTxt, card.topDanTxt, card.powerTxt],
  ].map(({ text }) => text);

it('the card tells who the player is, and of a new title after the level that brings it', async () => {
  const card = new RoleInfoDialog();
  card.popup();
  expect(texts(card)).toEqual([
    ...['初入词屿', '魔法森林(22/25)', '1天02时15分', '3/6', '冒险开始时间:2026-03-05'],
    ...['40', '3', '2', '900'],
  ]);
  card.close();
  progress.passed({ island: 1, level: 23 });
  // At level 198 the experience text is empty, while level 100 further down still shows a goal of
  // 960.
  GameData.accountInfoModule.level = 198;
  const later = new RoleInfoDialog();
  later.popup();
  expect(texts(later).slice(0, 4)).toEqual(['词屿小童', '魔法森林(23/25)', '1天02时15分', '']);
  later.close();
  Object.assign(GameData.accountInfoModule, { level: 100, exp: 800 });
  // The text is there without a popup, so it is filled while the card is being built.
  expect(new RoleInfoDialog().currentExpTxt.text).toBe('800/960');
});

it('a new role takes more than 10000 coins, as the purse holds them now', async () => {
  const card = new RoleInfoDialog();
  card.popup();
  await step(500);
  // Exactly 10,000 coins are refused; the one coin that Money.Change adds is enough to bring up
  // the question.
  tap(card.changeBtn);
  expect(tip).toHaveBeenCalledWith('金币不足');
  line.answer(
    { Data: { TotalCoin: 10_001, ChangeCoin: 1, TotalDiamond: 0, ChangeDiamond: 0 } },
    'Money.Change',
  );
  tap(card.changeBtn);
  await step(500);
  tap((screens.dialogs.at(-1) as ConfirmDialog).okBtn);
  await step(500);
  expect([openings, card.isClose]).toEqual([[['RoleView', 7]], true]);
});

it('leads on to pictures, words and the story', async () => {
  const card = new RoleInfoDialog();
  card.popup();
  await step(500);
  for (const button of [card.changeHeadBtn, card.updateInfoBtn, card.showStoryBtn]) {
    expect(card.isClose).toBe(false);
    tap(button);
    await step(500);
    // Closes what the button opened, so that the card is on top again for the next tap. The card
    // stays open behind the first two and closes for the story.
    screens.screens.at(-1)?.close();
    await step(500);
  }
  expect([openings, card.isClose]).toEqual([
    [['ChangeHeadBoxDialog'], ['MyTableDialog', 620], ['StoryView', true]],
    true,
  ]);
});
