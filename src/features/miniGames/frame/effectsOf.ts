import { GameData } from '../../../core/GameData';
import { SoundUtil } from '../../../sound/SoundUtil';

/** Plays the effects in the folder of a game by their names. */
export const effectsOf = (folder: string) => (name: string) =>
  SoundUtil.playLocalSound(`sound/smallgame/${folder}/${name}.wav`);

const GIRLS = { yes: 'DD_yeah', goodjob: 'DD_goodjob', hit: 'DD_hit' };

/** The calls of the player's figure in a game whose folder has these voices. */
export const callsOf = (folder: string) => (call: keyof typeof GIRLS) =>
  effectsOf(folder)(GameData.accountInfoModule.roleId === 102 ? GIRLS[call] : `AM_${call}`);
