/*
 * Looks up how many words an island has, brings word lists to the one shape that panels and
 * dialogs read, and opens the export preview with the words of a whole island.
 */
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { lastLevelOf } from '../../core/rules/islandProgress';
import type { Screen } from '../../engine/screen';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { ListedWord } from '../../widgets/levelPanel/unit';

/** How many words each island teaches. */
const WORDS = [145, 420, 700, 750, 750, 750];

/**
 * Islands count from 1: island 2 gives 420, and one beyond the table, such as 7, gives 0.
 */
export const wordCountOf = (island: number) => WORDS[island - 1] ?? 0;

/** Words of levels are named `word`, all others `Word`. */
export const listed = (words: readonly (Partial<ListedWord> & { word?: string; Cn: string })[]) =>
  words.map((each) => ({ ...each, Word: each.Word ?? each.word ?? '' }));

/** Puts all words of an island on paper. */
export async function exportIsland(island: number, scene: Screen) {
  Tool.showLoading();
  const answer = await patiently(scene, PbServiceManager.mywordService.GetBigWords, { BigId: island });
  // Without an answer it ends here with no tip; an answer without words gets one below, so the
  // preview never opens empty.
  if (!answer) return;
  if (!answer.Data.length) return Tool.tip('没有可导出的单词');
  const source = { BigId: island, SmallId: lastLevelOf(island), MicroId: 1 };
  openScreen('ExportPreviewDialog', listed(answer.Data), GameDataController.getIslandName(island), source);
}
