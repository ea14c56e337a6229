import { bosses } from '../../skeletons/creatures/bosses';
import { pets } from '../../skeletons/creatures/pets';
import { type Figure, portrait } from '../../skeletons/figure';
import { chief as chiefPieces } from '../../skeletons/films/chief';
import { moods, talking } from '../../skeletons/films/isles';
import { kingPieces } from '../../skeletons/films/king';
import { WORDS, wordMonster } from '../../skeletons/films/words';
import { thing as figureOf, type Piece } from '../../skeletons/rigs/thing';
import { group, tag } from '../drawing';

/** People of the opening film, as they stand in the pages of the book. */

const still = (pieces: Record<string, Piece>, more = {}) => figureOf({ shownAt: 1, pieces, more, clips: {} });

interface Pose {
  scale?: number;
  turn?: number;
  /** The pet looks the other way. */
  flip?: boolean;
}

const posed = (x: number, y: number, { scale = 1, turn, flip }: Pose, body: string) =>
  group({ x, y, scale, scaleX: flip ? -scale : scale, turn }, body);

/** The old chief, 260 high, his feet at x, y. */
export const chief = (x: number, y: number, pose: Pose = {}, more: Record<string, null> = {}) =>
  posed(x, y, pose, portrait(still(chiefPieces([0, 0])), { chiefBlink: null, ...more }));

let ages: Record<string, Figure> | undefined;

/** A pet in one of its six ages ("huli01"), about 185 high, its feet at x, y. */
export function pet(name: string, x: number, y: number, pose: Pose = {}, eyes = 'eyes-open') {
  ages ??= pets();
  return posed(x, y, pose, portrait(ages[name], { eyes }));
}

/** A pet so near that its eyes are all that counts: they are at x, y. */
export function petEyes(name: string, x: number, y: number, scale: number) {
  ages ??= pets();
  const bones = new Map(ages[name].bones.map((bone) => [bone.name, bone]));
  let [left, top] = [0, 0];
  for (let bone = bones.get('eyes'); bone; bone = bones.get(bone.parent ?? '')) {
    left = left * (bone.scaleX ?? 1) + (bone.x ?? 0);
    top = top * (bone.scaleY ?? 1) + (bone.y ?? 0);
  }
  return pet(name, x - left * scale, y - top * scale, { scale });
}

/** A pet that puts up its paw. */
export function eagerPet(name: string, x: number, y: number, pose: Pose = {}) {
  ages ??= pets();
  const figure = ages[name];
  const bones = figure.bones.map((bone) =>
    bone.name === 'armR' ? { ...bone, x: 38, y: -58, rotation: -152, scaleX: 1.25, scaleY: 1.5 } : bone,
  );
  // The head would cover the paw.
  const arm = figure.places.filter((place) => place.name === 'armR');
  const places = [...figure.places.filter((place) => place.name !== 'armR'), ...arm];
  return posed(x, y, pose, portrait({ ...figure, bones, places }, { eyes: 'eyes-glad' }));
}

/** The king of the deep as he rises: 470 high from his crown, with empty hands. */
export const king = (x: number, y: number, pose: Pose = {}) =>
  posed(x, y, pose, portrait(bosses().Zhangyu, { tool: null, shadow: null }));

/** Parts that the king holds up out of the water: "feeler" or "trident", and his open mouth: "maw". */
export const kingPart = (name: 'feeler' | 'trident' | 'maw', x: number, y: number, pose: Pose = {}) =>
  posed(x, y, pose, kingPieces()[name].part?.draw() ?? '');

/**
 * A word with a face and two legs: "cake", "fish", "sun", "tree" or "moon". One of these words has forgotten what it
 * is.
 */
export function wordy(word: string, x: number, y: number, pose: Pose = {}) {
  const [text, colors] = WORDS.find(([text]) => text === word) ?? ['?', FORGETFUL];
  return posed(x, y, pose, wordMonster(text, colors).draw());
}

const FORGETFUL: [string, string] = ['#d3b8ff', '#8f6ae0'];

/** The forgetful word knows again what it is. */
export const happyWordy = (x: number, y: number) =>
  posed(
    x,
    y,
    {},
    wordMonster('', FORGETFUL).draw() +
      tag('path', { d: 'M-15 2 Q0 8 15 2 Q13 22 0 22 Q-13 22 -15 2 Z', fill: '#7a2233' }) +
      tag('path', { d: 'M-8 17 Q0 11 8 17 Q5 22 0 22 Q-5 22 -8 17 Z', fill: '#ff8a98' }),
  );

type Isle = Parameters<typeof talking>;

/** An island with a face, 300 wide, its ground at x, y. */
export const isle = (x: number, y: number, scale: number, ground: Isle[3], things: Isle[4], afraid = false) =>
  group(
    { x, y, scale },
    portrait(
      still(talking('isle', [0, 0], 1, ground, things), moods),
      afraid ? { 'isle-mouth': 'frightened' } : {},
    ),
  );
