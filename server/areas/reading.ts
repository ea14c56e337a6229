import { readAloud } from '../player/readAloud';
import type { Answers } from '../socket/handlers';
import { hearSent } from '../speech/hearSent';
import { judgeReading } from '../speech/judges';

/** Words of a level that were read aloud. */
export const reading = {
  async 'WordGame.SoundCommit'(session, { Word, AudioData }) {
    const { Score, PhoneScore } = await hearSent(AudioData, (file) => judgeReading(file, Word));
    return readAloud(session, Word, Score, { PhoneScore });
  },

  'WordGame.SoundScoreCommit': (session, { Word, Score }) => readAloud(session, Word, Score),
} satisfies Answers<'reading'>;
