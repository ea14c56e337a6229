import { GameData } from '../../core/GameData';
import { PbServiceManager } from '../../service/PbServiceManager';
import { GRANTED } from '../../service/Service';

/**
 * Decodes the path of a signed address. What stands behind the first "?" is signed as it is. An address without a host
 * is one of the content server.
 */
function readableAddress(address: string) {
  const [path] = address.split('?', 1);
  const host = path.startsWith('/') ? GameData.ASSETS_URL : '';
  return host + decodeURIComponent(path) + address.slice(path.length);
}

/** Asks for the address of a stored film, that of a course on the CDN. Nothing comes back when there is none. */
export function askForFilm(key: string, done: (address?: string) => void, byCdn = key.includes('course')) {
  PbServiceManager.videoService[byCdn ? 'accountGetOssCdnUrl' : 'accountGetOssUrl'](
    key,
    ({ Code, Data }) => done(Code === GRANTED && Data ? readableAddress(Data.ObjUri) : undefined),
    () => done(),
  );
}
