import { GameData } from '../core/GameData';
import type { Label } from '../engine/text/label';
import { MessageManager } from '../net/MessageManager';

type Purse = Record<'eneryTxt' | 'goldTxt', Label>;

/** Keeps on show what the player owns, as long as its owner is there: stamina, coins and diamonds. */
export function showMoney(ui: Purse & { stoneTxt: Label }, owner: object = ui) {
  showCoins(ui, owner);
  keep(owner, () => {
    ui.stoneTxt.text = `${GameData.userInfoModule.diamond}`;
  });
}

/** `showMoney` for screens where something else counts in place of diamonds. */
export function showCoins(ui: Purse, owner: object = ui) {
  keep(owner, () => {
    const { StaminaRecovery, userInfoModule } = GameData;
    ui.eneryTxt.text = `${StaminaRecovery.Stamina}/${StaminaRecovery.StaminaLimit}`;
    ui.goldTxt.text = `${userInfoModule.coin}`;
  });
}

function keep(owner: object, show: () => void) {
  for (const news of ['COIN_DIAMOND_RESPONSE_MSG', 'Account_StaminaChange'] as const)
    MessageManager.addMessage(news, owner, show);
  show();
}
