import { CELL } from '../../../core/rules/spelling/letterCells';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { layout } from '../../../engine/layout/layout';
import { box, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { monster, pet } from '../../../widgets/playing/fighters';
import { keyDrawer, letterRow, sideBox } from '../letterCells/cellParts';
import { count, ground, scoreBoard, topBar, wordCard } from '../stage/battleParts';

/** The keyboard on the screen takes the room below. `row` is the middle of the letters. */
export const PLACES = {
  withKeys: { card: 108, scale: 0.74, row: 399 },
  alone: { card: 132, scale: 1, row: 547 },
};

/** The long bar of hit points fits between the card and the edge. */
export const HEALTH = { x: -78, scale: 0.9 };

/** The fight with the guardian of an island. */
export class WordBossGameViewUI extends layout({
  ...box(
    SCREEN,
    ground(),
    pet(),
    monster(385, 29),
    wordCard(),
    box({ var: 'rowBox', x: 650, pivotX: 650, pivotY: CELL.height / 2 }, letterRow()),
    keyDrawer(),
    sideBox(),
    topBar(
      wordModes[WordMode.Dictation].name,
      scoreBoard(count('smallLevelTxt'), count('missNumTxt', COLOR.wrong), 700),
    ),
  ),
  type: 'Dialog',
}) {}
