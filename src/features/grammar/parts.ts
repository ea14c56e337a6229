import { type MembersOf, node } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import { button } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { isPerfect, type Lamp, lampSkin } from './catalogue';

const ROW = { width: 262, height: 62 };
const LOOKS = { plain: 'img/grammarTrain/option.png', selected: 'img/grammarTrain/option_picked.png' };

/** A chapter, a lesson, or a practice: its name, and how well it is known. */
export const rowOf = () =>
  box(
    ROW,
    button(
      LOOKS.plain,
      { var: 'rowImg', x: ROW.width / 2, y: ROW.height / 2, ...ROW, sizeGrid: '28,28,34,28' },
      label({
        var: 'itemTxt',
        x: 20,
        y: 28,
        anchorY: 0.5,
        width: ROW.width - 80,
        size: 23,
        bold: true,
        overflow: 'hidden',
      }),
      picture('', { var: 'lampImg', x: ROW.width - 34, y: 28, width: 44, height: 44, ...MIDDLE }),
    ),
  );

type RowNode = GameNode & MembersOf<ReturnType<typeof rowOf>>;

interface Shown {
  name: string;
  /** No lamp for pages that are only read. */
  lamp?: Lamp;
  isSelected?: boolean;
  /** In the hardest chapter rows are orange. */
  chapter?: string;
}

export function fillRow(row: RowNode, { name, lamp, isSelected = false, chapter = name }: Shown) {
  row.rowImg.skin = isSelected ? LOOKS.selected : LOOKS.plain;
  row.itemTxt.text = name;
  row.itemTxt.color = isPerfect(chapter) ? '#d9661a' : COLOR.dark;
  row.lampImg.visible = lamp !== undefined;
  if (lamp) row.lampImg.skin = lampSkin(lamp);
}

/** Says that a chapter comes up in junior school. */
export const laterSign = (x: number, y: number) =>
  box(
    { var: 'laterBox', x, y },
    node('Rect', { x: -36, y: -17, width: 72, height: 34, radius: 17, fillColor: '#f07a00' }),
    title({ text: '初中', size: 22 }),
  );

/** The page on which lessons and lists stand. */
export const sheet = (x: number, width: number) =>
  node('Rect', {
    x,
    y: 92,
    width,
    height: 588,
    radius: 30,
    fillColor: '#fff3d6',
    lineColor: '#c57d33',
    lineWidth: 5,
    alpha: 0.95,
  });
