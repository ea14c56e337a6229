/*
 * Asks the server how a set of words is cut and files the answers under the word, so that a caller
 * can look each up by its text. The kind of the source decides which request is sent.
 */
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import type { WordChunks } from '../../../core/wordRecords';
import type { Owner } from '../../../engine/owner';
import { PbServiceManager } from '../../../service/PbServiceManager';

/** The pieces of each word, as the server cuts it. Words that it doesn't tell are missing. */
export async function fetchChunks(asker: Owner, source: WordSource, words: readonly StudyWord[]) {
  const chunks = (await ask(asker, source, words))?.Data ?? [];
  // When a word is told twice, the later entry stays.
  return new Map<string, WordChunks>(chunks.map((one) => [one.Word, one]));
}

function ask(asker: Owner, source: WordSource, words: readonly StudyWord[]) {
  const { wordGameService, mywordService } = PbServiceManager;
  if (source.kind === 'unit') {
    const { code: BigId, level: SmallId, unit: MicroId } = source;
    return wordGameService.WordGroup(asker, { BigId, SmallId, MicroId });
  }
  if (source.kind === 'textbook') return mywordService.WordGroup(asker, source.unitData);
  // Neither a unit nor a textbook: the words themselves are sent, and the list matters here alone.
  return mywordService.MemoWordGroup(asker, { Words: words.map(({ word }) => word) });
}
