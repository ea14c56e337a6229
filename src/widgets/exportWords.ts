/*
 * Brings words to the preview from which they are exported. The words are picked by the player,
 * fetched for a whole island or book, or given along with a unit. Each way builds a title and a
 * target, the server's own address for the same words, and ends in `preview`, which opens the
 * dialog only if there are words.
 */
import { openScreen } from '../app/openScreen';
import { patiently } from '../app/patiently';
import { Tool } from '../app/Tool';
import { GameDataController } from '../core/controller/GameDataController';
import { nameOf } from '../core/rules/bookNames';
import { lastLevelOf } from '../core/rules/islandProgress';
import { LevelType } from '../core/rules/levelType';
import { MOST_PRINTED, type WordList } from '../core/rules/wordList';
import type { LightWord } from '../core/wordRecords';
import type { Screen } from '../engine/screen';
import type { Book } from '../net/protocol/bookRecords';
import { PbServiceManager } from '../service/PbServiceManager';
import { addressOf, isOfIsland, type ListedWord, listed, type StudyUnit } from './levelPanel/unit';

/** How the server knows what goes on paper: words of an island, of a textbook, or picked from one of the lists. */
export type ExportTarget =
  | { BigId: number; SmallId: number; MicroId?: number }
  | (Book & { Unit: string; isTotal: boolean })
  | { CardName: WordList; CardCustom?: string };

function preview(words: readonly ListedWord[], title: string, target: ExportTarget) {
  if (words.length) return openScreen('ExportPreviewDialog', words, title, target);
  Tool.tip('没有可导出的单词');
}

/** Words that the player has picked from a list. */
export function exportPicked(words: readonly LightWord[], title: string, target: ExportTarget) {
  // Checked before `preview`, whose message for an empty list would not tell the player to pick
  // something. Exactly `MOST_PRINTED` words still pass.
  if (!words.length) return Tool.tip('请先选择单词');
  if (words.length > MOST_PRINTED) return Tool.tip(`单词数量不能超过${MOST_PRINTED}`);
  preview(words, title, target);
}

/**
 * Without an answer nothing opens. The target names the last level with `MicroId` 1, the same form
 * that `exportUnit` gives a final review.
 */
export async function exportIsland(asker: Screen, BigId: number) {
  const answer = await patiently(asker, PbServiceManager.mywordService.GetBigWords, { BigId });
  if (!answer) return;
  const target = { BigId, SmallId: lastLevelOf(BigId), MicroId: 1 };
  preview(listed(answer.Data), `${GameDataController.getIslandName(BigId)}`, target);
}

/** All units of a book; `Unit` is the one that the player has chosen there. */
export async function exportBook(asker: Screen, book: Book, Unit = '') {
  // The request is for the whole book; `Unit` only travels on in the target.
  const answer = await patiently(asker, PbServiceManager.mywordService.GetBookWords, book);
  if (!answer) return;
  const { TypeName, BookName, Grade } = book;
  preview(answer.Data, `${nameOf(book)} `, { TypeName, BookName, Grade, Unit, isTotal: true });
}

export function exportUnit(unit: StudyUnit, words: readonly ListedWord[]) {
  // Units of a textbook leave here, so what follows can rely on the fields of an island's level.
  if (!isOfIsland(unit)) {
    const address = addressOf(unit);
    return preview(words, `${nameOf(address)} ${unit.unit}`, { ...address, isTotal: false });
  }
  const { bigId: BigId, smallId: SmallId, MicroId, levelData } = unit;
  const island = GameDataController.getIslandName(BigId);
  const { SmallType } = levelData;
  // The kind of level decides how exact title and target are. For `SmallId` 5 and `MicroId` 2, a
  // final review shows the bare island name and sends `MicroId` 1, a unit quiz adds "5" and sends
  // no `MicroId`, and other levels add "5-2" and send both.
  if (SmallType === LevelType.FinalReview) return preview(words, `${island}`, { BigId, SmallId, MicroId: 1 });
  if (SmallType === LevelType.UnitQuiz) return preview(words, `${island} ${SmallId}`, { BigId, SmallId });
  return preview(words, `${island} ${SmallId}-${MicroId}`, { BigId, SmallId, MicroId });
}
