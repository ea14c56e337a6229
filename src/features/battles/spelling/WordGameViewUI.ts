import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { layout } from '../../../engine/layout/layout';
import { box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { monster, pet } from '../../../widgets/playing/fighters';
import { ladder } from '../../../widgets/playing/ladder';
import { keyDrawer, letterRow, sideBox } from '../letterCells/cellParts';
import { count, ground, scoreBoard, topBar, wordCard } from '../stage/battleParts';

/** What the pet gathers for its blow, over its head as the hit points are over the monster's: the tube lies on its side. */
const gauge = () =>
  box(
    { var: 'articleLaunch', x: 289, y: 184, rotation: 90 },
    picture('img/wordGame/组 5.png'),
    picture('img/wordGame/组 6.png', { var: 'answerItem', x: 9, y: 149, anchorY: 1, height: 0 }),
    // The stone of power, as in the exercises: the tube leads up to it.
    picture('img/wordGame/img_energy_blue.png', { x: 28, y: 0, ...MIDDLE, width: 56, height: 56 }),
    box(
      { x: 28, y: 83, rotation: -90 },
      label({ text: '能量', y: -42, ...MIDDLE, size: 26, bold: true, stroke: 7, strokeColor: COLOR.page }),
      picture('img/wordGame/手.png', { var: 'fingerAni', x: -20, y: 100, anchorY: 1, visible: false }),
    ),
  );

const coin = <const V extends string>(name: V) =>
  picture('img/common/金币.png', { var: name, width: 34, height: 34 });

/** The coins say that there are still some to win. */
const counts = () =>
  scoreBoard(
    count('processTxt', undefined, coin('processCoin')),
    count('effortTxt', COLOR.wrong, coin('effortCoin')),
    600,
  );

/** A battle in which words are spelled letter by letter. */
export class WordGameViewUI extends layout({
  ...box(
    SCREEN,
    ground(),
    pet(),
    monster(167),
    gauge(),
    wordCard(),
    ladder(),
    box({ var: 'rowBox' }, letterRow()),
    keyDrawer(),
    sideBox(),
    topBar(wordModes[WordMode.Dictation].name, counts()),
  ),
  type: 'Dialog',
}) {}
