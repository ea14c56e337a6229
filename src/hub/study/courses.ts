import { GameData } from '../../core/GameData';
import { load } from '../../engine/load/load';

/** The lessons of the phonics course, which its games need too. They are loaded once. */
export const courseData = () =>
  new Promise<void>((there) => {
    if (GameData.phoincGameData?.length) return there();
    load<typeof GameData.phoincGameData>('json/course_game.json', {
      done(courses) {
        GameData.phoincGameData = courses?.sort((a, b) => a.Id - b.Id);
        there();
      },
    });
  });
