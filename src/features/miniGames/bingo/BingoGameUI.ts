/*
 * Describes the bingo screen: a caller with a button to hear the word again on the left, and a
 * scaled-down grid of identical cells on the right. The list builds its cells from one
 * description, and the game reaches their parts by the var names given there.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import type { Cell } from '../../../engine/list/list';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { gameLayout, tries } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/bingogame';
/** The size of a cell, before the board is scaled. */
export const CELL = 180;

/**
 * Word and monster share this point, at 90 and 86, so a monster appears exactly where the word
 * was.
 */
const MIDST = { x: CELL / 2, y: CELL / 2 - 4 };

/**
 * The pivot in the middle, at 90, lets a cell grow or turn about its own centre. The monster
 * starts hidden and without a picture.
 */
const cell = () =>
  box(
    { width: CELL, height: CELL, pivotX: CELL / 2, pivotY: CELL / 2 },
    picture(`${FOLDER}/card.png`, { var: 'cardImg', x: CELL / 2, y: CELL / 2, ...MIDDLE }),
    label({ var: 'wordTxt', ...MIDST, size: 46, font: FONT.word, bold: true, ...MIDDLE }),
    picture('', { var: 'monsterImg', ...MIDST, width: 130, height: 130, ...MIDDLE, visible: false }),
  );

export type BingoCell = Cell<MembersOf<ReturnType<typeof cell>>>;

/** A caller with a megaphone, and the board that fills with monsters. */
export class BingoGameUI extends gameLayout(
  tries(),
  backdrop(`${FOLDER}/bg.jpg`),
  picture(`${FOLDER}/stage.png`, { x: 262, y: 590, ...MIDDLE }),
  box({ var: 'callerBox', x: 244, y: 570 }),
  box(
    { var: 'callBox', x: 456, y: 320 },
    button(`${FOLDER}/horn.png`, { var: 'reSoundBtn', playSound: false }),
    title({ var: 'panelTxt', y: -172, size: 24 }),
    title({ var: 'calledTxt', y: -116, size: 54, color: COLOR.white }),
  ),
  picture(`${FOLDER}/board.png`, { x: 900, y: 386, ...MIDDLE }),
  list({ var: 'cellList', x: 618, y: 104 }, cell()),
  box({ var: 'bingoBox', visible: false }),
) {}
