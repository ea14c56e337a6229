import type { GrammarChapter, GrammarLesson } from '../../../core/grammarRecords';
import { buildNode } from '../../../engine/layout/build';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { title } from '../../../kit/text';
import { isPerfect, type Lamp, lampOfLesson, lampOfScore, lampSkin, leastKnown } from '../catalogue';
import { fillRow, laterSign, ROW, type RowNode, rowOf } from '../parts';

const HEAD = 176;
const FIRST_ROW = HEAD + 40;
const STEP = ROW.height + 8;

class ChapterBoxUI extends viewLayout(
  box(
    { width: ROW.width, height: HEAD },
    button(
      'img/grammarTrain/chapter.png',
      { var: 'headBtn', x: ROW.width / 2, y: HEAD / 2 },
      picture('', { var: 'signImg', x: 86, y: 66, width: 100, height: 100, ...MIDDLE }),
      picture('', { var: 'lampImg', x: 182, y: 66, width: 100, height: 100, ...MIDDLE }),
      laterSign(48, 22),
      title({ var: 'titleTxt', x: ROW.width / 2, y: 144, size: 30 }),
    ),
    box({ var: 'entryBox', y: FIRST_ROW }),
  ),
) {}

/** A page or a set that can be opened from a chapter. */
export type Entry = { kind: 'preview' } | { kind: 'lesson'; lesson: GrammarLesson } | { kind: 'practice' };

interface Row {
  name: string;
  lamp?: Lamp;
  entry: Entry;
}

const rowsOf = ({ Name, SubFlag, CompStatus, ChildNodes }: GrammarChapter): Row[] => [
  { name: `${Name}的预览`, entry: { kind: 'preview' } },
  ...ChildNodes.map((lesson) => ({
    name: lesson.Name,
    lamp: lampOfLesson(lesson),
    entry: { kind: 'lesson', lesson } as const,
  })),
  ...(SubFlag ? [] : [{ name: '综合练习', lamp: CompStatus ? 4 : 1, entry: { kind: 'practice' } } as const]),
];

/** A practice has a crown for a lamp. Until the practice is passed, the crown is grey, and coins wait. */
function showCrown({ rowImg, itemTxt, lampImg }: RowNode, isPassed: boolean) {
  lampImg.skin = 'img/grammarTrain/crown.png';
  lampImg.gray = !isPassed;
  if (isPassed) return;
  rowImg.addChild(
    buildNode(picture('img/common/金币.png', { x: 34, y: 28, width: 36, height: 36, ...MIDDLE })),
  );
  itemTxt.x = 58;
}

/** A chapter with its lamp, and below it its lessons. A tap on the lamp leads to where the player is. */
export class ChapterBox extends ChapterBoxUI {
  /** The row that comes next, until all is known. */
  readonly next?: RowNode;
  /** How well that one is known. */
  readonly lamp?: Lamp;

  constructor(chapter: GrammarChapter, open: (entry: Entry) => void) {
    super();
    this.name = 'InnerGrammarItem';
    this.signImg.skin = `img/grammarTrain/chapter${chapter.Id}.png`;
    this.lampImg.visible = !chapter.SubFlag;
    this.lampImg.skin = lampSkin(lampOfScore(chapter.Score), 'b');
    this.titleTxt.text = chapter.Name;
    this.laterBox.visible = isPerfect(chapter.Name);
    const rows = rowsOf(chapter);
    const next = leastKnown(rows, ({ lamp }) => lamp);
    this.lamp = next?.lamp;
    for (const [i, { entry, ...shown }] of rows.entries()) {
      const row = this.entryBox.addChild(buildNode(rowOf(), this.name) as RowNode);
      row.y = STEP * i;
      fillRow(row, { ...shown, chapter: chapter.Name });
      if (entry.kind === 'practice') {
        row.itemTxt.color = COLOR.right;
        showCrown(row, !!chapter.CompStatus);
      }
      row.on('click', () => open(entry), this);
      if (rows[i] === next) this.next = row;
    }
    this.headBtn.on('click', () => (this.next ?? this.entryBox.children[0]).emit('click', {} as never), this);
    this.height = FIRST_ROW + STEP * this.entryBox.children.length;
  }
}
