import { storage } from '../core/storage';

/**
 * Results of levels name no level. The screen that starts one notes it down here, with the number of its mode.
 * Reviews and word books note an empty mode: they pass no level.
 */
export function notePlayedLevel(island: number, level: number, mode?: number) {
  storage.setItem('NOW_BIGID', String(island));
  storage.setItem('NOW_SMALLID', String(level));
  if (mode !== undefined) notePlayedMode(mode);
}

export const notePlayedMode = (mode: number | '') => storage.setItem('NOW_MODE', String(mode));

export type PlayedLevel = ReturnType<typeof playedLevel>;

export const playedLevel = () => ({
  island: Number(storage.getItem('NOW_BIGID')),
  level: Number(storage.getItem('NOW_SMALLID')),
  /** Not a number where the mode is empty: 0 is a mode, too. */
  mode: Number.parseInt(storage.getItem('NOW_MODE') ?? '', 10),
});
