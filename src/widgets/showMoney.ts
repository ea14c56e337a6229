import { GameData } from '../core/GameData';
import type { Label } from '../engine/text/label';
import { follow } from './follow';

type Purse = Record<'eneryTxt' | 'goldTxt', Label>;

/** Keeps on show what the player owns, as long as its owner is there: stamina, coins and diamonds. */
export function showMoney(ui: Purse & { stoneTxt: Label }, owner: object = ui) {
  showCoins(ui, owner);
  follow(owner, ['purse'], () => {
    ui.stoneTxt.text = `${GameData.userInfoModule.diamond}`;
  });
}

/** `showMoney` for screens where something else counts in place of diamonds. */
export function showCoins(ui: Purse, owner: object = ui) {
  follow(owner, ['purse'], () => {
    const { StaminaRecovery, userInfoModule } = GameData;
    ui.eneryTxt.text = `${StaminaRecovery.Stamina}/${StaminaRecovery.StaminaLimit}`;
    ui.goldTxt.text = `${userInfoModule.coin}`;
  });
}
