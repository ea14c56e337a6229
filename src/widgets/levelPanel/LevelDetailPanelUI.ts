/*
 * Lays out the panel of one unit: on the left two faces that take turns, the monster with its
 * rewards and card or the word list, and on the right the column of modes. A `var` outside the
 * list rows becomes a member that LevelDetailPanel or WordFace fills by name, while those inside a
 * row belong to its cell and reach the drawing callbacks there. Positions come partly from the
 * shared constants and partly from plain numbers that have to be moved along with them.
 */
import { list, type MembersOf, node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import type { Cell } from '../../engine/list/list';
import { button, closeButton, pillButton } from '../../kit/buttons';
import { box, creamPanel, picture, SCROLLS } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { heading, label, title } from '../../kit/text';
import { AGAIN } from '../../kit/wording';
import { wordImage } from '../wordRows/wordImage';

const SHEET = { width: 780, height: 660 };
/** What the panel takes at the right edge of the stage, which it doesn't touch. */
export const PANEL = { ...SHEET, width: SHEET.width + 12 };

/** The frame of the monster, and where it stands. */
export const MONSTER = { height: 304, foot: 288 };
/** What the card takes at the lower end. */
export const CARD_ROOM = 160;

/**
 * The middle of this column is 28 + 366 / 2 = 211. The monster's place and the export button have
 * that 211 written out, so a change here doesn't reach them.
 */
const LEFT = { x: 28, width: 366 };
/**
 * The middle is 412 + 346 / 2 = 585, written out as x for the unit's name, the note, the pet and
 * the button to play again.
 */
const RIGHT = { x: 412, width: 346 };
const page = { sizeGrid: '30,30,30,30' } as const;

/**
 * Six rows of 76 with gaps of 10 take 506, from 108 down to 614 on a sheet of 660; with more rows
 * the panel shrinks the list. `passIcon`, `lockImg` and `goImg` can share one place because
 * drawMode shows at most one of them. `rankImg` takes taps itself, and its name as the hit opens
 * the ranking instead of the mode.
 */
const modeItem = () =>
  box(
    { width: RIGHT.width, height: 76 },
    picture('img/common/comlistBg.png', {
      var: 'bg',
      sizeGrid: '24,24,24,24',
      width: RIGHT.width,
      height: 76,
    }),
    picture('', { var: 'icon', x: 46, y: 38, width: 54, height: 54, anchorX: 0.5, anchorY: 0.5 }),
    picture('', { var: 'star', x: 180, y: 37, width: 36, height: 36, anchorX: 0.5, anchorY: 0.5 }),
    heading({ var: 'meanTxt', x: 84, y: 38, anchorX: 0, size: 32 }),
    picture('img/myword/rank.png', {
      var: 'rankImg',
      x: 216,
      y: 38,
      width: 60,
      height: 60,
      anchorX: 0.5,
      anchorY: 0.5,
      mouseEnabled: true,
    }),
    picture('img/myword/pass.png', { var: 'passIcon', x: 296, y: 38, anchorX: 0.5, anchorY: 0.5 }),
    picture('img/myword/lock.png', { var: 'lockImg', x: 306, y: 38, anchorX: 0.5, anchorY: 0.5 }),
    picture('img/myword/go.png', { var: 'goImg', x: 306, y: 36, anchorX: 0.5, anchorY: 0.5 }),
  );

export type ModeCell = Cell<MembersOf<ReturnType<typeof modeItem>>>;

const rewardItem = () =>
  box(
    { width: 62, height: 74 },
    picture('', { var: 'icon', x: 31, y: 24, width: 50, height: 50, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: 'countTxt', x: 31, y: 62, size: 25, edge: '#8a4f1d' }),
  );

/**
 * `rewardBox` starts at 0, so its y is a pure shift: without a card the panel sets it to 160, and
 * the background at 346 to 470 moves to 506 to 630, ending where the card would. `bossTypeImg`
 * grows by the same 160, which keeps the gap of 10 between them.
 */
const monsterFace = box(
  { var: 'monsterBox' },
  picture('img/myword/monster_R.png', {
    var: 'bossTypeImg',
    sizeGrid: '44,44,56,44',
    x: LEFT.x,
    y: 32,
    width: LEFT.width,
    height: MONSTER.height,
  }),
  box(
    { var: 'monsterPlace', x: 211, y: MONSTER.foot },
    node('Circle', { var: 'monsterShadow', radius: 70, scaleY: 0.2, fillColor: '#12304a', alpha: 0.22 }),
    picture('', { var: 'monsterImg', y: 8, width: 210, height: 210, anchorX: 0.5, anchorY: 1 }),
    box({ var: 'monsterAniBox' }),
  ),
  title({ var: 'monsterNameTxt', x: 196, y: 66, size: 30, edge: COLOR.dark }),
  box(
    { var: 'rewardBox' },
    picture('img/myword/Bg_R.png', {
      var: 'rewardBg',
      ...page,
      x: LEFT.x,
      y: 346,
      width: LEFT.width,
      height: 124,
    }),
    label({ var: 'prizeTxt', x: LEFT.x + 14, y: 370, anchorY: 0.5, size: 28, bold: true }),
    box(
      { var: 'claimedTag', x: LEFT.x + 272, y: 355 },
      node('Rect', { width: 86, height: 30, radius: 15, fillColor: '#55b833' }),
      title({ text: '已领取', x: 43, y: 15, size: 25, edge: '#2f7d19' }),
    ),
    list({ var: 'rewardList', x: 217, y: 391, anchorX: 0.5, repeatY: 1 }, rewardItem()),
  ),
  box(
    { var: 'cardBox', x: LEFT.x, y: 480 },
    picture('img/myword/Activity_R.png', {
      var: 'activityBg',
      sizeGrid: '28,28,28,28',
      width: LEFT.width,
      height: 150,
    }),
    picture('', { var: 'cardImg', x: 62, y: 75, width: 98, height: 134, anchorX: 0.5, anchorY: 0.5 }),
    picture('img/myword/pass.png', { var: 'cardWonImg', x: 104, y: 128, anchorX: 0.5, anchorY: 0.5 }),
    picture('', { var: 'cardTypeImg', x: 238, y: 42, width: 112, height: 52, anchorX: 0.5, anchorY: 0.5 }),
    title({
      var: 'getcardTxt',
      text: '通关可获得！',
      x: 238,
      y: 104,
      size: 26,
      leading: 4,
      align: 'center',
      edge: COLOR.dark,
    }),
  ),
);

const WORD = { width: LEFT.width - 40, height: 96 };
const WORD_X = 8;
/**
 * The picture starts at 326 - 136 = 190. A word beside it gets 190 - 8 - 12 = 170, a word alone
 * 326 - 16 = 310, and WordFace doubles either for the text's width.
 */
const IMAGE = { x: WORD.width - 136, y: 15, width: 128 };
/** Longer words are written smaller. */
export const WORD_ROOM = { besidePicture: IMAGE.x - WORD_X - 12, alone: WORD.width - 2 * WORD_X };

/**
 * The hit `learnBox` leads to WordDetailsDialog, a tap elsewhere on the row to WordSearchView.
 */
const wordRow = () =>
  box(
    WORD,
    node('Rect', { y: WORD.height - 1, width: WORD.width, height: 1, fillColor: '#f0cf94' }),
    wordImage(IMAGE),
    label({
      var: 'wordTxt',
      x: WORD_X,
      y: 32,
      height: 46,
      anchorY: 0.5,
      valign: 'middle',
      wordWrap: true,
      font: FONT.word,
    }),
    box(
      { var: 'learnBox', x: WORD_X, y: 50, width: WORD_ROOM.besidePicture, height: 44, mouseEnabled: true },
      label({ text: '学习>', y: 18, anchorY: 0.5, size: 25, color: COLOR.right, bold: true }),
    ),
  );

/**
 * Hidden at first because the panel begins with the monster; showFace keeps exactly one face
 * visible.
 */
const wordFace = box(
  { var: 'wordBox', visible: false },
  picture('img/dialog/innerbg.png', { ...page, x: LEFT.x, y: 136, width: LEFT.width, height: 408 }),
  title({ text: '单词表', x: 196, y: 84, size: 36 }),
  list(
    { var: 'wordList', x: LEFT.x + 20, y: 146, width: LEFT.width - 40, height: 388, repeatX: 1, ...SCROLLS },
    wordRow(),
  ),
  pillButton({
    var: 'exportBtn',
    textVar: 'wordNumTxt',
    text: '导出词表(2词)',
    tone: 'green',
    x: 211,
    y: 592,
    width: 300,
    size: 28,
  }),
);

/** One unit: what guards it and what it gives, or its words; and the modes in which it is studied. */
export class LevelDetailPanelUI extends viewLayout(
  box(
    { ...SHEET, mouseEnabled: true },
    creamPanel({ ...SHEET }),
    monsterFace,
    wordFace,
    box({ var: 'tabBtn', x: 346, y: 84 }, button('img/myword/cibiao.png', { var: 'titleImg' })),
    title({ var: 'unitTxt', text: 'Unit 1', x: 585, y: 58, size: 44 }),
    list({ var: 'meanList', ...RIGHT, y: 108, repeatX: 1, spaceY: 10 }, modeItem()),
    label({
      var: 'desTxt',
      x: 585,
      anchorX: 0.5,
      width: 320,
      size: 24,
      leading: 8,
      align: 'center',
      wordWrap: true,
      color: COLOR.soft,
      visible: false,
    }),
    box({ var: 'petBox', x: 585 }),
    pillButton({
      var: 'againBtn',
      text: AGAIN,
      tone: 'green',
      x: 585,
      y: 590,
      width: 300,
      height: 76,
      size: 36,
    }),
    closeButton({ x: 736, y: 52 }),
  ),
) {}
