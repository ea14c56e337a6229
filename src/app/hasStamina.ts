import { GameData } from '../core/GameData';
import { MODE_COST } from '../core/rules/wordMode';
import { openScreen } from './openScreen';

/** Whether the player can begin a word mode. A player with too little stamina is offered more. */
export function hasStamina() {
  const isEnough = Number(GameData.StaminaRecovery.Stamina) >= MODE_COST;
  if (!isEnough) openScreen('AddLiveDialog');
  return isEnough;
}
