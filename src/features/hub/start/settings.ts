import { GameData } from '../../../core/GameData';
import { storage } from '../../../core/storage';

/** Whether each switch is on for a player who has never touched it. */
const SWITCHES = [
  ['spellOn', true],
  ['yinjieOn', false],
  ['noneOn', false],
  ['onlySoundOn', false],
] as const;

/** How the player wants words to be shown. */
export function readStudySettings() {
  for (const [name, usual] of SWITCHES) {
    const stored = storage.getItem(name);
    Object.assign(GameData, { [name]: stored ? stored !== '0' : usual });
  }
}
