/*
 * Describes the main screen of the phonics course: buttons to other ways of learning at the left,
 * a wide card for the letters, and below it the list of the other lessons. The view that extends
 * it fills the rows and tells taps apart by the `var` names of the picture and the button, so
 * these names are part of its logic. Some sizes are exported because the view fits texts and the
 * height of the list with them.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { list, type MembersOf, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { COLOR, FONT, TONE } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { purseAndHelp, wayBack } from '../../../kit/topBar';
import { starRow } from './courseParts';

const ROW = { width: 984, height: 134 };
/**
 * The film picture behind the cover is 8 larger in both directions and begins 4 earlier, so it
 * shows as an even border of 4.
 */
const COVER = { width: 188, height: 106 };
/** In the middle of its plate the name of a lesson leaves room for a hand at both sides. */
const NAME = { left: 218, width: 548, middle: 492 };
/**
 * About the middle at 492 a name runs from 308 to 676. The plate reaches from 218 to 766, so 90
 * stay free at each side.
 */
export const NAME_WIDTH = 368;
/**
 * The card of the letters. Its top lies at 4 and its bottom at 108, which leaves 10 before the
 * lessons begin at `LETTERS`; a taller card needs a larger `LETTERS`.
 */
const CARD = { width: ROW.width, height: 104 };
/** Above the lessons. */
export const LETTERS = 118;

/**
 * The unit is anchored at its right end, x 478, so a longer one grows to the left and never
 * reaches the stars at 520. The game button covers 780 to 964, between the plate and the end of
 * the row.
 */
const lessonRow = () =>
  box(
    // The hand leaves the picture of the film, with which a lesson begins, in sight.
    { ...ROW, handAt: { x: 200, y: 76 } },
    picture('', { var: 'bg', ...ROW }),
    picture('img/phonics/frame.png', { var: 'frameImg', sizeGrid: '30,30,30,30', ...ROW }),
    picture('img/phonics/film.png', { x: 12, y: 10, width: COVER.width + 8, height: COVER.height + 8 }),
    box(
      { x: 16, y: 14, ...COVER },
      picture('', { var: 'videoImg', ...COVER, mouseEnabled: true }),
      node('Rect', { renderType: 'mask', ...COVER, radius: 14, fillColor: '#ffffff' }),
    ),
    picture('img/common/playicon.png', { var: 'playBox', x: 40, y: 98, ...MIDDLE, width: 44, height: 44 }),
    node('Rect', { x: NAME.left, y: 12, width: NAME.width, height: 108, radius: 22, fillColor: '#fffaf0' }),
    label({
      var: 'titleTxt',
      x: NAME.middle - 14,
      y: 42,
      anchorX: 1,
      anchorY: 0.5,
      size: 26,
      font: FONT.title,
      color: COLOR.soft,
    }),
    ...starRow(NAME.middle + 28, 40, 42),
    label({ var: 'desTxt', x: NAME.middle, y: 88, ...MIDDLE, size: 30, font: FONT.title }),
    button(
      'img/phonics/playLater.png',
      { var: 'gameBtn', x: 872, y: 66, width: 184, height: 84, mouseEnabled: true, handFrom: 'left' },
      title({ var: 'btnLabel', text: '游戏', x: 122, y: 38, size: 30, edge: TONE.green.edge }),
    ),
  );

export type LessonRow = Cell<MembersOf<ReturnType<typeof lessonRow>>>;

/**
 * The plate begins 21 above the box's origin and is 42 high, so texts without a y lie on its
 * middle line. The count stays empty until a reply brings the number of passed lessons.
 */
const progress = box(
  { x: 288, y: 42 },
  node('Rect', { y: -21, width: 206, height: 42, radius: 21, fillColor: '#0b3f6e', alpha: 0.62 }),
  title({ text: '课程进度', x: 62, size: 25, edge: '#0b3f6e' }),
  title({ var: 'processTxt', text: '', x: 154, size: 25, edge: '#0b3f6e' }),
);

/** Other ways to learn, one below the other. */
const wayTo = <const V extends string>(name: V, skin: string, text: string, place: number) =>
  button(
    `img/phonics/${skin}.png`,
    { var: name, x: -142, y: 74 + place * 148, width: 220, height: 140 },
    label({ text, x: 110, y: 106, ...MIDDLE, size: 30, font: FONT.title }),
  );

/**
 * The buttons at the left have a negative x because they count from `courseBox`: -142 + 288 puts
 * their middle at 146 on the screen, and they move with the box on resize. They are 140 high at
 * steps of 148, so 8 stay free between them. The list height of 452 is a start value; the view
 * sets it anew from the height of the stage.
 */
export class PhoncisViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    box(
      { var: 'courseBox', x: 288, y: 90 },
      wayTo('allgameBtn', 'games', courseNames.games, 0),
      wayTo('dubBtn', 'dubbing', '趣味配音', 1),
      wayTo('practiceBtn', 'practice', courseNames.spelling, 2),
      wayTo('spellBtn', 'symbols', courseNames.symbols, 3),
      button(
        'img/phonics/lettersLater.png',
        // The hand lies between the text and the stars.
        { var: 'letterBtn', x: CARD.width / 2, y: 4 + CARD.height / 2, ...CARD, handAt: { x: 696, y: 66 } },
        title({ var: 'letterTxt', text: '点击先学习字母', x: 492, y: 46, size: 34, edge: TONE.blue.edge }),
        ...starRow(832, 47, 46),
      ),
      list(
        { var: 'courseList', y: LETTERS, width: ROW.width, height: 452, repeatX: 1, spaceY: 12, ...SCROLLS },
        lessonRow(),
      ),
    ),
    box({ var: 'topSp' }, wayBack(courseNames.phonics), progress, purseAndHelp('explainBtn')),
  ),
) {}
