import { GameData } from '../../core/GameData';
import { originOf } from '../../net/origin';

/** Where recordings are judged; `path` begins with "/audio/". */
export function speechAddress(path: string) {
  const host = GameData.SOCEKT_URL.replace(/^wss?:\/\/|\/+$/g, '');
  return originOf('http', host, GameData.WEB_PORT) + path;
}
