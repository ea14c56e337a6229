/*
 * Lays out the dialog of one level: the monster at the left, a row of six mode cards, and the
 * rewards below. Each `var` becomes a field, through which LevelModesDialog sets the title, the
 * monster, the stars and the locks; the texts given here for title, name and order stand only
 * until its constructor runs. Field numbers don't follow the row: modeBtn5 stands before modeBtn4,
 * and lockIcon7 belongs to modeBtn1, so go by the WordMode of a card.
 */
import { WordMode, wordModes } from '../../core/rules/wordMode';
import { type Description, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';

/**
 * What stands near the right edge counts back from the width, as the rank icon at 1196 - 96 =
 * 1100. Cards and rewards have fixed places and don't follow a new width.
 */
const PANEL = { width: 1196, height: 604 };
/**
 * A step is 116 + 12 = 128, so the cards go from 442 to 442 + 5 * 128 = 1082. A seventh would
 * start at 1210, outside the panel.
 */
const CARD = { width: 116, height: 396, first: 442, space: 12 };

/** Where the cards of the modes stand, from the left. */
export const placeOfCard = (nr: number) => ({ x: CARD.first + nr * (CARD.width + CARD.space), y: 278 });

/** One character a line, from top to bottom. */
const name = (mode: WordMode) =>
  title({
    text: wordModes[mode].name,
    x: CARD.width / 2,
    y: 216,
    width: 36,
    size: 36,
    leading: 2,
    wordWrap: true,
    align: 'center',
    edge: COLOR.dark,
  });

/**
 * Grey until showModes finds the mode passed. It shares its spot with the padlock, which comes
 * later in the card and so covers it.
 */
const star = <const V extends string>(name: V) =>
  picture('img/dialog/star_g.png', { var: name, x: CARD.width / 2, y: 346, ...MIDDLE });

/**
 * showModes only switches its visibility. The click handler is on the card itself, and `choose`
 * tells the player which mode has to be finished first.
 */
const lock = <const V extends string>(name: V) =>
  box(
    { var: name },
    node('Rect', {
      width: CARD.width,
      height: CARD.height - 8,
      radius: 28,
      fillColor: '#3b4a5e',
      alpha: 0.55,
    }),
    picture('img/myword/lock.png', { x: CARD.width / 2, y: 346, width: 64, height: 64, ...MIDDLE }),
  );

/** The card of a mode, with what shows on it. Its name is the number of the mode. */
const way = <const V extends string, const C extends readonly Description[]>(
  named: V,
  nr: number,
  mode: WordMode,
  drawing: string,
  ...more: C
) =>
  button(
    `img/modelDialog/${drawing}.png`,
    { var: named, name: `${mode}`, ...placeOfCard(nr) },
    name(mode),
    ...more,
  );

/**
 * The number sets both the place and the frame: 0 gives x 190 with itemBg1, 4 gives x 526 with
 * itemBg5. Without a `var` there is no field to change a reward by.
 */
const reward = (icon: string, nr: number) =>
  box(
    { x: 190 + nr * 84, y: 503 },
    picture(`img/common/itemBg${nr + 1}.png`, { width: 72, height: 72 }),
    picture(icon, { x: 36, y: 35, width: 50, height: 50, ...MIDDLE }),
  );

/**
 * Spread after the size of unknownTxt, so a `size` added here would win over its 84.
 */
const QUESTION = { font: FONT.word, bold: true, edge: '#2a3775' };

/** How to play one level: who guards it, and the word modes. */
export class LevelModelDialogUI extends layout(
  dialogPanel(
    { title: '第3关', titleVar: 'titleTxt', ...PANEL },
    button('img/common/问题.png', { var: 'helpBtn', x: 60, y: 33, width: 52, height: 52 }),
    button('img/myword/rank.png', { var: 'rankIcon', x: PANEL.width - 96, y: 33, width: 50, height: 50 }),
    box(
      { var: 'monsterBox', x: 42, y: 76, width: 320, height: 404 },
      picture('img/modelDialog/monsterbg.png'),
      box(
        { var: 'monster', x: 160, y: 336 },
        picture('', { var: 'monsterImg', y: 8, width: 210, height: 210, anchorX: 0.5, anchorY: 1 }),
      ),
      title({ var: 'unknownTxt', text: '?', x: 160, y: 262, size: 84, ...QUESTION, visible: false }),
      title({ var: 'nameTxt', text: '占领者·奥姆丁', x: 160, y: 42, size: 30, edge: COLOR.dark }),
      title({ var: 'order', text: '7-37', x: 160, y: 82, size: 28, font: FONT.word, bold: true }),
    ),
    way('wordStudyBtn', 0, WordMode.Study, 'study'),
    way('modeBtn1', 1, WordMode.Meaning, 'meaning', star('modeStar7'), lock('lockIcon7')),
    way('modeBtn2', 2, WordMode.Copy, 'copy', lock('lockIcon3')),
    way('modeBtn3', 3, WordMode.Compose, 'compose', star('modeStar1'), lock('lockIcon1')),
    way('modeBtn5', 4, WordMode.Reading, 'reading', lock('lockIcon4')),
    way('modeBtn4', 5, WordMode.Dictation, 'dictation', star('modeStar2'), lock('lockIcon2')),
    label({
      var: 'noteTxt',
      x: 836,
      y: 278,
      width: 640,
      size: 26,
      leading: 22,
      ...MIDDLE,
      align: 'center',
      wordWrap: true,
      visible: false,
    }),
    title({ text: '通关奖励', x: 108, y: 539, size: 28, edge: COLOR.dark }),
    ...[
      reward('img/common/金币.png', 0),
      reward('img/common/expicon.png', 1),
      reward('img/common/spiritStone.png', 2),
      reward('img/modelDialog/food5.png', 3),
      reward('img/modelDialog/wenhao.png', 4),
    ],
    picture('img/common/alive.png', { x: PANEL.width - 130, y: 539, width: 56, height: 56, ...MIDDLE }),
    title({
      text: '-6',
      x: PANEL.width - 74,
      y: 539,
      size: 34,
      font: FONT.word,
      bold: true,
      edge: '#2f7d19',
    }),
  ),
) {}
