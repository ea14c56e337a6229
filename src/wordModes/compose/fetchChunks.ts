/*
 * Asks the server for the pieces of the words and hands them on as a map by word. Units and
 * textbooks are named by their place, so the server finds the words itself; for other sources the
 * texts are sent. A failure gives an empty map, so `done` needs no case for errors.
 */
import type { WordSource } from '../../core/rules/wordPlay/sources';
import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import type { WordChunks } from '../../core/wordRecords';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';
import { awaitAnswer } from '../../util/awaitAnswer';

/** The pieces of each word, as the server cuts it. Those that it doesn't tell are missing. */
export function fetchChunks(
  owner: Owner,
  source: WordSource,
  words: readonly StudyWord[],
  done: (chunks: Map<string, WordChunks>) => void,
) {
  const { wordGameService, mywordService } = PbServiceManager;
  // An answer without a list counts as empty. If a word is told twice, the later entry wins.
  const show = (chunks: WordChunks[] = []) => done(new Map(chunks.map((one) => [one.Word, one])));
  const ask = (told: (chunks?: WordChunks[]) => void, failed: () => void) => {
    if (source.kind === 'unit')
      return wordGameService.WordGroup(source.bigId, source.smallId, source.unit, told, failed);
    if (source.kind === 'textbook') {
      const { TypeName, BookName, Grade, Unit } = source.unitData;
      return mywordService.WordGroup(TypeName, BookName, Grade, Unit, told, failed);
    }
    const texts = words.map(({ word }) => word);
    mywordService.MemoWordGroup(texts, told, failed);
  };
  awaitAnswer(owner, ask, show, () => show());
}
