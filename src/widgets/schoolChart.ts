import { GameData } from '../core/GameData';
import { heightOf, stageAhead } from '../core/rules/schoolStages';
import { assign } from '../engine/assign';
import { list, type MembersOf, node } from '../engine/layout/description';
import { box, MIDDLE, picture } from '../kit/panels';
import { COLOR } from '../kit/style';
import { label } from '../kit/text';

/** From line to line the bars of the table grow so much. */
const STEP = 36;
const STAGES = 7;
/** A step of so many words is far higher than it is drawn: its bar shows a gap. */
const FAR = 1000;
const YET_TO_COME = 0.45;
/** Where a bar stands in its column: in the middle, or beside the player's own. */
const [ALONE, BESIDE] = [26, 6];
const STAR = 'img/common/star.png';
const FLAG = 'img/common/flag.png';

const bar = <const V extends string>(name: V, x: number, skin: string) =>
  picture(skin, { var: name, x, anchorY: 1, width: 36, height: 0, sizeGrid: '18,16,10,16' });

/** A stage of school: the words that it asks for, and beside them those that the player knows. */
const stageColumn = (width: number) =>
  box(
    { width, height: 68 },
    box(
      { x: width / 2 - 44 },
      bar('quantityTxt', 6, 'img/common/chartGreen.png'),
      bar('currentTxt', 46, 'img/common/chartOrange.png'),
      box(
        { var: 'gapBox' },
        ...[0, 10].map((y) =>
          node('Line', { x: 3, y, toX: 30, toY: -9, lineColor: '#fff3d6', lineWidth: 5 }),
        ),
      ),
      picture('', { var: 'markImg', x: 24, width: 40, height: 40, ...MIDDLE }),
      label({ var: 'numTxt', x: 77, ...MIDDLE, size: 23, bold: true, color: '#c2500c' }),
    ),
    label({ var: 'nameTxt', x: width / 2, y: 8, anchorX: 0.5, size: 22, bold: true, align: 'center' }),
  );

const legend = (text: string, skin: string, x: number) => [
  picture(skin, { x, width: 26, height: 26, anchorY: 0.5, sizeGrid: '10,12,10,12' }),
  label({ text, x: x + 36, anchorY: 0.5, size: 22 }),
];

interface Place {
  /** Where the lines begin, and the lowest of them. */
  x: number;
  foot: number;
  column: number;
  step: number;
  legendAt: number;
}

/** What the stages of school ask for, as bars. */
export const schoolChart = ({ x, foot, column, step, legendAt }: Place) =>
  box(
    { x, y: foot },
    ...Array.from({ length: STAGES + 1 }, (_, row) =>
      node('Rect', {
        y: -row * step,
        width: STAGES * column,
        height: row ? 2 : 4,
        fillColor: row ? '#f2d29a' : '#c57d33',
      }),
    ),
    list(
      { var: 'numList', x: -90, y: -(STAGES + 0.5) * step, repeatX: 1 },
      box(
        { width: 80, height: step },
        label({ var: 'markTxt', x: 78, y: step / 2, anchorX: 1, anchorY: 0.5, size: 22, color: COLOR.soft }),
      ),
    ),
    label({ text: '0', x: -12, anchorX: 1, anchorY: 0.5, size: 22, color: COLOR.soft }),
    list({ var: 'gradeList', y: 2, repeatY: 1 }, stageColumn(column)),
    box(
      { x: (STAGES * column) / 2, y: legendAt - foot },
      ...legend('各阶段词汇量要求', 'img/common/chartGreen.png', -250),
      ...legend('当前词汇量', 'img/common/chartOrange.png', 60),
    ),
  );

/** Shows how far the player has come with so many words: stages behind, the next one, and those yet to come. */
export function showStages(
  { gradeList, numList }: MembersOf<ReturnType<typeof schoolChart>>,
  words: number,
  step: number,
  nameOf = ({ grade }: { grade: string; num: number }) => grade,
) {
  const stages = GameData.wordQuantityDataModule;
  const next = stageAhead(words);
  const scale = step / STEP;
  const own = scale * heightOf(words);
  gradeList.show(stages, (cell, stage, i) => {
    const isNext = stage === next;
    const isReached = stage.num <= words;
    const top = -scale * stage.width;
    const x = isNext ? BESIDE : ALONE;
    cell.nameTxt.text = nameOf(stage);
    assign(cell.quantityTxt, { x, height: -top, alpha: isReached || isNext ? 1 : YET_TO_COME });
    assign(cell.markImg, {
      skin: isReached ? STAR : FLAG,
      visible: isReached || isNext,
      x: x + 18,
      y: top - 22,
    });
    assign(cell.gapBox, { visible: stage.num - (stages[i - 1]?.num ?? 0) > FAR, x, y: top + 18 * scale });
    cell.currentTxt.height = isNext ? own : 0;
    assign(cell.numTxt, { text: isNext ? `${words}` : '', y: -own - 16 });
  });
  numList.show([...stages].reverse(), ({ markTxt }, { num }) => {
    markTxt.text = `${num}`;
  });
}
