/*
 * Keeps the two device values on `ChishengManager`, logs them, and reports them for the player's
 * account. Without a known player they are kept but not reported.
 */
import { GameData } from '../../core/GameData';
import { PbServiceManager } from '../../service/PbServiceManager';
import { ChishengManager } from '../recording/ChishengManager';
import { operations } from './operations';

export function hearDevice(DeviceId: string, ChivoxSN: string) {
  Object.assign(ChishengManager, { DeviceId, ChivoxSN });
  operations.nativeLog(`收到信息：${DeviceId}-${ChivoxSN}`);
  const player = GameData.userInfoModule;
  if (player) PbServiceManager.accountService.moniteChivoxSNUp(player.accountId, DeviceId, ChivoxSN);
}
