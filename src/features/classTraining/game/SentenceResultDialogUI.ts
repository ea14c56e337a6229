/*
 * Lays out both ends of a spelling game on one screen, the won and the lost one, with a button
 * that serves either. SentenceResultDialog chooses between them and fills in title, times and
 * coins. The record mark and the coins start hidden, as not every victory brings them.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, picture, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { heading, label } from '../../../kit/text';
import { LEARN_ON } from '../../../kit/wording';
import { COMFORT, ground, lostGame, wonGame } from '../../../widgets/results/resultParts';

/**
 * The two cards start at 352 and 662. With this width the first ends at 638, which leaves a gap of
 * 24, and the pair is centred on 650.
 */
const TIME = { width: 286, height: 96 };

/**
 * The text given to the heading stays until it is overwritten. For the best time that matters: a
 * first victory has no earlier time, so the dialog leaves these words standing.
 */
const time = <const V extends string>(name: V, text: string, x: number) =>
  box(
    { x, y: 336 },
    node('Rect', { ...TIME, radius: 24, fillColor: COLOR.page, lineColor: '#f0cf94', lineWidth: 3 }),
    label({ text, x: TIME.width / 2, y: 12, anchorX: 0.5, size: 22, color: COLOR.soft }),
    heading({ var: name, text: '没有记录', x: TIME.width / 2, y: 64, size: 36 }),
  );

/** What ends the spelling of a unit or a class. */
export class SentenceResultDialogUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(
      label({ var: 'titleTxt', x: 650, y: 308, anchorX: 0.5, anchorY: 0.5, size: 26, bold: true }),
      time('currTimeTxt', '本次时间', 352),
      time('minTimeTxt', '最高记录', 662),
      picture('img/wordsTypeDialog/record.png', {
        var: 'recordImg',
        x: 396,
        y: 342,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
      }),
    ),
    lostGame(COMFORT.small),
    box(
      { var: 'coinBox', x: 650, y: 488, visible: false },
      node('Rect', {
        x: -150,
        y: -37,
        width: 300,
        height: 74,
        radius: 37,
        fillColor: COLOR.page,
        alpha: 0.9,
      }),
      picture('img/common/金币.png', { x: -84, width: 62, height: 62, anchorX: 0.5, anchorY: 0.5 }),
      label({ text: '金币', x: -40, anchorY: 0.5, size: 28 }),
      label({ var: 'coinTxt', x: 34, anchorY: 0.5, size: 36, bold: true, color: '#f05430' }),
    ),
    pillButton({ var: 'sureBtn', text: LEARN_ON, x: 650, y: 615, width: 240, height: 78 }),
  ),
) {}
