/*
 * Lays out the page for reading a word aloud: picture and word above a thin line, below it the
 * microphone between two buttons. SpellWordReadView fills the named parts, hides the frame when a
 * word has no picture and then moves the word up by `WORD_Y`. The box is spread into a new object
 * so that `type`, written last, makes the root a dialog.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label, styledText } from '../../../kit/text';
import { purseCorner, wayBack } from '../../../kit/topBar';
import { microphone } from '../../../widgets/speaking/microphonePart';
import { scorePanel } from '../../../widgets/speaking/scorePanel';
import { wordToRead } from '../../../widgets/speaking/wordToRead';

/**
 * The middle of the page, 250 + 800 / 2, so it has to change along with `PAGE`. The frame is 392
 * wide before scaling, hence its left edge at 650 - 196 * 0.84, about 485.
 */
const X = 650;
/** Where the word stands: below its picture, or in place of one. */
export const WORD_Y = { below: 360, alone: 250 };
/**
 * The dividing line takes its ends from here, 40 in from either side: x 290 and width 720. Heights
 * on the page are set by hand: the scaled frame ends near 146 + 212 * 0.84 = 324, above the word
 * at 360.
 */
const PAGE = { x: 250, y: 92, width: 800, height: 596 };
/** The picture stands between the title and the word. */
const PICTURE = { y: 146, scale: 0.84 };

/** A word of a letter group to read aloud, the microphone that hears it, and how it was. */
export class SpellWordReadViewUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/bg/wordGame/bg1.jpg'),
    box({ var: 'petBox', x: 128, y: 640 }),
    creamPanel(PAGE),
    label({ text: '请读出正确的读音', size: 26, bold: true, x: X, y: 123, ...MIDDLE }),
    box(
      {
        var: 'contentBox',
        x: X - 196 * PICTURE.scale,
        y: PICTURE.y,
        scaleX: PICTURE.scale,
        scaleY: PICTURE.scale,
      },
      picture('img/wordGame/img_frame.png', {
        var: 'contentFrame',
        width: 392,
        height: 212,
        sizeGrid: '36,36,40,36',
      }),
      picture('', { var: 'contentImg', x: 12, y: 10, width: 368, height: 184 }),
    ),
    scorePanel({ x: X - 96, y: 140, visible: false }),
    wordToRead({ x: X, y: WORD_Y.below }),
    node('Rect', {
      x: PAGE.x + 40,
      y: 462,
      width: PAGE.width - 80,
      height: 4,
      radius: 2,
      fillColor: '#f0cf94',
    }),
    microphone({ x: X, y: 554 }),
    styledText({ var: 'readtips', x: X, y: 640, ...MIDDLE, fontSize: 22 }),
    button('img/pronounce/mine.png', { var: 'recordBox', x: X - 150, y: 574 }),
    button('img/pronounce/again.png', { var: 'retryBtn', x: X + 150, y: 574 }),
    picture('', { var: 'greatImg', x: X, y: 574, ...MIDDLE, visible: false }),
    box(
      { var: 'topSp' },
      wayBack(courseNames.spelling, undefined, 190),
      box(
        { x: 300, y: 18 },
        node('Rect', { width: 210, height: 48, radius: 24, fillColor: COLOR.page }),
        label({ var: 'smallLevelTxt', size: 25, bold: true, x: 105, y: 24, ...MIDDLE }),
      ),
      purseCorner,
    ),
  ),
  type: 'Dialog',
}) {}
