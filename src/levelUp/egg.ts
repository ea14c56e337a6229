import { GameData } from '../core/GameData';
import { MessageManager } from '../net/MessageManager';

/** The egg cracks at the first of these levels, and hatches at the second; by its state. */
const MILESTONES = [3, 5];

/** Lets the egg catch up with its player, who may have passed several levels at once. Whether it has moved. */
export function eggGrowsTo(level: number) {
  const before = GameData.eggState;
  // The hub moves it on, by one state each time.
  while (level >= (MILESTONES[GameData.eggState] ?? Number.POSITIVE_INFINITY)) {
    const { eggState } = GameData;
    MessageManager.sendMessage('updateEgg');
    if (GameData.eggState === eggState) break;
  }
  return GameData.eggState !== before;
}
