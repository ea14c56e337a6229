import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, picture, SCREEN } from '../../../kit/panels';
import { heading, label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

const BOOK = { width: 264, height: 404 };
const middleOf = (nr: number) => 650 + (nr - 8.5) * 300;
/** The middle of a cover, beside its back. */
const COVER = 137;

/** The name of a book's node is its number, by which a tap is told. */
const book = <const V extends string>(of: { var: V; nr: number; text: string; edge: string }) =>
  button(
    `img/deepSea/book${of.nr}.png`,
    { var: of.var, name: `${of.nr}`, x: middleOf(of.nr), y: 346, ...BOOK },
    title({ text: of.text, x: COVER, y: 62, size: 44, edge: of.edge }),
    ...['核 心', '词 汇'].map((text, i) => heading({ text, x: COVER, y: 308 + i * 34, size: 32 })),
  );

/** The lock isn't a part of its book: that is grey. */
const lock = (nr: number) =>
  picture('img/newWordGame/lock.png', {
    name: `lock${nr}`,
    x: middleOf(nr) + 5,
    y: 328,
    width: 96,
    height: 96,
    anchorX: 0.5,
    anchorY: 0.5,
  });

export class SevenIslandUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    book({ var: 'book7', nr: 7, text: '高中英语', edge: '#17599f' }),
    book({ var: 'book8', nr: 8, text: '英语四级', edge: '#14705a' }),
    book({ var: 'book9', nr: 9, text: '英语六级', edge: '#a03c22' }),
    book({ var: 'book10', nr: 10, text: '雅思考试', edge: '#4d2f9c' }),
    ...[7, 8, 9, 10].map(lock),
    // Nobody should take our lists for those of an exam.
    label({
      text: '单词选自第4到第6座岛，按主题从易到难排列，不是考试的官方词表。',
      x: 650,
      y: 620,
      anchorX: 0.5,
      anchorY: 0.5,
      size: 24,
      color: '#1f4a1c',
      bold: true,
    }),
    box(
      { var: 'topSp', mouseThrough: true },
      wayBack('选择词汇书'),
      box(
        { var: 'top_right', mouseThrough: true },
        button('img/common/问题.png', { var: 'helpBtn', x: -46, y: 42 }),
      ),
    ),
  ),
) {}
