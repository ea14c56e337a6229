import { GameData } from '../core/GameData';
import { load } from '../engine/load/load';

/** The lessons of the phonics course, which its games need too. They are loaded once. */
export async function courseData() {
  if (GameData.phoincGameData?.length) return;
  const courses = await new Promise<typeof GameData.phoincGameData>((done) =>
    load('json/course_game.json', { done }),
  );
  GameData.phoincGameData = courses?.sort((a, b) => a.Id - b.Id);
}
