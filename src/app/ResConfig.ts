import { COMBO_PICTURES, FOLDERS_OF_SETS, LISTED_SETS, type SetName } from '../core/tables/preloadSets';
import { free, type LoadItem } from '../engine/load/load';
import { singleFilesIn } from '../engine/load/names';

type PreloadSet = readonly LoadItem[];

const listed: Record<string, PreloadSet | undefined> = LISTED_SETS;
const folders: Record<string, readonly string[] | undefined> = FOLDERS_OF_SETS;

function getResByName(name: SetName): PreloadSet;
function getResByName(name: string): PreloadSet | undefined;
function getResByName(name: string): PreloadSet | undefined {
  return listed[name] ?? (folders[name] && picturesOf(folders[name]));
}

/** What a screen needs in memory before it is made, by the name of its set. */
export const ResConfig = {
  getResByName,

  /** Gives back one load of the set. Files that other screens still use stay. */
  clearResGroup(name: string) {
    for (const { url } of getResByName(name) ?? []) for (const path of [url].flat()) free(path);
  },
};

/** The atlases of the folders, the pictures in them that are too large for an atlas, and the single files. */
function picturesOf(places: readonly string[]): PreloadSet {
  const folders = places.filter((place) => !isFile(place));
  const atlases = folders.map((folder) => `res/atlas/img/${folder}.atlas`);
  const large = folders.flatMap((folder) => singleFilesIn(`img/${folder}/`)).filter(isPicture);
  const items: LoadItem[] = [
    { url: atlases, type: 'atlas' },
    { url: large, type: 'image' },
    { url: places.filter(isFile) },
  ];
  return items.filter(({ url }) => url.length);
}

const isFile = (place: string) => place.includes('.');

const isPicture = (path: string) => /\.(png|jpg)$/.test(path) && !path.startsWith(COMBO_PICTURES);
