import { GameData } from '../core/GameData';
import type { Label } from '../engine/text/label';

/** What the player owns: stamina, coins and diamonds. */
export function showMoney(ui: Record<'eneryTxt' | 'goldTxt' | 'stoneTxt', Label>) {
  const { StaminaRecovery, userInfoModule } = GameData;
  ui.eneryTxt.text = `${StaminaRecovery.Stamina}/${StaminaRecovery.StaminaLimit}`;
  ui.goldTxt.text = `${userInfoModule.coin}`;
  ui.stoneTxt.text = `${userInfoModule.diamond}`;
}
