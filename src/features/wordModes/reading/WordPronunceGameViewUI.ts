import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, SCREEN, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { microphone } from '../../../widgets/speaking/microphonePart';
import { scorePanel } from '../../../widgets/speaking/scorePanel';
import { wordToRead } from '../../../widgets/speaking/wordToRead';

/** The middle of the book. */
const X = 650;

/** The word makes room for the score when there is one. */
export const WORD_AT = { asked: 378, alone: 290, judged: 210 };

/** The score and its praise are the face of the disc; a table of sounds has them as its heading. */
export const VERDICT = {
  disc: { y: 441, width: 372, height: 240, color: COLOR.white, stroke: 9, size: 38 },
  heading: { y: 317, width: 1000, height: 80, color: COLOR.dark, stroke: 0, size: 32 },
};
const DISC = 1.2;

const ROW = { width: 380, height: 34 };
const COLUMNS = { phonemeTxt: 48, soundTxt: 144, judgeTxt: 240, pointsTxt: 332 };
const HEADS = { phonemeTxt: '音标', soundTxt: '实际发音', judgeTxt: '发音判断', pointsTxt: '评分结果' };

const cell = <const V extends keyof typeof COLUMNS>(name: V) =>
  label({ var: name, size: 22, bold: true, x: COLUMNS[name], y: 17, anchorX: 0.5, anchorY: 0.5 });

/** A table of the word's sounds: which was wanted, and which was heard. */
const soundTable = () =>
  box(
    { var: 'plScoreST', x: X - 218, y: 346, scaleX: 1.15, scaleY: 1.15, visible: false },
    node('Rect', { ...ROW, radius: 12, fillColor: '#ffd98a' }),
    ...(Object.keys(COLUMNS) as (keyof typeof COLUMNS)[]).map((name) =>
      label({ text: HEADS[name], size: 19, color: COLOR.soft, x: COLUMNS[name], y: 17, ...MIDDLE }),
    ),
    list(
      { var: 'plScoreSTList', y: 38, width: ROW.width, height: 4 * ROW.height, repeatX: 1, ...SCROLLS },
      box(
        ROW,
        node('Rect', { var: 'rowBg', ...ROW, radius: 12, fillColor: '#fff0cf' }),
        cell('phonemeTxt'),
        cell('soundTxt'),
        cell('judgeTxt'),
        cell('pointsTxt'),
      ),
    ),
  );

/** A word to read aloud, the microphone that hears it, and how it was. */
export class WordPronunceGameViewUI extends layout({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainUI' },
      wordToRead({ x: X, y: WORD_AT.asked }),
      scorePanel({ x: X - 96 * DISC, y: 311, scaleX: DISC, scaleY: DISC, visible: false }),
      label({
        var: 'decTxt',
        x: X,
        ...MIDDLE,
        bold: true,
        wordWrap: true,
        align: 'center',
        valign: 'middle',
      }),
      soundTable(),
      microphone({ x: X, y: 546 }),
      button('img/pronounce/mine.png', { var: 'recordBox', x: 510, y: 602 }),
      button('img/pronounce/again.png', { var: 'retryBtn', x: 790, y: 602 }),
      button('img/pronounce/next.png', { var: 'nextBtn', x: 790, y: 602 }),
    ),
    box({ var: 'encourageBox', x: 212, y: 296, scaleX: 0.85, scaleY: 0.85 }),
  ),
  type: 'Dialog',
}) {}
