import { wallClock } from '../engine/time/clock';
import { GameData } from './GameData';
import { GUIDE_END } from './state/Guide';
import { storage } from './storage';

/** How long the account can still start over: for an hour after the newbie guide. Then the device forgets about it. */
export function timeToStartOver() {
  const left = Number(storage.getItem(GUIDE_END)) + GameData.ResetEndTime - wallClock.now();
  if (left <= 0) storage.removeItem(GUIDE_END);
  return Math.max(left, 0);
}
