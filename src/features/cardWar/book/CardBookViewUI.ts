/*
 * Lays out the card album: rarity tabs above a book cover, and on it either the pockets of a
 * rarity or the page of one card. Both contents lie over the same area, and the page starts
 * hidden, so whoever shows one has to hide the other. Two lists share one pocket design at
 * different scales, a scrolling grid and a single row of larger cards. Positions are mostly
 * derived from the book's rectangle, while texts, pictures and visibility are filled in by the
 * view.
 */
import { list, type MembersOf, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { wordsToLearn } from '../../../widgets/wordRows/wordRow';
import { CARD, cardFace } from '../cards/cardFace';

const BOOK = { x: 40, y: 116, width: 1220, height: 580 };
/**
 * The room inside the cover starts at 40 + 36 = 76 and 116 + 28 = 144, and is 1148 wide and 514
 * high. Lists, home and words follow when BOOK moves, but labels with a plain y, such as figureTxt
 * at 470, have to be moved by hand.
 */
const PAGE = { x: BOOK.x + 36, y: BOOK.y + 28, width: BOOK.width - 72, height: BOOK.height - 66 };
const EDGE = '#3a2466';
/** The home of a monster, and where it stands there. */
const HOME = { x: PAGE.x, y: PAGE.y, width: 328, height: 300 };
/**
 * 76 + 328 / 2 = 240, for texts that stand outside the home's box. Children of that box count from
 * its corner and use HOME.width / 2 instead.
 */
const HOME_MIDDLE = HOME.x + HOME.width / 2;
/** The words of a card. */
const WORDS = { x: HOME.x + HOME.width + 16, width: PAGE.width - HOME.width - 16 };

/**
 * The mark has no picture of its own, because it depends on the rarity and is set when a tab is
 * opened.
 */
const tab = box(
  { width: 214, height: 90 },
  picture('', { var: 'markImg' }),
  title({ var: 'nameTxt', x: 104, y: 34, size: 28, edge: EDGE }),
  picture('img/cardWar/book/full.png', { var: 'fullImg', x: 104, y: -2, ...MIDDLE }),
);

/** A card with room for its name below. */
function pocket(width: number, scale: number, name: { height: number; size: number }) {
  // From the top: 7 of margin, the scaled card, a gap of 2, then the strip for the name. The label
  // is centred half its height above the lower edge, so it fills that strip exactly.
  const size = { width, height: 9 + CARD.height * scale + name.height };
  // Frame and face share this scale, so a frame that fits the card at 1 also fits it at 1.28.
  const scaled = { scaleX: scale, scaleY: scale };
  // Five pockets of 222 with gaps of 9 take 1146, and six of 185 with gaps of 7 take 1145. Both
  // just fit the page width of 1148, so a wider pocket needs a smaller gap or fewer columns.
  return box(
    { ...size },
    node('Rect', { ...size, radius: 20, fillColor: '#ffe9c2' }),
    box({ var: 'chosenBox', x: width / 2, y: 7 + (CARD.height * scale) / 2, ...scaled }),
    box({ var: 'faceBox', x: (width - CARD.width * scale) / 2, y: 7, ...scaled }, cardFace()),
    label({
      var: 'nameTxt',
      x: width / 2,
      y: size.height - name.height / 2,
      ...MIDDLE,
      ...name,
      width: width - 8,
      bold: true,
      leading: 0,
      wordWrap: true,
      align: 'center',
      valign: 'middle',
    }),
  );
}

export type Pocket = MembersOf<ReturnType<typeof pocket>>;

/** So many cards of a kind fill the page in one row. */
export const FEW = 6;

/**
 * The home picture is 780 by 420 and stands on the lower edge of a window of 328 by 300; the mask
 * cuts off the 226 that stick out on either side and the 120 above. The mask resets x and y to 0
 * because it lies inside the box that HOME has already placed. The word list begins 38 below the
 * top of the page, leaving a line for the total, and is shorter by the same 38, so it ends at the
 * page's lower edge.
 */
const cardPage = () =>
  box(
    { var: 'cardShowBox', visible: false },
    box(
      { ...HOME },
      node('Rect', { renderType: 'mask', ...HOME, x: 0, y: 0, radius: 24, fillColor: '#ffffff' }),
      picture('', {
        var: 'homeImg',
        x: HOME.width / 2,
        y: HOME.height,
        width: 780,
        height: 420,
        anchorX: 0.5,
        anchorY: 1,
      }),
      box(
        { var: 'monsterBox', x: HOME.width / 2, y: 262 },
        picture('', { var: 'monsterImg', anchorX: 0.5, anchorY: 1 }),
        box({ var: 'monsterAniBox' }),
      ),
    ),
    title({ var: 'homeTxt', x: HOME_MIDDLE, y: HOME.y + 24, size: 24, edge: EDGE }),
    label({ var: 'figureTxt', x: HOME_MIDDLE, y: 470, size: 34, font: FONT.title, ...MIDDLE }),
    label({ var: 'monsterNameTxt', x: HOME_MIDDLE, y: 506, size: 22, bold: true, ...MIDDLE }),
    label({ var: 'cardMsg', x: HOME_MIDDLE, y: 534, size: 22, color: COLOR.soft, ...MIDDLE }),
    label({ var: 'remarkTxt', x: HOME_MIDDLE, y: 560, size: 22, color: COLOR.soft, ...MIDDLE }),
    pillButton({ var: 'hideCardBtn', text: '返回', tone: 'blue', width: 132, x: HOME.x + 66, y: 622 }),
    pillButton({ var: 'getBtn', text: '前往获得', width: 186, x: HOME.x + 235, y: 622 }),
    label({ var: 'totalWordTxt', x: WORDS.x + 4, y: PAGE.y + 2, size: 24, bold: true }),
    label({
      var: 'noWordsTxt',
      x: WORDS.x + WORDS.width / 2,
      y: PAGE.y + PAGE.height / 2,
      ...MIDDLE,
      text: '魔法卡不考单词，对战时它会帮你一把！',
      size: 28,
      color: COLOR.soft,
    }),
    wordsToLearn({ ...WORDS, y: PAGE.y + 38, height: PAGE.height - 38 }),
  );

/** All monster cards, as in an album. */
export class CardBookViewUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/cardWar/book/bg.jpg'),
    list({ var: 'typeList', x: 336, y: 52, repeatX: 4, spaceX: 4 }, tab),
    picture('img/cardWar/book/cover.png', { ...BOOK, sizeGrid: '70,70,82,70', mouseEnabled: true }),
    box(
      { var: 'cardListBox' },
      list(
        {
          var: 'cardList',
          ...PAGE,
          repeatX: 5,
          spaceX: 9,
          spaceY: 9,
          ...SCROLLS,
        },
        pocket(222, 1, { height: 34, size: 23 }),
      ),
      list(
        { var: 'fewList', x: PAGE.x, y: PAGE.y + 42, repeatX: FEW, spaceX: 7 },
        pocket(185, 1.28, { height: 92, size: 32 }),
      ),
      label({
        var: 'turnTxt',
        text: '点一张卡，翻到它的那一页！',
        x: 650,
        y: PAGE.y + 454,
        ...MIDDLE,
        size: 30,
        font: FONT.title,
        color: COLOR.soft,
      }),
    ),
    cardPage(),
    box({ var: 'topsp' }, wayBack('单词怪物卡', undefined, 230), helpCorner('helpBtn')),
  ),
  type: 'Dialog',
}) {}
