import { GameData } from '../core/GameData';
import { miniGames } from '../net/protocol/miniGames';
import { service } from './service';

/** What the player has won in the phonics games stands with their lessons. */
export class CourseGameService extends service(miniGames, {
  GameList({ Data, RecMedalIdList }) {
    if (!Data) return;
    for (const won of Data) {
      const lesson = GameData.phoincGameData?.find(({ Id }) => Id === Number(won.CourseId));
      if (lesson) lesson.passData = won;
    }
    GameData.RecMedalIdList = RecMedalIdList ?? [];
  },
  GameRecAwards({ Awards: { MedalId } }) {
    GameData.RecMedalIdList.push({ MedalId });
  },
}) {}
