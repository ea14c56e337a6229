/*
 * Handles the letters and phonetic symbols that are said aloud one at a time, and the overall
 * progress of the course. The lists join the fixed tables with the scores in player.said and
 * announce to films the video for the first item not yet good enough. A spoken sound arrives as
 * base64 text, is decoded and judged by hearSent, and only then counted with countSound for the
 * same set.
 */
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import type { PhonicsLetter } from '../../src/net/protocol/phonicsKids';
import { countSound, hearSound, letterSet, letters, symbolSet, symbols } from '../player/saidSounds';
import { boardOf, groupFilm, shareRead } from '../rules/letterGroups';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { UNREADABLE } from '../speech/scoreReading';

/** A phone app that doesn't judge recordings itself sends them as base64 text. */
async function hearSent(set: typeof letterSet, id: number, sent: unknown) {
  // Anything but text gives false and never reaches hearSound. A wrong type and a recording
  // without a result therefore end in the same refusal below.
  const heard = typeof sent === 'string' && (await hearSound(set, id, Buffer.from(sent, 'base64')));
  if (!heard) throw new Refusal(UNREADABLE);
  return heard;
}

const letterFilm = (letter: string) => `assets/phonics/letter/${letter}.mp4`;
/** What is seen first of the letters, and of each level of groups. */
const firstFilms = [letterFilm('a'), ...[1, 2, 3, 4, 5].map((level) => groupFilm(boardOf(level)[0].group))];

/** Letters and phonetic symbols, said aloud one at a time. */
export const phonicsKids = {
  'PhonicsKids.Symbol'({ player: { said } }, _fields, { films }) {
    // An id without an entry in said.symbols is told as 0, so the client gets a number in any
    // case.
    const List = symbols.map(({ id, text, url }) => ({
      Id: id,
      Symbol: text,
      Score: said.symbols[id] ?? 0,
      VideoUrl: `assets/phonics/symbol/${url}`,
    }));
    // The list order decides: the first symbol under GOOD_ENOUGH is announced, or undefined when
    // all have reached it.
    films.soonNeeded(List.find(({ Score }) => Score < GOOD_ENOUGH)?.VideoUrl);
    return { Data: { ...symbolSet.progress(said.symbols), List } };
  },

  'PhonicsKids.Letter'({ player: { said } }, _fields, { films }) {
    const List = letters.map(
      ({ id, letter, sound }): PhonicsLetter => ({
        Id: id,
        Upper: letter.toUpperCase(),
        Low: letter,
        Symbol: `[${sound}]`,
        Score: said.letters[id] ?? 0,
        PassFlag: said.letters[id] >= GOOD_ENOUGH ? 1 : 0,
        VideoUrl: letterFilm(letter),
        SpellVideo: `assets/phonics/write/${letter}.mp4`,
      }),
    );
    // PassFlag is the number 1 or 0, so negating it works; a text '0' would count as true and no
    // letter would be found.
    const next = List.find(({ PassFlag }) => !PassFlag);
    // Both films of the letter are announced, the spoken one and the written one. With all letters
    // passed, next is undefined and so are both arguments.
    films.soonNeeded(next?.VideoUrl, next?.SpellVideo);
    return { Data: { ...letterSet.progress(said.letters), List } };
  },

  'PhonicsKids.Passed'({ player: { said, groups } }, _fields, { films }) {
    // The order has to match firstFilms: the letters at index 0, level 1 at index 1, up to level 5
    // at index 5.
    const rates = [
      letterSet.progress(said.letters).FRate,
      ...[1, 2, 3, 4, 5].map((level) => shareRead(groups, level)),
    ];
    // Looks for the first part under 100. Rates of 100, 70 and 0 give index 1, the first film of
    // level 1; a finished course gives -1 and thereby undefined.
    films.soonNeeded(firstFilms[rates.findIndex((rate) => rate < 100)]);
    return { Data: rates };
  },

  'PhonicsKidsLetter.SoundCommit': async ({ player }, { Id, AudioData }) =>
    countSound(player, letterSet, await hearSent(letterSet, Id, AudioData)),

  'PhonicsKidsSymbol.SoundCommit': async ({ player }, { Id, AudioData }) =>
    countSound(player, symbolSet, await hearSent(symbolSet, Id, AudioData)),
} satisfies Handlers;
