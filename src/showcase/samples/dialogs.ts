/*
 * Pops up the dialogs that can stand alone: help texts, alerts, rewards, guides and talk boxes.
 * Most are built directly with their contents and need no server call. The guide and the talk box
 * need something to point at, so they first show a `ShowcaseView` and take a node from it or add
 * one. Help comes from the shared `GameData.helpData`.
 */
import { FunctionShowDialog } from '../../app/dialogs/FunctionShowDialog';
import { RichAlertDialog } from '../../app/dialogs/RichAlertDialog';
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { WordMode, wordModes } from '../../core/rules/wordMode';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { AboutUsDialog } from '../../features/hub/about/AboutUsDialog';
import { EyeDefendDialog } from '../../features/hub/start/EyeDefendDialog';
import { playersPet } from '../../figures/playersPet';
import { GuideDialog } from '../../widgets/guide/GuideDialog';
import { TalkBox } from '../../widgets/guide/TalkBox';
import { CommonSuccDialog } from '../../widgets/rewards/CommonSuccDialog';
import { RewardDialog } from '../../widgets/rewards/RewardDialog';
import { ShowcaseView } from '../ShowcaseView';

/** A text, or the topics of one. */
function helpOf(key: string) {
  // A key without help gives an empty text, and so does help that hasn't been loaded.
  const help = GameData.helpData?.[key] ?? '';
  // Topics become one line each, as "topic:explain" with a line break, in the order of the object.
  const lines = (topics: object) => Object.entries(topics).map(([topic, explain]) => `${topic}:${explain}\n`);
  return typeof help === 'string' ? help : lines(help).join('');
}

/**
 * The amount follows the place, so `props(110, 10, 41)` gives 1, 2 and 3 of them.
 */
const props = (...ids: number[]) => ids.map((PropID, at) => ({ PropID, Change: at + 1 }));

/**
 * The view is shown before `node` picks its target, so that the guide points at something already
 * on the stage. `startPoint` is set before the dialog is built, in case it is read there.
 */
function guide(step: number, node: (view: ShowcaseView) => GameNode, selfClose = false) {
  const view = new ShowcaseView();
  view.show();
  GameData.startPoint = 'wordwar';
  new GuideDialog(node(view), 1, step, selfClose).popup();
}

export const samples = {
  helpText: () => new FunctionShowDialog(helpOf('冰雪岛'), '冰雪岛').popup(),
  // Without a second argument the dialog gets the text alone.
  helpShort: () => new FunctionShowDialog(helpOf(wordModes[WordMode.Reading].name)).popup(),
  helpPictures: () => new FunctionShowDialog(helpOf('教材单词'), '教材单词').popup(),
  helpTopics: () => new FunctionShowDialog(helpOf('语法训练题目')).popup(),

  richAlert: () =>
    new RichAlertDialog([
      [{ str: '本周的活动已经结束。', color: '#966d4b', bold: true }],
      [
        { str: '记得', color: '#966d4b', bold: true },
        { str: '下周一', color: '#ff0000', bold: true },
        { str: '再来哦~', color: '#966d4b', bold: true },
      ],
    ]).popup(),

  RewardDialog: () => openScreen('RewardDialog', { Coin: 100 }),
  rewards: () =>
    new RewardDialog({
      LiveNum: 5,
      Coin: 1200,
      Diamond: 20,
      Props: props(110, 10, 41),
      MedalId: 10001,
      BSWing: 1,
    }).popup(),
  // Fifteen props beside five other rewards, to see how a long row is laid out.
  rewardMany: () =>
    new RewardDialog({
      Coin: 300,
      Diamond: 5,
      Exp: 80,
      Stone: 12,
      BSWing: 1,
      Props: props(110, 111, 112, 10, 41, 42, 43, 44, 45, 104, 105, 2001, 2002, 2003, 2004),
    }).popup(),
  success: () => new CommonSuccDialog('已完成', '重复的练习可以帮助我们记得更牢哦~').popup(),

  guideButton: () => guide(1, ({ jumpBtn }) => jumpBtn),
  // The only guide here that passes `selfClose`; the other two keep the default of false.
  guideLong: () => guide(13, ({ wordList }) => wordList, true),
  guideShort: () => guide(25, ({ dialogBtn }) => dialogBtn),
  about: () => new AboutUsDialog().popup(),
  aboutLater() {
    const dialog = new AboutUsDialog();
    dialog.popup();
    // Scrolled only after `popup`, so that the panel is already showing when it moves.
    dialog.imgPanel.scrollTo(3 * 1235);
  },
  eyeBreak: () => new EyeDefendDialog().popup(),
  talkBox() {
    const view = new ShowcaseView();
    view.show();
    // Hidden so that the view's own pet doesn't stand beside the larger one added next.
    view.pet.visible = false;
    const pet = view.addChild(assign(playersPet(1.5), { x: 650, y: 520 }));
    const msg = '主人，随着您背单词越来越多，我会变得更强大哦!';
    // The box waits until the figure has been parsed, since before that the pet has no drawn shape
    // to talk from. The listener belongs to the view.
    pet.figure.on('parseComplete', () => new TalkBox(pet, 1, { msg }, true).popup(), view);
  },
};
