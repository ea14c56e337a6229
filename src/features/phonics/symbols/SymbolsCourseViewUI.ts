/*
 * Builds the chart as six rows of keys, three for vowels above three for consonants, each half on
 * its own coloured ground. Keys and captions are placed by the same row height and column borders,
 * so they stay aligned when these change. The first five rows of the table fill a line each, while
 * its last three share the sixth. Each key bears its symbol's number as its name, by which
 * SymbolsCourseView finds it in `chartBox`.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { symbolChart } from '../../../core/tables/symbolChart';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { purseCorner, wayBack } from '../../../kit/topBar';

/**
 * A row's centre lies at TOP + row * ROW: the first at 146, the sixth at 146 + 5 * 97 = 631.
 */
const ROW = 97;
const TOP = 146;
/** Columns: what is told of two rows, of one row, and the keys of eight symbols. */
const [PAIR, SINGLE, KEYS, RIGHT] = [86, 172, 262, 1270];
/**
 * Light for the ground, full for its border and the band at the left, edge for the outline of the
 * lettering, also that of the rates in the top bar.
 */
const VOWEL = { light: '#fff4e0', full: '#ff9a1f', edge: '#b5600a' };
const CONSONANT = { light: '#e8f5ff', full: '#2f92f2', edge: '#175bb0' };

/** Three rows on a ground of their own colour. */
const ground = (text: string, row: number, { light, full, edge }: typeof VOWEL) => {
  // 3 * 97 - 6 = 285. With the 3 added to y, the first ground runs from 100.5 to 385.5 and the
  // second begins at 391.5, so 6 remain between them.
  const height = 3 * ROW - 6;
  return box(
    { x: 22, y: TOP + row * ROW - ROW / 2 + 3 },
    node('Rect', { width: 1256, height, radius: 26, fillColor: light, lineColor: full, lineWidth: 3 }),
    node('Rect', { width: 54, height, radius: 26, fillColor: full }),
    title({ text, x: 27, y: height / 2, size: 32, edge, width: 32, wordWrap: true, align: 'center' }),
  );
};

/**
 * Centred between two column borders. The row may be a fraction: 0.5 puts the text midway between
 * the first two rows, at 194.5.
 */
const caption = (text: string, from: number, to: number, row: number) =>
  label({
    text,
    x: (from + to) / 2,
    y: TOP + row * ROW,
    ...MIDDLE,
    size: 28,
    font: FONT.title,
    color: COLOR.dark,
    align: 'center',
  });

/** The key of a symbol, found by its number. */
const keys = (chartRow: number, row: number, from: number, pitch: number) =>
  symbolChart[chartRow].symbols.map(({ id, label: text, isVowel }, i) =>
    button(
      `img/newSpell/${isVowel ? 'vowel' : 'consonant'}.png`,
      {
        name: `${id}`,
        sizeGrid: '24,24,30,24',
        playSound: false,
        x: from + (i + 0.5) * pitch,
        y: TOP + row * ROW,
        width: pitch - 8,
        height: 82,
        // The small hand leaves free what is written on the key beside it.
        handAt: { scale: 0.7 },
      },
      label({
        name: 'symbolTxt',
        text,
        x: (pitch - 8) / 2,
        y: 37,
        ...MIDDLE,
        size: 38,
        font: FONT.word,
        bold: true,
        color: '#926538',
      }),
    ),
  );

/**
 * Eight keys fill the space from 262 to 1270 at 126 each; a key is drawn 8 narrower, which makes
 * the gap.
 */
const WIDE = (RIGHT - KEYS) / 8;
/**
 * The pitch in the shared row, where a key is 97 wide.
 */
const NARROW = 105;
/** Three short rows share the last one. */
const [NASALS, ALIKE, HALF] = symbolChart.slice(5).map(({ caption }) => caption.replace('个', '个\n'));
/**
 * Each part of the shared row is a caption of 86 and then its keys. The first has its caption left
 * of KEYS and three keys up to 577; the second has its caption there, keys from 663, and ends at
 * 978, where the third begins. A fourth key in either of the first two would run into the next
 * caption.
 */
const [SECOND, THIRD] = [KEYS + 3 * NARROW, KEYS + 6 * NARROW + SINGLE - PAIR];

/** All phonetic symbols of English as a table of large keys. */
export class SymbolsCourseViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    ground('元音', 0, VOWEL),
    ground('辅音', 3, CONSONANT),
    caption('12个\n单元音', PAIR, SINGLE, 0.5),
    caption('8对清\n浊辅音', PAIR, SINGLE, 3.5),
    ...symbolChart.slice(0, 2).map((row, i) => caption(row.caption, SINGLE, KEYS, i)),
    caption(symbolChart[2].caption, PAIR, KEYS, 2),
    ...symbolChart.slice(3, 5).map((row, i) => caption(row.caption, SINGLE, KEYS, 3 + i)),
    caption(NASALS, PAIR, KEYS, 5),
    caption(ALIKE, SECOND, SECOND + SINGLE - PAIR, 5),
    caption(HALF, THIRD, THIRD + SINGLE - PAIR, 5),
    box(
      { var: 'chartBox' },
      ...[0, 1, 2, 3, 4].flatMap((row) => keys(row, row, KEYS, WIDE)),
      ...keys(5, 5, KEYS, NARROW),
      ...keys(6, 5, SECOND + SINGLE - PAIR, NARROW),
      ...keys(7, 5, THIRD + SINGLE - PAIR, NARROW),
    ),
    box(
      { var: 'topsp' },
      wayBack(courseNames.symbols, undefined, 220),
      title({ var: 'yRateTxt', text: '元音：0%', x: 400, y: 42, size: 28, edge: VOWEL.edge }),
      title({ var: 'fRateTxt', text: '辅音：0%', x: 560, y: 42, size: 28, edge: CONSONANT.edge }),
      purseCorner,
    ),
  ),
) {}
