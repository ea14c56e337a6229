/*
 * Lays out the quiz: two grids of equal cards, and a frame for the matched word that starts
 * hidden. The names given as var become typed members, through which CardTable fills the cards and
 * ReviewWordView moves the frame.
 */
import { list, type MembersOf, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const CARD = { width: 188, height: 98 };

const WRITTEN = { ...MIDDLE, bold: true, align: 'center', valign: 'middle', wordWrap: true } as const;

/** Over the pet, the picture of a matched word, or the word itself, and how far above the screen it leaves. */
export const PICTURE = { x: 4, y: 190, gone: -200 };

/**
 * The anchor in the middle lets a card shrink towards its centre when it is taken away. The light
 * is larger than the card: it stands out 6 at the left, right and top, and 4 at the bottom.
 */
const card = () =>
  box(
    { width: CARD.width, height: CARD.height, anchorX: 0.5, anchorY: 0.5 },
    picture('', { var: 'bg', sizeGrid: '30,30,36,30', width: CARD.width, height: CARD.height }),
    label({
      var: 'wordTxt',
      x: CARD.width / 2,
      y: 46,
      width: CARD.width - 16,
      height: 82,
      ...WRITTEN,
    }),
    picture('img/wordGame/img_review_frame_focus.png', {
      var: 'light',
      sizeGrid: '36,36,36,36',
      x: -6,
      y: -6,
      visible: false,
      width: CARD.width + 12,
      height: CARD.height + 10,
    }),
  );

export type CardCell = Cell<MembersOf<ReturnType<typeof card>>>;

/**
 * Three columns and two rows hold 6 cards, as many as CardTable deals at most. A grid is 2 * 98 +
 * 10 = 206 high and the two start 234 apart, which leaves 28 between them.
 */
const grid = <const V extends string>(name: V, y: number) =>
  list({ var: name, x: 670, y, repeatX: 3, repeatY: 2, spaceX: 8, spaceY: 10 }, card());

/** Words above, their meanings below, both in any order. */
export class ReviewWordViewUI extends layout({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainUI', mouseThrough: true },
      grid('wordList', 190),
      grid('cnList', 424),
      node(
        'Image',
        {
          var: 'wordImgBg',
          skin: 'img/wordGame/img_frame.png',
          sizeGrid: '36,36,40,36',
          width: 340,
          height: 180,
          visible: false,
          x: PICTURE.x,
          y: PICTURE.y,
        },
        picture('', { var: 'wordImg', x: 10, y: 8, width: 320, height: 160 }),
        label({ var: 'matchedTxt', ...WRITTEN, x: 170, y: 86, width: 300, height: 140, font: FONT.word }),
      ),
    ),
  ),
  type: 'Dialog',
}) {}
