import { GameData } from '../core/GameData';
import type { Label } from '../engine/text/label';

/** What the player owns: stamina, coins and diamonds, or another thing that counts here. */
export function showMoney(
  ui: Record<'eneryTxt' | 'goldTxt' | 'stoneTxt', Label>,
  third = GameData.userInfoModule.diamond,
) {
  const { StaminaRecovery, userInfoModule } = GameData;
  ui.eneryTxt.text = `${StaminaRecovery.Stamina}/${StaminaRecovery.StaminaLimit}`;
  ui.goldTxt.text = `${userInfoModule.coin}`;
  ui.stoneTxt.text = `${third}`;
}
