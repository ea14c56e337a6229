import { GameData } from '../core/GameData';
import type { Label } from '../engine/text/label';
import { MessageManager } from '../net/MessageManager';

type Purse = Record<'eneryTxt' | 'goldTxt', Label>;

/** Keeps on show what the player owns: stamina, coins and diamonds. */
export function showMoney(ui: Purse & { stoneTxt: Label }) {
  showCoins(ui);
  keep(ui, () => {
    ui.stoneTxt.text = `${GameData.userInfoModule.diamond}`;
  });
}

/** `showMoney` for screens where something else counts in place of diamonds. */
export function showCoins(ui: Purse) {
  keep(ui, () => {
    const { StaminaRecovery, userInfoModule } = GameData;
    ui.eneryTxt.text = `${StaminaRecovery.Stamina}/${StaminaRecovery.StaminaLimit}`;
    ui.goldTxt.text = `${userInfoModule.coin}`;
  });
}

/** Calls `show` as long as the screen is there. */
function keep(ui: Purse, show: () => void) {
  for (const news of ['COIN_DIAMOND_RESPONSE_MSG', 'Account_StaminaChange'] as const)
    MessageManager.addMessage(news, ui, show);
  show();
}
