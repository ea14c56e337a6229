/*
 * Marks the newbie gift day with the requested `DetailId` as claimed in the stored data; an
 * unknown day changes nothing.
 */
import { GameData } from '../core/GameData';
import { gifts } from '../net/protocol/gifts';
import { service } from './service';

const CLAIMED = 2;

export class ActivityService extends service(gifts, {
  ActRecAwards(_, { DetailId }) {
    const day = GameData.newbieGiftData?.ActDetails.find((each) => each.DetailId === DetailId);
    if (day) day.RecFlag = CLAIMED;
  },
}) {}
