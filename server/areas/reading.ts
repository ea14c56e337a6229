import { readAloud } from '../player/readAloud';
import type { Answers } from '../socket/handlers';
import { hearSent } from '../speech/hearSent';
import { judgeReading } from '../speech/judges';

/** Words of a level that were read aloud. */
export const reading = {
  async 'WordGame.SoundCommit'(session, { Word, AudioData }) {
    return readAloud(session, Word, await hearSent(AudioData, (file) => judgeReading(file, Word)));
  },

  'WordGame.SoundScoreCommit': (session, { Word, Score }) => readAloud(session, Word, { Score }),
} satisfies Answers<'reading'>;
