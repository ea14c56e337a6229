import { patiently } from '../../../app/patiently';
import { WordMode } from '../../../core/rules/wordMode';
import type { TextbookUnit, WordSource } from '../../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords } from '../../../core/rules/wordPlay/wordSet';
import type { Owner } from '../../../engine/owner';
import { PbServiceManager } from '../../../service/PbServiceManager';

/** How far the player is in a unit. */
export type Left = Pick<TextbookUnit, 'Idx' | 'RightWords'>;

/** The server knows the words of an island's unit, and where the player left them. Nothing when it didn't say. */
export async function fetchLeft(owner: Owner, source: WordSource): Promise<[StudyWord[], Left] | undefined> {
  if (source.kind !== 'unit') return [[], {}];
  const unit = { BigId: source.code, SmallId: source.level, MicroId: source.unit };
  const status = { ...unit, GameMode: WordMode.Compose };
  const answer = await patiently(owner, PbServiceManager.wordGameService.MicroStatus, status);
  if (!answer) return;
  const { Words, ...left } = answer.Data;
  return [studyWords(Words.map(({ word, ...rest }) => ({ Word: word, ...rest }))), left];
}
