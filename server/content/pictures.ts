/*
 * Finds the drawing for the path of a picture file. The path is held against a table of patterns,
 * and what the matching one captures goes to a small lookup beside it. That lookup checks at once
 * whether the word, creature, thing or film is known, and gives back a function without arguments
 * that does the drawing later, or nothing. So asking whether a picture exists stays cheap, and a
 * new kind of picture needs a row in the table and such a lookup.
 */
import { ARENAS } from '../../content/art/arenas';
import { cardOf, isThingCard, monsterCard, thingCard } from '../../content/art/cards';
import { type Drawing, drawing } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { goods } from '../../content/art/goods';
import { letters } from '../../content/art/lettering';
import { medal } from '../../content/art/medal';
import { monsterIcons, petIcons } from '../../content/art/pictures/icons';
import { face, main } from '../../content/art/pictures/main';
import { portrait } from '../../content/art/portrait';
import { wordCard } from '../../content/art/wordCards';
import { wordDrawing } from '../../content/art/wordPictures';
import { scenesToDub } from '../../content/films/dubbing';
import { stillOf } from '../../content/films/dubbing/still';
import { garments } from '../../content/tables/dress';
import { monsterOf } from '../../content/tables/monsters';
import { wordNamed } from '../../content/words/findWord';
import { levelType } from '../../content/words/levels';
import { LevelType } from '../../src/core/rules/levelType';
import { SUITS } from '../../src/core/tables/dressData';
import { bookCover } from './bookCovers';
import { propIcon } from './icons';
import { welcomeNotice } from './notices';
import { lessonCover, letterCard, spellCard } from './phonicsCards';

/**
 * Parts take these in turn by their index modulo three: a fourth part has the first colour again.
 */
const SPLIT = ['#1f7fe0', '#e5483b', '#3f9c24'];

/**
 * A word that is known but has an empty picture gives nothing too, just like an unknown one.
 */
function wordPicture(name: string) {
  const word = wordNamed(name);
  return word?.picture.length ? () => wordCard(word) : undefined;
}

/** The spelling parts of a word beside each other, in colours of their own. */
function splitPicture(name: string) {
  const word = wordNamed(name);
  if (!word) return;
  // Up to 12 characters keep the full 44; beyond that the size shrinks with the length, so 20
  // characters get 560 / 20 = 28.
  const size = Math.min(44, 560 / word.word.length);
  // A dot belongs to the part behind it.
  const fills = word.parts.flatMap((part, i) =>
    Array(part.length + Math.min(i, 1)).fill(SPLIT[i % SPLIT.length]),
  );
  // There is one fill for each character of the joined text, dots included: "sh", "i" and "p" give
  // 2 + 2 + 2 for the six of "sh·i·p". Another separator than a single character would shift the
  // colours.
  const marked = (place: number) => fills[place];
  return () => drawing(400, 64, letters(word.parts.join('·'), 200, 46, size, { font: 'word', marked }));
}

function propPicture(id: string) {
  const icon = propIcon(id);
  return icon && (() => drawing(120, 120, emoji(icon[0], 60, 60, 110.4, icon[1])));
}

const itemPicture = (name: string) => {
  const word = wordNamed(name);
  return word && (() => drawing(240, 240, wordDrawing(word, 120, 120, 220)));
};

/** The monster of an island's level. */
const monster = (island: number, level: number) =>
  monsterIcons[`${monsterOf(island, level, levelType(island, level) === LevelType.FinalReview)}.png`];

/** A pet and its stage ("101-3"), or the monster of an island's level ("2-5"). */
function creature(key: string) {
  const [first, second] = key.split('-').map(Number);
  // Pets go first: the island's monster is only looked up when no pet has this number and stage.
  return petIcons[`${first}_${second}.png`] ?? monster(first, second);
}

/** The picture of a player: the role, or a creature. */
function avatar(key: string) {
  if (!key.includes('-')) return main[`tx_${key}.png`];
  const shown = creature(key);
  // parseInt stops at the hyphen, so "101-3" hands over 101.
  return shown && (() => portrait(Number.parseInt(key, 10), shown()));
}

/** A role in hair that it has bought. */
function faceInHair(role: string, hair: string) {
  // An unknown hair leaves all of these empty instead of throwing, and then no suit matches.
  const { RoleId, DressUpType, Ass = '' } = garments()[hair] ?? {};
  const suit = SUITS.find((name) => Ass.startsWith(`${name}_`));
  // The role comes from the path as text, so it is made a number before the strict comparison.
  return suit && DressUpType === 'Hair' && RoleId === Number(role) ? () => face(role, suit) : undefined;
}

/** The monster of a level on its island, a pet ("101-1"), or a thing. */
function card(name: string) {
  if (isThingCard(name)) return () => thingCard(name);
  // Other names stop here, before they could be split into something that is no number.
  const owner = /^\d+-\d+$/.test(name) && creature(name);
  if (!owner) return;
  const [island, level] = name.split('-').map(Number);
  // Numbers beyond the last arena belong to pets, which get a card without an island.
  if (island > ARENAS.length) return () => cardOf(owner);
  const isGuardian = levelType(island, level) === LevelType.FinalReview;
  return () => monsterCard(owner, island, level % 2 > 0, isGuardian);
}

/** A film to dub. */
function still(name: string) {
  const listed = scenesToDub.find((each) => each.name === name);
  return listed && (() => stillOf(listed.scene));
}

/** What the picture of each family shows. */
const families: [RegExp, (...parts: string[]) => (() => Drawing) | undefined][] = [
  [/^imgs\/words\/(.+)\.jpg$/, wordPicture],
  [/^imgs\/wordSplit\/(.+)\.png$/, splitPicture],
  [/^imgs\/icon\/prop\/(\d+(?:_new)?)\.png$/, (id) => goods(id) ?? propPicture(id)],
  [/^imgs\/icon\/avatar\/([\d-]+)\.png$/, avatar],
  [/^imgs\/icon\/avatar\/(\d+)_(\d+)\.png$/, faceInHair],
  [/^imgs\/icon\/achieve\/(\d+)\.png$/, (id) => () => medal(id)],
  [/^imgs\/newcard\/([\w-]+)\.png$/, card],
  [/^imgs\/notice\/welcome\.png$/, () => welcomeNotice],
  [/^imgs\/bookcover\/([^/]+)\/([^/]+)\.png$/, bookCover],
  [/^imgs\/dubbing\/(\w+)\.png$/, still],
  [/^spell\/(-?[a-z_]+-?)(\d?)\.png$/, spellCard],
  [/^imgs\/26letter\/([A-Z])\.jpg$/, letterCard],
  [/^smallgame\/imgs\/videocover\/(\d+|review2?)\.jpg$/, lessonCover],
  [/^smallgame\/imgs\/words\/(.+)\.png$/, itemPicture],
];

/** The drawing under this path; nothing for a name that nobody knows. */
export function pictureAt(path: string) {
  for (const [pattern, draw] of families) {
    const match = pattern.exec(path);
    // The first pattern that matches decides, even if its lookup finds nothing. The whole match is
    // cut off, so "imgs/icon/avatar/2_31.png" calls faceInHair('2', '31').
    if (match) return draw(...match.slice(1));
  }
}
