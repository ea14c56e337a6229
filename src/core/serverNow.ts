import { wallClock } from '../engine/time/clock';
import { GameData } from './GameData';

/** The time on the server's clock, whatever the device's own one shows. */
export const serverNow = () =>
  new Date(GameData.ServerTime).getTime() + wallClock.now() - GameData.serverTimeHeard;
