import type { TextbookUnit, WordSource } from '../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords } from '../../core/rules/wordPlay/wordSet';
import { WordMode } from '../../core/wordMode';
import type { Owner } from '../../engine/owner';
import type { DataOf } from '../../net/protocol';
import { PbServiceManager } from '../../service/PbServiceManager';
import { awaitAnswer } from '../../util/awaitAnswer';

/** How far the player is in a unit. */
export type Left = Pick<TextbookUnit, 'Idx' | 'RightWords'>;

/** The server knows the words of an island's unit, and where the player left them. */
export function fetchLeft(owner: Owner, source: WordSource, done: (words: StudyWord[], left: Left) => void) {
  const nothing = () => done([], {});
  if (source.kind !== 'unit') return nothing();
  const { bigId, smallId, unit } = source;
  awaitAnswer<DataOf<'WordGame_MicroStatus'>>(
    owner,
    (told, failed) =>
      PbServiceManager.wordGameService.MicroStatus(bigId, smallId, unit, WordMode.Compose, told, failed),
    ({ Words, ...left }) =>
      done(studyWords(Words.map(({ word, ...rest }) => ({ Word: word, ...rest }))), left),
    nothing,
  );
}
