import { openScreen } from '../app/openScreen';
import { patiently } from '../app/patiently';
import { GameData } from '../core/GameData';
import { PbServiceManager } from '../service/PbServiceManager';

const FIRST_ISLAND = 1;

/** Opens the world map on the island that is learnt now. Without an answer it stays closed. */
export async function openWorldMap() {
  const { mywordService } = PbServiceManager;
  const current = await patiently(mywordService, mywordService.GetCurrentBigId);
  if (!current) return;
  GameData.setBigID = current.Data?.BigId || FIRST_ISLAND;
  return openScreen('WorldMap');
}
