/*
 * Lays out the menu of small games: a bar of tabs, a single row of large cards, and a grid of
 * smaller items beside a panel about the selected game. The builder functions return descriptions,
 * and the class at the end hands them to `viewLayout`. The `var` names inside a builder become the
 * members of its cell type, so renaming one changes what the code that fills the cells can reach.
 * Positions count from the box around them, so a card moves as a whole. The lists get a template
 * for their cells here, but no rows.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { list, type MembersOf, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { redDot } from '../../../kit/badges';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label, title } from '../../../kit/text';
import { purseCorner, wayBack } from '../../../kit/topBar';
import { starBar } from './courseParts';

const TAB = { width: 160, height: 64 };
/**
 * `count` only feeds the width of the bar; the list itself isn't told it. It has to match the
 * number of tabs that are filled in, or the row no longer stands in the middle. Raising it to 8
 * gives a width of 1336 and a start at x = -18.
 */
const TABS = { count: 7, space: 8 };

/**
 * Seven steps of 168, less the gap after the last tab: 7 * 168 - 8 = 1168. About x = 650 the bar
 * runs from 66 to 1234, so the last tab begins at 1074 and its dot lies at 1086.
 */
const BAR = { y: 98, width: TABS.count * (TAB.width + TABS.space) - TABS.space };

const tabBar = list(
  { var: 'tabList', x: 650 - BAR.width / 2, y: BAR.y, repeatY: 1, spaceX: TABS.space },
  tab({ ...TAB, size: 30 }),
);
/** On the last tab, which leads to the medals, clear of the hand there. */
const medalDot = redDot(650 + BAR.width / 2 - TAB.width + 12, BAR.y + 8, 'medalDot');

/** The picture of a game with round corners, about x, y. */
const gamePicture = (x: number, y: number, width: number, height: number) =>
  box(
    { x: x - width / 2, y: y - height / 2 },
    box(
      { width, height },
      picture('', { var: 'pictImg', width, height }),
      node('Rect', { renderType: 'mask', width, height, radius: 22, fillColor: '#ffffff' }),
    ),
    picture('img/smallgmae/gamemenu/frame.png', {
      x: -5,
      y: -5,
      width: width + 10,
      height: height + 10,
      sizeGrid: '30,30,30,30',
    }),
  );

const CARD = { width: 380, height: 486 };
/** On a button the hand lies below its text, on the picture of a game above its name. */
const BELOW_TEXT = { handFrom: 'below', handAt: { y: 68 } } as const;

/**
 * The hand at (350, 410) lands on the play picture, which covers x 298 to 370 and y 388 to 460.
 * Move both together.
 */
const gameCard = () =>
  box(
    { ...CARD, handAt: { x: CARD.width - 30, y: 410 } },
    creamPanel(CARD),
    gamePicture(190, 136, 316, 237),
    label({ var: 'nameTxt', x: 190, y: 292, ...MIDDLE, size: 42, font: FONT.title }),
    label({
      var: 'desTxt',
      x: 190,
      y: 366,
      width: 320,
      height: 76,
      ...MIDDLE,
      size: 26,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      leading: 0,
    }),
    starBar({ x: 38, y: 430, width: 136 }),
    picture('img/smallgmae/gamemenu/play.png', { x: 334, y: 424, width: 72, height: 72, ...MIDDLE }),
  );
export type GameCard = Cell<MembersOf<ReturnType<typeof gameCard>>>;

const ITEM = { width: 222, height: 206 };

/**
 * The picture covers x 11 to 211 and y 9 to 159. The focus frame reaches 10 further on each side,
 * so another picture size needs another frame size too.
 */
const gameItem = () =>
  box(
    { ...ITEM, ...BELOW_TEXT },
    gamePicture(111, 84, 200, 150),
    picture('img/smallgmae/gamemenu/list_focus.png', {
      var: 'focusImg',
      x: 1,
      y: -1,
      width: 220,
      height: 170,
      sizeGrid: '34,34,34,34',
    }),
    title({ var: 'nameTxt', x: 111, y: 184, size: 27 }),
    redDot(204, 16, 'newFlag'),
  );
export type GameItem = Cell<MembersOf<ReturnType<typeof gameItem>>>;

/**
 * Shared by both buttons of the panel, which differ in x: about 126 and 334 they cover 31 to 221
 * and 239 to 429, with equal margins of 31 in a width of 460.
 */
const ON = { y: 372, width: 190, height: 78, size: 34, ...BELOW_TEXT };

/** Below its buttons there is room for a hand. */
const selected = box(
  { var: 'selectedBox', x: 760, y: 186 },
  creamPanel({ width: 460, height: 496 }),
  label({ var: 'gameTxt', x: 230, y: 42, ...MIDDLE, size: 40, font: FONT.title }),
  picture('', { var: 'badgeImg', x: 134, y: 156, width: 172, height: 172, ...MIDDLE }),
  picture('img/common/金币.png', { x: 306, y: 142, width: 84, height: 84, ...MIDDLE }),
  label({ text: 'x3000', x: 306, y: 204, ...MIDDLE, size: 32, font: FONT.title }),
  starBar({ x: 94, y: 274, width: 160 }),
  pillButton({ var: 'getBtn', textVar: 'getTxt', text: '领取', x: 126, ...ON }),
  pillButton({ var: 'challengeBtn', textVar: 'challengeTxt', text: '挑战', x: 334, ...ON }),
);

/**
 * `menuBox` starts hidden and has to be switched on by the code that fills it; `topSp` stands
 * outside, so the way back is there before that. The grid's three columns end at 64 + 666 = 730,
 * 30 short of the panel.
 */
export class GameMenuViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    box(
      { var: 'menuBox', visible: false },
      tabBar,
      medalDot,
      list({ var: 'gameList', y: 190, repeatY: 1, spaceX: 28 }, gameCard()),
      box(
        { var: 'allBox' },
        list(
          {
            var: 'allList',
            x: 64,
            y: 186,
            width: 3 * ITEM.width,
            height: 514,
            repeatX: 3,
            spaceY: 6,
            ...SCROLLS,
          },
          gameItem(),
        ),
        selected,
      ),
    ),
    box({ var: 'topSp' }, wayBack(courseNames.games), purseCorner),
  ),
) {}
