import { GameData } from './GameData';
import type { channelData } from './tables/channelData';

/** Whether the game was given out through one of these channels. */
export const isChannel = (...names: (keyof typeof channelData)[]) =>
  names.some((name) => Number(GameData.channelId) === GameData.channelData[name]);
