/*
 * Lays out one level of an older map as a button with its number above it and three small stars
 * below. The stars start hidden, and MapLevelItem sets the pictures and decides what is shown.
 */
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';

/**
 * Begins grey, so a star that nobody fills counts as not won.
 */
const star = <const V extends string>(name: V, x: number, y: number) =>
  picture('img/smallLevel/star_g.png', { var: name, x, y, width: 24, height: 24, ...MIDDLE });

/** One level on its road. */
export class MapLevelItemUI extends viewLayout(
  box(
    { width: 50, height: 58 },
    button('img/smallLevel/stage.png', { var: 'bg', x: 25, y: 32 }),
    title({ var: 'levelTxt', x: 25, y: 25, size: 30, font: FONT.word, bold: true, edge: '#8a4f1d' }),
    box(
      { var: 'starBox', visible: false },
      star('star1', 2, 56),
      star('star2', 25, 61),
      star('star3', 48, 56),
    ),
  ),
) {}
