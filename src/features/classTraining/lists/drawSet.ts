import type { Curriculum } from '../../../core/textbookRecords';
import type { SetCell } from './listParts';

const badge = (name: string) => `img/wordsTypeDialog/${name}.png`;

/** The badge of the best mode that was passed. */
const badgeOf = ({ PassFlag1, PassFlag2, PassFlag7 }: Curriculum) =>
  (PassFlag2 && badge('f1')) || (PassFlag1 && badge('d1')) || (PassFlag7 && badge('c1')) || '';

/** Themes that have a picture. "动物 2" is about animals, and so is "Unit 3 动物". */
const THEMES =
  /动物|食物|身体|家|学校|玩乐|出行|天气|人物|动作|颜色和数字|心情|大自然|工作|世界|想法|时间|样子|小词/;

/** A unit or a class: its name, its words, and the badge of the best mode that was passed. */
export function drawSet(cell: SetCell, set: Curriculum) {
  cell.nameTxt.text = set.Name.trim();
  cell.countTxt.text = `${set.LastTotal}个单词`;
  cell.themeImg.skin = `img/wordsTypeDialog/${set.Name.match(THEMES)?.[0] ?? '小词'}.png`;
  cell.badgeImg.skin = badgeOf(set);
}
