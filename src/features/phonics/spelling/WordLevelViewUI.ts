/*
 * Describes the level screen: a panel with row labels and a grid of keys, a side panel with film
 * and cards, and a bar on top. The measures hang together in a chain: the key size gives the
 * board's width, that gives the panel, and the side panel, film and card take what is left. A
 * change to the keys therefore moves nearly everything to their right. Skins and texts left empty
 * here are filled in by WordLevelView.
 */
import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { purseCorner, wayBack } from '../../../kit/topBar';

/**
 * WordLevelView also uses these two to work out the space between rows.
 */
export const KEY = { width: 98, height: 66 };
export const GAP = 10;
/** In a row of the board. */
export const KEYS = 6;
/**
 * The room for row labels counts towards the panel's width and sets where the keys begin.
 */
const LABEL = 122;
/** Both lists are seen through windows of the same height, and scroll together. */
export const BOARD = { y: 30, height: 546, spaceX: GAP, spaceY: GAP, ...SCROLLS };
/**
 * 6 * 108 + 12 = 660. Each key brings its gap along, and the 12 are spare.
 */
const BOARD_WIDTH = KEYS * (KEY.width + GAP) + 12;
/**
 * The width comes to 122 + 660 + 40 = 822.
 */
const PANEL = { x: 22, y: 90, width: LABEL + BOARD_WIDTH + 40, height: 596 };

/**
 * The last key has no gap behind it, so the keys themselves take 648 - 10 = 638.
 */
const KEYS_WIDTH = KEYS * (KEY.width + GAP) - GAP;
/**
 * Enlarged keys take 638 * 1.2 = 765.6 of the panel's 822, which leaves 28.2 on each side. The
 * window's height is divided by the same factor, 546 / 1.2 = 455, so that it is 546 again once
 * scaled.
 */
const LARGE = 1.2;

/** How the keys lie on a board without labels, which they have for themselves. */
export const ALONE = {
  x: (PANEL.width - KEYS_WIDTH * LARGE) / 2,
  scale: LARGE,
  height: BOARD.height / LARGE,
};

/**
 * The coloured picture is 10 smaller each way than the yellow ground behind it, so a chosen key
 * shows a rim of 5.
 */
const key = () =>
  box(
    KEY,
    node('Rect', { var: 'chosenBg', ...KEY, radius: 33, fillColor: '#ffce3d', visible: false }),
    picture('', {
      var: 'itembg',
      x: KEY.width / 2,
      y: KEY.height / 2,
      ...MIDDLE,
      width: KEY.width - 10,
      height: KEY.height - 10,
      sizeGrid: '26,30,26,30',
    }),
    title({ var: 'itemTxt', font: FONT.word, bold: true, size: 34, x: KEY.width / 2, y: KEY.height / 2 - 3 }),
  );

/**
 * As high as a key: with equal spacing in both lists, each label stays level with its row of keys.
 */
const rowLabel = () =>
  box(
    { width: LABEL - 10, height: KEY.height },
    label({
      var: 'symbolTxt',
      size: 22,
      leading: -3,
      bold: true,
      color: COLOR.soft,
      x: LABEL / 2 - 5,
      y: KEY.height / 2,
      width: LABEL - 12,
      ...MIDDLE,
      align: 'center',
      wordWrap: true,
    }),
  );

/**
 * Starts 16 behind the board's panel, at 860, and is 418 wide, so it ends at 1278 and leaves the
 * same 22 at the right as the board does at the left.
 */
const SIDE = { x: PANEL.x + PANEL.width + 16, width: 1300 - PANEL.x * 2 - PANEL.width - 16 };
const MIDDLE_OF_SIDE = SIDE.width / 2;
/**
 * 16 are free on either side of the film, which is 386 wide and keeps 16:9, so about 217 high.
 */
export const FILM = { width: SIDE.width - 32, height: ((SIDE.width - 32) * 9) / 16 };
const CARD = { width: 272, height: 204 };
const CARD_EDGE = 8;
/**
 * The centre of the card. The 38 are the 16 above the film, the card's white edge of 8, and 14
 * between the film and that edge.
 */
const CARD_Y = FILM.height + 38 + CARD.height / 2;

/** The film of the chosen group, its cards, and the way to its words. */
const lesson = () =>
  creamPanel(
    { x: SIDE.x, y: PANEL.y, width: SIDE.width, height: PANEL.height },
    box({ var: 'videoSp', x: 16, y: 16, ...FILM }),
    node('Rect', {
      x: MIDDLE_OF_SIDE - CARD.width / 2 - CARD_EDGE,
      y: CARD_Y - CARD.height / 2 - CARD_EDGE,
      width: CARD.width + 2 * CARD_EDGE,
      height: CARD.height + 2 * CARD_EDGE,
      radius: 12,
      fillColor: COLOR.white,
    }),
    picture('', { var: 'contentImg', x: MIDDLE_OF_SIDE, y: CARD_Y, ...CARD, ...MIDDLE }),
    button('img/common/返回.png', { var: 'preImg', x: 46, y: CARD_Y }),
    button('img/pronounce/nextCard.png', { var: 'nextImg', x: SIDE.width - 46, y: CARD_Y }),
    button('img/pronounce/read.png', { var: 'nextBtn', x: MIDDLE_OF_SIDE, y: PANEL.height - 70 }),
  );

/** A board of letter groups. */
export class WordLevelViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    creamPanel(
      PANEL,
      list({ var: 'symbolList', x: 18, width: LABEL, repeatX: 1, ...BOARD }, rowLabel()),
      list({ var: 'wordList', x: 20 + LABEL, width: BOARD_WIDTH, repeatX: KEYS, ...BOARD }, key()),
    ),
    lesson(),
    box(
      { var: 'topSp' },
      wayBack('', 'titleTxt', 200),
      box(
        { x: 300, y: 18 },
        node('Rect', { width: 190, height: 48, radius: 24, fillColor: COLOR.page }),
        label({ var: 'rateTxt', size: 25, bold: true, x: 95, y: 24, ...MIDDLE }),
      ),
      purseCorner,
    ),
  ),
) {}
