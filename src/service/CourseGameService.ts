/*
 * Attaches each star record to its lesson and keeps the medal list, which grows by one with each
 * award received.
 */
import { GameData } from '../core/GameData';
import { miniGames } from '../net/protocol/miniGames';
import { service } from './service';

/** The player's stars in the phonics games stand with their lessons. */
export class CourseGameService extends service(miniGames, {
  GameList({ Data, RecMedalIdList }) {
    if (!Data) return;
    for (const won of Data) {
      // `Id` is compared strictly, so a `CourseId` that came as the text "12" must become 12
      // first.
      const lesson = GameData.phoincGameData?.find(({ Id }) => Id === Number(won.CourseId));
      if (lesson) lesson.passData = won;
    }
    // An empty list stands in for a missing one, because `GameRecAwards` pushes onto it.
    GameData.RecMedalIdList = RecMedalIdList ?? [];
  },
  GameRecAwards({ Awards: { MedalId } }) {
    GameData.RecMedalIdList.push({ MedalId });
  },
}) {}
