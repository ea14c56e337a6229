import { PropEnum } from '../../src/core/PbConst';
import { looks } from '../../src/core/rules/looks';
import { roleSkeleton, slotsToEmpty } from '../../src/core/rules/outfit';
import { skinSuits } from '../../src/core/tables/skinSuits';
import { WingIdToAni } from '../../src/core/tables/WingIdToAni';
import { smallPets } from '../skeletons/creatures/smallPets';
import { type Figure, portrait } from '../skeletons/figure';
import { roles } from '../skeletons/roles/roles';
import { openWings, SMALL_WINGS, WINGS } from '../skeletons/roles/wings';
import { garments } from '../tables/dress';
import { avatarFrame } from './avatarFrames';
import { type Drawing, drawing, group } from './drawing';
import { dreamHouse, dreamHouseIds } from './dreamHouses';
import { fragments } from './fragments';
import { privilegeCoinIcon } from './treasures';
import { trophy } from './trophies';

type Draw = () => Drawing;

const SIZE = 120;

let figures: Record<string, Figure> | undefined;
const figureNamed = (name: string): Figure | undefined => {
  figures ??= { ...roles(), ...smallPets() };
  return figures[name];
};

/** A figure, or only some places of it, as large as the picture allows. */
const framed =
  (figure: Figure, shown: (place: string) => boolean): Draw =>
  () => {
    const hidden = figure.places.filter(({ name }) => !shown(name)).map(({ name }) => [name, null]);
    const place = { x: 400, y: 680, scale: 2.6 / Math.abs(figure.bones[0].scaleX ?? 1) };
    return {
      ...drawing(800, 800, group(place, portrait(figure, Object.fromEntries(hidden)))),
      fills: SIZE,
    };
  };

const wings =
  (kind: (typeof WINGS)[number]): Draw =>
  () =>
    drawing(SIZE, SIZE, group({ x: SIZE / 2, y: 72, scale: 0.44 }, openWings(kind, 1)));

/** A piece of clothing as it hangs on its role, a face on its head. */
function garment(id: string): Draw | undefined {
  const worn = garments()[id];
  if (!worn) return;
  const slots = worn.Ass.split(',');
  // One glove says enough; both hang far apart.
  if (worn.DressUpType === 'Gloves') slots.length = 1;
  // Hair hangs in a heap without a head.
  const under = { Face: ['plaits', 'face', 'hair'], Hair: ['face'] }[worn.DressUpType] ?? [];
  const shown = [...under, ...slots];
  return framed(figureNamed(roleSkeleton(worn.RoleId)) as Figure, (place) => shown.includes(place));
}

const NEVER_SHOWN = ['shadow', 'blink', 'book', 'letter0', 'letter1', 'letter2'];

/** A whole suit, on the first role that has it, or on another one. */
export function costume(skin: number, role = skinSuits[skin]?.roles[0]): Draw | undefined {
  if (!role) return;
  const face = Object.values(garments()).find((each) => each.RoleId === role && each.DressUpType === 'Face');
  const skeleton = roleSkeleton(role);
  const hidden = slotsToEmpty(skeleton, { Skin: skin, Face: Number(face?.PropId) }, garments());
  return framed(figureNamed(skeleton) as Figure, (place) => ![...NEVER_SHOWN, ...hidden].includes(place));
}

function magicPet(id: number): Draw | undefined {
  const figure = figureNamed(looks.getMochongSkById(id) ?? '');
  return figure && framed(figure, (place) => place !== 'shadow');
}

/**
 * Things that can be worn or kept, as they look in the game: wings, clothes, skins, houses, magic pets, frames and
 * finds by id.
 */
export function goods(id: string): Draw | undefined {
  const number = Number(id);
  if (number in WingIdToAni) return wings(WINGS[Number(WingIdToAni[number]) - 1]);
  if (number - 1001 in SMALL_WINGS) return wings(SMALL_WINGS[number - 1001]);
  if (number >= 1100 && number < 1200) return costume(number);
  if (number >= 3000 && number < 3300) return magicPet(number);
  if (dreamHouseIds.includes(number)) return () => ({ ...dreamHouse(number), fills: SIZE });
  if (number === PropEnum.Prop999) return () => privilegeCoinIcon(SIZE);
  return avatarFrame(id) ?? fragments[id] ?? trophy(id) ?? garment(id);
}
