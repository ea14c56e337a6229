/*
 * The layout of the practice screen: the card with the wanted key above the keyboard, and facts
 * and player in a column on the right. Panel, keys and hands share one raised box, so they move
 * together, and the hands come last to lie over the keys. The type after the spread replaces the
 * one that box gives.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { avatar } from '../../../kit/avatar';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { heading, label, title } from '../../../kit/text';
import { purseAndHelp, wayBack } from '../../../kit/topBar';

/**
 * The value is anchored at its right edge, 22 units inside the panel, so a longer number grows
 * towards the caption.
 */
const fact = <const V extends string>(place: V, caption: string, y: number) =>
  box(
    { x: 1000, y },
    creamPanel({ width: 264, height: 84 }),
    label({ text: caption, x: 22, y: 36, anchorY: 0.5, size: 22, color: COLOR.soft }),
    heading({ var: place, x: 242, y: 38, anchorX: 1, size: 30 }),
  );

/**
 * The name is cut off at 96 + 154 = 250, just inside the panel's width of 264.
 */
const player = box(
  { x: 1000, y: 486 },
  creamPanel({ width: 264, height: 96 }),
  ...avatar({ x: 50, y: 44, size: 54 }),
  label({ var: 'nameTxt', x: 96, y: 30, anchorY: 0.5, width: 154, size: 22, bold: true, overflow: 'hidden' }),
  label({ var: 'ceTxt', x: 96, y: 60, anchorY: 0.5, size: 22, color: COLOR.soft }),
);

/** So much higher than in the table of the keys the keyboard lies: hands are seen below it, not only their fingers. */
const RAISED = 74;

/**
 * Positions count from the middle of the card, and the whole is drawn at 0.77. The letter box has
 * its origin at the card's centre, so the card grows around its middle when a letter appears. The
 * mark for a wrong key sits inside it and shakes along.
 */
const keyToFind = box(
  { x: 555, y: 72, scaleX: 0.77, scaleY: 0.77 },
  picture('img/fingerPractice/view.png', { x: -389 }),
  box(
    { var: 'letterBox', y: 178 },
    picture('img/fingerPractice/card.png', MIDDLE),
    label({ var: 'letterTxt', y: -14, size: 120, font: FONT.word, bold: true, ...MIDDLE }),
    picture('img/fingerPractice/wrong.png', { var: 'wrongImg', x: 168, y: -14, ...MIDDLE, visible: false }),
  ),
  box({ var: 'petBox', x: -265, y: 284 }),
  title({ var: 'tipTxt', y: 36, size: 32 }),
);

/** A key to find, the keyboard with the hands over it, and how it goes. */
export class FingerPracticeViewUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/fingerPractice/bg.jpg'),
    keyToFind,
    fact('processTxt', '闯关进度', 112),
    fact('accuracyTxt', '正确率', 206),
    fact('timeTxt', '用时', 300),
    pillButton({ var: 'reportBtn', text: '查看战绩', tone: 'blue', x: 1132, y: 436, width: 220 }),
    player,
    box(
      { y: -RAISED },
      creamPanel({ x: 150, y: 386, width: 812, height: 268 }),
      box({ var: 'keyBox', mouseEnabled: true }),
      node('Box', { var: 'handBox' }),
    ),
    box({ var: 'topsp' }, wayBack('指法入门'), purseAndHelp('helpBtn')),
  ),
  type: 'Dialog',
}) {}
