/*
 * Lays out the list of levels in a word book and, above it, a box for choosing how to play one.
 * Sizes are derived from one another: the scaled cell and the gap give the width of the list, and
 * that width centres it on the screen. The names of the two mode buttons carry the numbers of
 * their modes, which LevelSelectView reads back when one is tapped.
 */
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { list, type MembersOf, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { closeButton, pillButton } from '../../../kit/buttons';
import { BACKDROP, backdrop, box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

/** Phones show cells small: they are drawn larger than their parts are laid out. */
const SCALE = 1.28;
/**
 * The size after scaling, about 143 by 241, which the list needs to place its cells.
 */
const CELL = { width: 112 * SCALE, height: 188 * SCALE };
const SPACE = 12;
const IN_A_ROW = 8;
/**
 * Eight cells with seven gaps: 8 * (143.36 + 12) - 12 = 1230.88. The last gap is taken off, or the
 * row would stand left of the middle.
 */
const WIDTH = IN_A_ROW * (CELL.width + SPACE) - SPACE;

/**
 * Begins grey; the view sets the lit or grey picture from the item.
 */
const star = <const V extends string>(name: V, at: { x: number; y: number; size: number }) =>
  picture('img/newWordGame/星星灰.png', {
    var: name,
    x: at.x,
    y: at.y,
    width: at.size,
    height: at.size,
    ...MIDDLE,
  });

/** The word below its picture, or without one: then it takes that room as well. */
export const CAPTION = { y: 136, size: 24 };
/**
 * Higher and larger than the caption, since no picture stands above the word.
 */
export const ALONE = { y: 106, size: 34 };

/**
 * The outer box has the enlarged size, and the inner one scales its parts, so these are placed in
 * units of 112 by 188. The middle of a cell is therefore x 56.
 */
const levelCell = () =>
  box(
    CELL,
    box(
      { scale: SCALE },
      picture('img/newWordGame/关卡背景.png', { var: 'bg' }),
      // The title font writes a zero like an empty box.
      title({ var: 'levelTxt', x: 56, y: 35, size: 36, font: FONT.word, bold: true, edge: '#17599f' }),
      picture('img/common/flag.png', { var: 'flagImg', x: 94, y: 22, width: 42, height: 42, ...MIDDLE }),
      picture('img/newWordGame/lock.png', { var: 'lockImg', x: 56, y: 33, width: 40, height: 40, ...MIDDLE }),
      picture('', { var: 'wordImg', x: 56, y: 92, width: 60, height: 60, ...MIDDLE }),
      label({ var: 'wordTxt', x: 56, ...CAPTION, ...MIDDLE, font: FONT.word, bold: true }),
      star('meaningStar', { x: 40, y: 162, size: 28 }),
      star('spellingStar', { x: 72, y: 162, size: 28 }),
    ),
  );
/**
 * Derived from the layout, so a part that is renamed there shows up as a type error where the view
 * uses it.
 */
export type LevelCell = Cell<MembersOf<ReturnType<typeof levelCell>>>;

/**
 * The box is centred on x 650 and y 362 by half of this size, so a change here keeps it in place.
 */
const FRAME = { width: 540, height: 400 };
/**
 * Shared by both mode buttons, which differ only in y; x is the middle of the frame, 270. The star
 * badges have fixed places of their own and must be moved by hand if the rows move.
 */
const ROW = { x: FRAME.width / 2, width: 400, height: 92, size: 40 };

/** How to play the chosen level; the star beside each way says whether it was passed. */
const modes = box(
  { var: 'modeBox', visible: false },
  node('Rect', { var: 'cover', ...BACKDROP, fillColor: '#0a1640', alpha: 0.66, mouseEnabled: true }),
  box(
    { x: 650 - FRAME.width / 2, y: 362 - FRAME.height / 2 },
    creamPanel({ ...FRAME, mouseEnabled: true }),
    picture('img/dialog/title_orange.png', { x: FRAME.width / 2, y: -38, anchorX: 0.5 }),
    title({ var: 'chosenTxt', x: FRAME.width / 2, y: -6, size: 36 }),
    label({ var: 'aboutTxt', x: FRAME.width / 2, y: 78, ...MIDDLE, size: 28, bold: true }),
    pillButton({
      var: 'meaningBtn',
      textVar: 'meaningTxt',
      name: `${WordMode.Meaning}`,
      text: wordModes[WordMode.Meaning].name,
      y: 170,
      ...ROW,
    }),
    pillButton({
      var: 'spellingBtn',
      textVar: 'spellingTxt',
      name: `${WordMode.Dictation}`,
      text: wordModes[WordMode.Dictation].name,
      y: 290,
      ...ROW,
    }),
    star('meaningBadge', { x: 122, y: 165, size: 60 }),
    star('spellingBadge', { x: 122, y: 285, size: 60 }),
    closeButton({ var: 'closeBoxBtn', x: FRAME.width - 8, y: 4 }),
  ),
);

/**
 * The box of modes comes last, so that its dark cover lies over the list and the top bar. The
 * cover takes the mouse, which keeps taps from reaching the levels behind it.
 */
export class LevelSelectViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    list(
      {
        var: 'levelList',
        x: 650 - WIDTH / 2,
        width: WIDTH,
        repeatX: IN_A_ROW,
        spaceX: SPACE,
        spaceY: SPACE,
        ...SCROLLS,
      },
      levelCell(),
    ),
    box({ var: 'topSp', mouseThrough: true }, wayBack('词汇关卡')),
    modes,
  ),
) {}
