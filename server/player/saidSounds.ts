import { letterSymbols } from '../../content/sounds/scores/gameVoices';
import { GOOD_ENOUGH, soundsRight } from '../../src/core/rules/spokenWell';
import { symbolVideos } from '../../src/core/rules/symbolVideos';
import { chartSymbols } from '../../src/core/tables/symbolChart';
import { Refusal } from '../socket/Refusal';
import { judgeSound } from '../speech/judges';
import type { Reader } from '../speech/Upload';
import type { Player } from './Player';

/** Best scores by the number of what was said. */
export type BestScores = Record<number, number>;

export const letters = Object.entries(letterSymbols).map(([letter, sound], i) => ({
  id: i + 1,
  letter,
  sound,
}));

export const symbols = chartSymbols.flatMap(({ id, text, isVowel }) =>
  symbolVideos
    .filter((video) => Number(video.id) === id)
    .map(({ phonetic, url }) => ({ id, text, isVowel, sound: phonetic, url })),
);

/** In percent; 100 only when nothing is left. */
const share = (best: BestScores, of: { id: number }[], isDone: (score: number) => boolean) =>
  Math.floor((100 * of.filter(({ id }) => isDone(best[id] ?? 0)).length) / of.length);

const [vowels, consonants] = [true, false].map((kind) => symbols.filter(({ isVowel }) => isVowel === kind));

export interface SoundSet<Progress> {
  /** Where the player's best scores are. */
  name: keyof Player['said'];
  sounds: { id: number; sound: string }[];
  progress(best: BestScores): Progress;
}

export const letterSet: SoundSet<{ FRate: number }> = {
  name: 'letters',
  sounds: letters,
  // A letter opens the way to the next level as soon as it was said.
  progress: (best) => ({ FRate: share(best, letters, (score) => score >= GOOD_ENOUGH) }),
};

export const symbolSet: SoundSet<{ FRate: number; YRate: number }> = {
  name: 'symbols',
  sounds: symbols,
  progress: (best) => ({
    FRate: share(best, consonants, soundsRight),
    YRate: share(best, vowels, soundsRight),
  }),
};

/** How well a sound of the set was said. Nothing when the recording can't be read. */
export async function hearSound({ sounds }: SoundSet<unknown>, id: number, file: Buffer, reader: Reader) {
  const asked = sounds.find((each) => each.id === id);
  if (!asked) throw new Refusal('没有这个发音');
  const score = await judgeSound(file, asked.sound, reader);
  return score === undefined ? undefined : { id, score };
}

export type HeardSound = NonNullable<Awaited<ReturnType<typeof hearSound>>>;

/** Keeps the best score. `AudioUrl` is where the player can hear itself. */
export function countSound<Progress>(
  player: Player,
  { name, progress }: SoundSet<Progress>,
  { id, score }: HeardSound,
  AudioUrl = '',
) {
  player.timesRead++;
  const best = player.said[name];
  best[id] = Math.max(best[id] ?? 0, score);
  return { Phone: { SuggestedScore: score, AudioUrl }, ...progress(best) };
}
