import { GameData } from '../core/GameData';
import { load } from '../engine/load/load';

const read = <Table>(path: string) => new Promise<Table | undefined>((done) => load<Table>(path, { done }));

/** The islands colour their words by this table; it may have been lost at the start. */
export async function wordTable() {
  if (GameData.wsData) return;
  const table = await read<typeof GameData.wsData>('json/ws.json');
  if (table) GameData.wsData = table;
}

/** The lessons of the phonics course, which its games need too. They are loaded once. */
export async function courseData() {
  if (GameData.phoincGameData?.length) return;
  const courses = await read<typeof GameData.phoincGameData>('json/course_game.json');
  GameData.phoincGameData = courses?.sort((a, b) => a.Id - b.Id);
}
