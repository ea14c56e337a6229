import { named, num, op, reply, text } from './schema';
import { recording, type SpeechScore } from './speech';

/** Words of a level that were read aloud. */
export const reading = {
  gameSoundCommit: named(
    'Game_SoundCommit',
    op('WordGame.SoundCommit', { Word: text, ...recording }, reply<SpeechScore>()),
  ),
  soundScoreCommit: op(
    'WordGame.SoundScoreCommit',
    { Word: text, ...recording, Score: num },
    reply<SpeechScore>(),
  ),
};
