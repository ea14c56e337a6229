import { GameData } from '../../core/GameData';
import { originOf } from '../../net/origin';

/** Where recordings are judged; `path` begins with "/audio/". */
export const speechAddress = (path: string) =>
  originOf('http', GameData.SOCEKT_URL, GameData.WEB_PORT) + path;
