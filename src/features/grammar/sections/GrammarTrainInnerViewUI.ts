/*
 * Lays out the page of a section: a row of stalls, a board below it with entries in two columns,
 * and the top bar over a backdrop. The stall and entry templates are repeated by the lists, and
 * the view fills their named parts cell by cell. Sizes and places are reckoned from a few shared
 * constants.
 */
import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { laterSign } from '../parts';

const STALL = { width: 290, height: 306 };
const APART = 22;
/**
 * Four stalls and three gaps fill the width exactly: 4 * 290 + 3 * 22 = 1226.
 */
const ROOM = { x: 37, width: 4 * STALL.width + 3 * APART };
/**
 * The stalls end at 94 + 306 = 400, so the board begins 12 below them.
 */
const BOARD = { ...ROOM, y: 412, height: 274 };
/**
 * Entries fill the board exactly inside its margin of 16: 2 * 590 + 14 = 1194 across and 2 * 112 +
 * 18 = 242 down. A larger entry or gap needs a larger board.
 */
const ENTRY = { width: 590, height: 112 };
/** The lists would cut off what reaches over their edges. */
const INSIDE = ({ width }: { width: number }) => ({ handAt: { x: width - 130 } });

/** A chapter: what it is about, its name, and how well it is known. */
const stall = box(
  { ...STALL, ...INSIDE(STALL) },
  button(
    'img/grammarTrain/stall.png',
    { var: 'stallImg', x: STALL.width / 2, y: STALL.height / 2 },
    picture('', { var: 'signImg', x: 20, y: 46 }),
    picture('', { var: 'wordsImg', x: 20, y: 160 }),
    picture('', { var: 'lampImg', x: 246, y: 260, width: 72, height: 72, ...MIDDLE }),
    laterSign(50, 66),
    title({ var: 'titleTxt', x: 120, y: 266, size: 34, edge: '#8a4f1d' }),
  ),
);

/** The preview, a lesson, or the practice. */
const entry = box(
  { ...ENTRY, ...INSIDE(ENTRY) },
  button(
    'img/grammarTrain/option.png',
    { var: 'entryImg', x: ENTRY.width / 2, y: ENTRY.height / 2, ...ENTRY, sizeGrid: '28,28,34,28' },
    picture('', { var: 'iconImg', x: 64, y: 53, width: 84, height: 84, ...MIDDLE }),
    label({ var: 'nameTxt', x: 124, y: 53, width: 340, anchorY: 0.5, size: 34, font: FONT.title }),
    picture('img/common/金币.png', { var: 'coinImg', x: 102, y: 80, width: 44, height: 44, ...MIDDLE }),
  ),
);

/** Stalls on the ground of their section, and a board with what the chosen one offers. */
export class GrammarTrainInnerViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/place1.png'),
    list(
      { var: 'chapterList', ...ROOM, y: 94, height: STALL.height, repeatX: 4, spaceX: APART, ...SCROLLS },
      stall,
    ),
    node('Rect', { ...BOARD, radius: 30, fillColor: '#fff3d6', lineColor: '#f07a00', lineWidth: 6 }),
    list(
      {
        var: 'entryList',
        x: BOARD.x + 16,
        y: BOARD.y + 16,
        width: BOARD.width - 32,
        height: BOARD.height - 32,
        repeatX: 2,
        spaceX: 14,
        spaceY: 18,
        ...SCROLLS,
      },
      entry,
    ),
    box({ var: 'topsp' }, wayBack('语法训练', 'titleTxt', 500), helpCorner('helpBtn')),
  ),
) {}
