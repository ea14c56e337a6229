import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { countSound, hearSound, letterSet, letters, symbolSet, symbols } from '../player/saidSounds';
import { shareRead } from '../rules/letterGroups';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { UNREADABLE } from '../speech/scoreReading';

/** A phone app that doesn't judge recordings itself sends them as base64 text. */
async function hearSent(set: typeof letterSet, id: number, sent: unknown) {
  const heard = typeof sent === 'string' && (await hearSound(set, id, Buffer.from(sent, 'base64')));
  if (!heard) throw new Refusal(UNREADABLE);
  return heard;
}

/** Letters and phonetic symbols, said aloud one at a time. */
export const phonicsKids: Handlers = {
  'PhonicsKids.Symbol': ({ player: { said } }) => ({
    Data: {
      ...symbolSet.progress(said.symbols),
      List: symbols.map(({ id, text, url }) => ({
        Id: id,
        Symbol: text,
        Score: said.symbols[id] ?? 0,
        VideoUrl: `assets/phonics/symbol/${url}`,
      })),
    },
  }),

  'PhonicsKids.Letter': ({ player: { said } }) => ({
    Data: {
      ...letterSet.progress(said.letters),
      List: letters.map(({ id, letter, sound }) => ({
        Id: id,
        Upper: letter.toUpperCase(),
        Low: letter,
        Symbol: `[${sound}]`,
        Score: said.letters[id] ?? 0,
        PassFlag: said.letters[id] >= GOOD_ENOUGH ? 1 : 0,
        VideoUrl: `assets/phonics/letter/${letter}.mp4`,
        SpellVideo: `assets/phonics/write/${letter}.mp4`,
      })),
    },
  }),

  'PhonicsKids.Passed': ({ player: { said, groups } }) => ({
    Data: [
      letterSet.progress(said.letters).FRate,
      ...[1, 2, 3, 4, 5].map((level) => shareRead(groups, level)),
    ],
  }),

  'PhonicsKidsLetter.SoundCommit': async ({ player }, { Id, AudioData }) =>
    countSound(player, letterSet, await hearSent(letterSet, Id, AudioData)),

  'PhonicsKidsSymbol.SoundCommit': async ({ player }, { Id, AudioData }) =>
    countSound(player, symbolSet, await hearSent(symbolSet, Id, AudioData)),
};
