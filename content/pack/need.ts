import { FIRST_PICTURES } from '../../src/core/tables/firstPictures';
import { FOLDERS_OF_SETS, LISTED_SETS } from '../../src/core/tables/preloadSets';
import type { LoadItem } from '../../src/engine/load/load';

export const atlasOf = (folder: string) => `res/atlas/img/${folder}.atlas`;

const listed: (readonly LoadItem[])[] = Object.values(LISTED_SETS);
const folders = Object.values(FOLDERS_OF_SETS).flat();

/** What screens load before they open, about in the order in which a new player meets them. */
const NEEDED = [
  ...['YouSheBiaoTiHei', 'SimHeiBD', 'SimHei'].map((font) => `font/${font}-start.ttf`),
  ...['Loading.scene', ...FIRST_PICTURES],
  ...listed.flat().flatMap(({ url }) => url),
  ...folders.map((place) => (place.includes('.') ? place : atlasOf(place))),
];

const places = new Map([...NEEDED].reverse().map((path, i) => [path, NEEDED.length - i]));

/** How soon a file is needed: the smaller, the sooner. Pictures too large for the atlas of their folder come with it. */
export const placeOf = (path: string) =>
  places.get(path) ?? places.get(atlasOf(path.replace(/^img\/|\/[^/]*$/g, ''))) ?? NEEDED.length + 1;
