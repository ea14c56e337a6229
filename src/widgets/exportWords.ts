import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import type { LightWord } from '../core/wordRecords';

const MOST = 2000;

/** Puts words that were picked from a list on paper. `target` names the list to the server. */
export function exportPicked(
  words: readonly LightWord[],
  title: string,
  target: { CardName: number; CardCustom?: string },
) {
  if (!words.length) return Tool.tip('请先选择单词');
  if (words.length > MOST) return Tool.tip(`单词数量不能超过${MOST}`);
  openScreen('ExportPreviewDialog', words, title, target);
}
