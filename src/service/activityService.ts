/*
 * Marks the claimed day of the newbie gift in `GameData`; without that gift or day nothing
 * changes.
 */
import { GameData } from '../core/GameData';
import { activity } from '../net/protocol/activity';
import { service } from './service';

const CLAIMED = 2;

export const activityService = service(activity, {
  ActRecAwards(_, { DetailId }) {
    const day = GameData.newbieGiftData?.ActDetails.find((each) => each.DetailId === DetailId);
    if (day) day.RecFlag = CLAIMED;
  },
});
