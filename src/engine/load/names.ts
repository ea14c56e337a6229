import type { AtlasMap, VersionFile } from '../formats';

let versions: VersionFile = {};
let atlases: AtlasMap = {};

export function setVersions(file?: VersionFile | null) {
  versions = file ?? {};
}

export function setAtlases(map?: AtlasMap | null) {
  atlases = map ?? {};
}

/** The file to fetch for a path, with its version in the name. Full addresses stay as they are. */
export const fileOf = (path: string) => versions[path] ?? path;

/** The files that lie right in this folder ("img/task/"), without those packed in its atlas. */
export const singleFilesIn = (folder: string) =>
  Object.keys(versions).filter((path) => path.startsWith(folder) && !path.includes('/', folder.length));

/** Packed pictures live in their atlas; everything else is a file of its own. */
export const homeOf = (path: string) => atlases[path] ?? path;

/** Pictures drawn at twice the design size say so in their file name. */
export const resolutionOf = (path: string) => (fileOf(path).includes('@2x') ? 2 : 1);

/**
 * Names hold Chinese, blanks, "?" and "#": they are encoded once, and what is encoded already stays.
 * A "?" begins a query only where "name=" follows.
 */
export function encodeAddress(path: string) {
  if (/^(data|blob):/i.test(path)) return path;
  const [, host = '', name, query = ''] = /^(https?:\/\/[^/]*)?(.*?)(\?[\w.-]+=.*)?$/is.exec(path) ?? [];
  const encoded = encodeURI(name ?? '').replace(/%25(?=[0-9a-f]{2})/gi, '%');
  return host + encoded.replace(/[?#]/g, encodeURIComponent) + query;
}
