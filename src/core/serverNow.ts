import { wallClock } from '../engine/time/clock';
import { GameData } from './GameData';

const DAY = 86_400_000;
const SHANGHAI = 8 * 3_600_000;

/** The time on the server's clock, whatever the device's own one shows. */
export const serverNow = () =>
  new Date(GameData.ServerTime).getTime() + wallClock.now() - GameData.serverTimeHeard;

/** How long the server's day still lasts: it ends at midnight in Shanghai. */
export const leftOfDay = () => DAY - ((serverNow() + SHANGHAI) % DAY);

/** The server's day, or one that many days later: "2025-03-03". */
export const serverDay = (later = 0) =>
  new Date(serverNow() + SHANGHAI + later * DAY).toISOString().slice(0, 10);
