import { wallClock } from '../engine/time/clock';
import { GameData } from './GameData';
import { GUIDE_END } from './state/Guide';
import { storage } from './storage';

/** Siblings share a device: under this key the device keeps whose guide ended last. */
const GUIDE_ACCOUNT = 'guideEndAccount';

const playersId = () => String(GameData.userInfoModule.accountId);

/** From now on the account can start over for an hour. */
export function openResetWindow() {
  storage.setItem(GUIDE_END, String(wallClock.now()));
  storage.setItem(GUIDE_ACCOUNT, playersId());
}

/** How long the account can still start over: for an hour after the newbie guide. Then the device forgets about it. */
export function timeToStartOver() {
  const left = Number(storage.getItem(GUIDE_END)) + GameData.ResetEndTime - wallClock.now();
  if (left <= 0) storage.removeItem(GUIDE_END);
  return storage.getItem(GUIDE_ACCOUNT) === playersId() ? Math.max(left, 0) : 0;
}
