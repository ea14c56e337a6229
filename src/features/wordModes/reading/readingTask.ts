/*
 * Builds the speech task for one word and picks the service by whether a textbook unit came with
 * it. Both branches return the same shape, an upload target and two ways to commit, so the caller
 * need not know which service answers. One commit sends recorded audio; the other sends a finished
 * test with its score and hands that test back beside the answer.
 */
import { GameData } from '../../../core/GameData';
import type { TextbookUnit } from '../../../core/rules/wordPlay/sources';
import type { Owner } from '../../../engine/owner';
import type { SpeechScore } from '../../../net/protocol/speech';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { SpeechTest, Task } from '../../../widgets/speaking/task';

/** How a word was read, and what the phone app's speech test says of its sounds. */
export type WordScore = SpeechScore & { test?: SpeechTest };

/** A word to read aloud; without a `unit` of a textbook it is one of an island. */
export function readingTask(asker: Owner, Word: string, unit?: TextbookUnit): Task<WordScore> {
  return { text: Word, ...(unit ? ofTextbook(asker, Word, unit) : ofIsland(asker, Word)) };
}

type Ways = Omit<Task<WordScore>, 'text'>;

/**
 * A missing score passes through as it is, so a failed commit doesn't turn into an object that
 * holds only a test.
 */
const withTest = (score: SpeechScore | undefined, test: SpeechTest) => score && { ...score, test };

function ofIsland(asker: Owner, Word: string): Ways {
  const { gameService } = PbServiceManager;
  const word = { Word, MemberToken: GameData.MEMBER_TOKEN };
  return {
    upload: { path: '/audio/word/game', fields: { Word } },
    commit: (AudioData) => gameService.gameSoundCommit(asker, { ...word, AudioData }),
    commitTest: async (AudioData, Score) =>
      withTest(await gameService.soundScoreCommit(asker, { ...word, AudioData, Score }), AudioData),
  };
}

function ofTextbook(asker: Owner, Word: string, { TypeName, BookName, Grade, Unit }: TextbookUnit): Ways {
  const { mywordService } = PbServiceManager;
  // Just these four fields go into the requests, whatever else the unit object carries.
  const place = { TypeName, BookName, Grade, Unit };
  return {
    upload: { path: '/audio/classification', fields: { Word, ...place } },
    commit: (AudioData) => mywordService.SoundCommit(asker, { ...place, Word, AudioData }),
    commitTest: async (AudioData, Score) =>
      withTest(await mywordService.soundScoreCommit(asker, { ...place, Word, AudioData, Score }), AudioData),
  };
}
