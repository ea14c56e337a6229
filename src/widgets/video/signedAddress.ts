import { GameData } from '../../core/GameData';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';

/**
 * Decodes the path of a signed address. What stands behind the first "?" is signed as it is. An address without a host
 * is one of the content server.
 */
function readableAddress(address: string) {
  const [path] = address.split('?', 1);
  const host = path.startsWith('/') ? GameData.ASSETS_URL : '';
  return host + decodeURIComponent(path) + address.slice(path.length);
}

/** The address of a stored film, on the CDN for films of a course; nothing when there is none. */
export async function filmAddress(owner: Owner, ObjKey: string, byCdn = ObjKey.includes('course')) {
  const { videoService } = PbServiceManager;
  const ask = byCdn ? videoService.accountGetOssCdnUrl : videoService.accountGetOssUrl;
  const film = (await ask(owner, { ObjKey }))?.Data;
  return film && readableAddress(film.ObjUri);
}
