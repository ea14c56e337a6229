/*
 * Describes the letters screen: two rows of lesson cards with a title at the left of each, and a
 * top bar with the way back, the alphabet song and help.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { list, type MembersOf, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { purseAndHelp, wayBack } from '../../../kit/topBar';
import { starRow } from './courseParts';

const CARD = { width: 175, height: 236 };

const lessonCard = () =>
  box(
    { ...CARD, handFrom: 'below', handAt: { x: 112, y: 140 } },
    picture('', { var: 'iconImg', ...CARD }),
    title({ var: 'titleTxt', x: 88, y: 160, size: 22, edge: '#5f35b5' }),
    ...starRow(46, 202, 39),
  );

export type LessonCard = Cell<MembersOf<ReturnType<typeof lessonCard>>>;

/**
 * Cards follow each other at 175 + 20 = 195, so six of them take 1150 of the 1214 and the whole
 * first row fits. The width is a start value that the view replaces on resize.
 */
const cardRow = <const V extends string>(name: V, y: number) =>
  list(
    {
      var: name,
      x: 86,
      y,
      width: 1214,
      height: CARD.height,
      repeatY: 1,
      spaceX: 20,
      hScrollBarSkin: 'img/common/vscroll.png',
    },
    lessonCard(),
  );

/**
 * The y is the middle of the row: 118 + 236 / 2 = 236, and 412 + 118 = 530. The pale plate behind
 * the second row is centred there too and reaches 20 beyond the cards, above and below.
 */
const rowTitle = (text: string, y: number) => title({ text, x: 44, y, size: 48 });

/**
 * `type` comes after the spread so that it wins over the type of the box; the view is opened with
 * `popup()`, as a dialog.
 */
export class PhoncisLetterViewUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    node('Rect', {
      var: 'leBg',
      x: 650,
      y: 530,
      width: 1300,
      height: 276,
      ...MIDDLE,
      fillColor: '#ffffff',
      alpha: 0.45,
    }),
    rowTitle('上', 236),
    cardRow('l1List', 118),
    rowTitle('下', 530),
    cardRow('l2List', 412),
    box(
      { var: 'topSp' },
      wayBack(courseNames.phonics),
      button(
        'img/phonics/song.png',
        { var: 'videoBtn', x: 380, y: 42, width: 218, height: 66 },
        title({ text: '字母歌曲', x: 132, y: 29, size: 28, edge: '#a8211a' }),
      ),
      purseAndHelp('homeBtn'),
    ),
  ),
  type: 'Dialog',
}) {}
