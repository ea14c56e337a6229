import { layout } from '../../../engine/layout/layout';
import { box, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { keyDrawer, letterRow, sideBox } from '../../battles/letterCells/cellParts';
import { count, ground, scoreBoard, topBar, wordCard } from '../../battles/stage/battleParts';

/** Words of a textbook or a class are spelled at the desk: nobody fights here. */
export class BookWordViewUI extends layout({
  ...box(
    SCREEN,
    ground(),
    wordCard(),
    box({ var: 'rowBox' }, letterRow()),
    keyDrawer(),
    sideBox(),
    topBar('教材单词练习', scoreBoard(count('progressTxt'), count('errorTxt', COLOR.wrong), 660)),
  ),
  type: 'Dialog',
}) {}
