/*
 * Asks whether to put on the purchase and adds a small hero to that same dialog. The dialog is
 * looked up right after it is asked for; if it isn't found, the question goes without the hero.
 */
import type { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import type { PropDataModule } from '../../core/records/prop';
import { hasSkin } from '../../core/tables/skinSuits';
import { assign } from '../../engine/assign';
import { GameNode } from '../../engine/node';
import { screens } from '../../engine/stack';
import { Hero } from '../../widgets/Hero';

/** The player stands beside the question, in what was just bought. */
export function askToWear(bought: PropDataModule, wear: () => void) {
  Tool.confirm(['wear', '购买成功，是否立即穿戴？'], wear);
  const question = screens.find<ConfirmDialog>('ConfirmDialog');
  if (!question) return;
  const { msgTxt } = question;
  const stand = assign(new GameNode(), { x: 116, y: 246, scale: 0.42 });
  msgTxt.parent?.addChild(stand);
  // Moves the text aside for the hero.
  msgTxt.x += 62;
  const hero = new Hero(stand);
  const isSkin = !hero.tryOn(bought);
  // What `tryOn` turns down is tried as a skin, but only if one exists for the player's role.
  if (isSkin && hasSkin(GameData.accountInfoModule.roleId, bought.propId)) hero.trySkin(bought.propId);
}
