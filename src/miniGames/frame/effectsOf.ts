import { SoundUtil } from '../../sound/SoundUtil';

/** Plays the effects in the folder of a game by their names. */
export const effectsOf = (folder: string) => (name: string) =>
  SoundUtil.playLocalSound(`sound/smallgame/${folder}/${name}.wav`);
