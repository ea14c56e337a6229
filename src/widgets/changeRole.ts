import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import { GameData } from '../core/GameData';
import { prices } from '../core/tables/prices';

/** Asks whether another role is worth its coins, and lets the player choose one; `from` closes then. */
export function changeRole(from: { close(): void }) {
  const { coin, accountId } = GameData.userInfoModule;
  if (!(coin > prices.role.coins)) return Tool.tip('金币不足');
  Tool.confirm(['role', `确认花费${prices.role.coins}金币切换角色吗？`], async () => {
    if (await openScreen('RoleView', accountId)) from.close();
  });
}
