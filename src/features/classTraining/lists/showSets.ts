import type { Curriculum } from '../../../core/textbookRecords';
import { ImgUtil } from '../../../figures/ImgUtil';
import type { SetList } from './listParts';

const badge = (name: string) => `img/wordsTypeDialog/${name}.png`;

/** The badge of the best mode that was passed. */
const badgeOf = ({ PassFlag1, PassFlag2, PassFlag7 }: Curriculum) =>
  (PassFlag2 && badge('f1')) || (PassFlag1 && badge('d1')) || (PassFlag7 && badge('c1')) || '';

/**
 * Units or classes: each with the drawing of one of its words, and the badge of the best mode that was passed. The first
 * one without a badge stands out, as the next to train.
 */
export function showSets(list: SetList, sets: readonly Curriculum[]) {
  const next = sets.find((set) => !badgeOf(set));
  const isOpening = !list.length;
  list.show(sets, (cell, set) => {
    cell.nameTxt.text = set.Name.trim();
    cell.countTxt.text = `${set.LastTotal}个单词`;
    cell.wordImg.skin = ImgUtil.getWordDrawingUrl(set.Picture);
    cell.badgeImg.skin = badgeOf(set);
    cell.frameImg.skin = set === next ? 'img/common/comlistBg_s.png' : 'img/common/kk.png';
    cell.nextImg.visible = set === next;
  });
  if (isOpening && next) list.scrollToIndex(sets.indexOf(next));
}
