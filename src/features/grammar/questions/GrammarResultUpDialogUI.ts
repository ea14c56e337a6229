/*
 * Describes the result dialog: the parts for a won and a lost game, the ring with the accuracy,
 * the two prizes and the button to go on. GrammarResultUpDialog fills the named parts. The pie
 * begins empty, with both angles at -90, and the dialog turns its end to 3.6 times the accuracy
 * minus 90, so 50 percent ends at 90.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { heading, label } from '../../../kit/text';
import { COMFORT, ground, lostGame, wonGame } from '../../../widgets/results/resultParts';
import { lampTrack } from './lampTrack';

/**
 * Both names stay literal types, so the dialog can reach the box and its text as typed members.
 */
const won = <const V extends string, const T extends string>(place: V, text: T, skin: string, x: number) =>
  box(
    { var: place, x, y: 502 },
    picture(skin, { width: 52, height: 52, ...MIDDLE }),
    heading({ var: text, x: 36, size: 32, anchorX: 0 }),
  );

/** Says how a set of questions went. */
export class GrammarResultUpDialogUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(
      lampTrack({ x: 600, y: 382 }),
      picture('img/grammarTrain/crown_b.png', { var: 'crownImg', x: 790, y: 382, ...MIDDLE }),
    ),
    lostGame(COMFORT.small),
    box(
      { var: 'resultBox', x: 444, y: 388 },
      node('Circle', { radius: 84, fillColor: '#f3e2bd' }),
      node('Pie', { var: 'accuracyPie', radius: 84, startAngle: -90, endAngle: -90 }),
      node('Circle', { radius: 62, fillColor: COLOR.page }),
      heading({ var: 'scheduleTxt', y: -8, size: 36 }),
      label({ text: '正确率', y: 26, size: 22, color: COLOR.soft, ...MIDDLE }),
    ),
    won('coinBox', 'goldTxt', 'img/common/金币.png', 540),
    won('diamondBox', 'diamondTxt', 'img/common/钻石.png', 740),
    pillButton({ var: 'continueBtn', text: '确定', x: 650, y: 615, width: 240, height: 78 }),
  ),
) {}
