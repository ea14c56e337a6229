import { GameData } from '../../../core/GameData';

/** The key of a stored film, whose path may begin with the address of the content server. */
export const keyOf = (path: string) => path.replace(`${GameData.ASSETS_URL}/`, '');
