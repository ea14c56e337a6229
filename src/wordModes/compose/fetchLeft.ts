import type { TextbookUnit, WordSource } from '../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords } from '../../core/rules/wordPlay/wordSet';
import { WordMode } from '../../core/wordMode';
import { PbServiceManager } from '../../service/PbServiceManager';

/** How far the player is in a unit. */
export type Left = Pick<TextbookUnit, 'Idx' | 'RightWords'>;

/** The server knows the words of an island's unit, and where the player left them. */
export function fetchLeft(source: WordSource, done: (words: StudyWord[], left: Left) => void) {
  const nothing = () => done([], {});
  if (source.kind !== 'unit') return nothing();
  PbServiceManager.wordGameService.MicroStatus(
    ...([source.bigId, source.smallId, source.unit, WordMode.Compose] as const),
    ({ Words, ...left }) =>
      done(studyWords(Words.map(({ word, ...rest }) => ({ Word: word, ...rest }))), left),
    nothing,
  );
}
