/*
 * Describes the choice between film and game as two large picture buttons, with the stars of the
 * lesson below them.
 */
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { dialogPanel, MIDDLE } from '../../../kit/panels';
import { label, title } from '../../../kit/text';
import { starRow } from './courseParts';

const SIZE = { width: 760, height: 560 };
const CARD = { width: 310, height: 300 };

/**
 * The `const` type parameter keeps each name as a literal, so the layout class gets typed members
 * instead of a plain string key.
 */
const mode = <const V extends string>(look: {
  name: V;
  skin: string;
  text: string;
  x: number;
  edge: string;
}) =>
  button(
    `img/phonics/${look.skin}.png`,
    // The hand lies beside the name, and over no other card.
    { var: look.name, x: look.x, y: 240, ...CARD, handAt: { x: CARD.width - 102, y: 262 } },
    title({ text: look.text, x: CARD.width / 2, y: 250, size: 40, edge: look.edge }),
  );

/**
 * About x 210 and 550 the cards cover 55 to 365 and 395 to 705, which leaves 30 between them and
 * 55 at both edges of the dialog.
 */
export class LetterModeSelectUI extends layout(
  dialogPanel(
    { title: '模式选择', ...SIZE, foot: 30 },
    mode({ name: 'gameMode', skin: 'playGame', text: '游戏练习', x: 550, edge: '#b5600a' }),
    mode({ name: 'learnMode', skin: 'watch', text: '学习模式', x: 210, edge: '#175bb0' }),
    ...starRow(310, 440, 64),
    label({ text: '请选择需要的模式，最终获得所有星星', x: 380, y: 500, size: 22, ...MIDDLE }),
    button('img/common/问题.png', { var: 'helpBtn', x: 46, y: 6, width: 60, height: 60 }),
  ),
) {}
