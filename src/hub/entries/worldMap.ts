import { GameData } from '../../core/GameData';
import { load } from '../../engine/load/load';
import { PbServiceManager } from '../../service/PbServiceManager';
import { openScreen } from '../../util/openScreen';
import { Tool } from '../../util/Tool';

const FIRST_ISLAND = 1;

/** Opens the world map on the island that is learnt now. Without an answer it stays closed. */
export async function openWorldMap() {
  Tool.showLoading();
  const answered = await currentIsland();
  Tool.hiedLoading();
  if (answered) await openScreen('WorldMap');
}

const currentIsland = () =>
  new Promise<boolean>((answered) =>
    PbServiceManager.mywordService.GetCurrentBigId(
      (current) => {
        GameData.setBigID = current?.BigId || FIRST_ISLAND;
        answered(true);
      },
      () => answered(false),
    ),
  );

/** The islands colour their words by this table; it may have been lost at the start. */
export const wordTable = () =>
  new Promise<void>((there) => {
    if (GameData.wsData) return there();
    load<typeof GameData.wsData>('json/ws.json', {
      done(table) {
        if (table) GameData.wsData = table;
        there();
      },
    });
  });
