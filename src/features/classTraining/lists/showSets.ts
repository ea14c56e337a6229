import { themeNames } from '../../../core/tables/wordThemes';
import type { Curriculum } from '../../../core/textbookRecords';
import type { SetList } from './listParts';

const badge = (name: string) => `img/wordsTypeDialog/${name}.png`;

/** The badge of the best mode that was passed. */
const badgeOf = ({ PassFlag1, PassFlag2, PassFlag7 }: Curriculum) =>
  (PassFlag2 && badge('f1')) || (PassFlag1 && badge('d1')) || (PassFlag7 && badge('c1')) || '';

/** The theme in a name. "动物 2" is about animals, and so is "Unit 3 动物". */
const THEMES = new RegExp(Object.values(themeNames).join('|'));

/** Each theme has as many pictures, for its classes to take turns. */
const PICTURES = 4;

/** "动物 2" has the second picture of animals. */
function themeOf(name: string) {
  const [theme = themeNames['little words']] = name.match(THEMES) ?? [];
  const nr = Number(name.match(/ (\d+)$/)?.[1] ?? 1);
  return `img/wordsTypeDialog/${theme}${((nr - 1) % PICTURES) + 1}.png`;
}

/**
 * Units or classes: each with its name, its words, and the badge of the best mode that was passed. The first one without
 * a badge stands out, as the next to train.
 */
export function showSets(list: SetList, sets: readonly Curriculum[]) {
  const next = sets.find((set) => !badgeOf(set));
  const isOpening = !list.length;
  list.show(sets, (cell, set) => {
    const name = set.Name.trim();
    cell.nameTxt.text = name;
    cell.countTxt.text = `${set.LastTotal}个单词`;
    cell.themeImg.skin = themeOf(name);
    cell.badgeImg.skin = badgeOf(set);
    cell.frameImg.skin = set === next ? 'img/common/comlistBg_s.png' : 'img/common/kk.png';
    cell.nextImg.visible = set === next;
  });
  if (isOpening && next) list.scrollToIndex(sets.indexOf(next));
}
