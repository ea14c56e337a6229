/*
 * Builds the card of a word: its picture, enlarged, in front of a scene that suits it. The scene
 * is looked up first by the word or the largest thing in its picture, and only then by its group.
 * The scene functions get a pair of colours and return markup, and the picture is passed after the
 * scene so that it lies on top.
 */
import type { Group, Word } from '../words';
import { type Drawing, drawing } from './drawing';
import { fittedPieces } from './wordPictures';
import {
  air,
  type Colors,
  confetti,
  daylight,
  dream,
  forest,
  globe,
  HIGH,
  meadow,
  office,
  page,
  sea,
  stage,
  street,
  table,
  WIDE,
} from './wordScenes';

/** The scene behind each group of words, in its colours: light above. */
const SCENES: Record<Group, [draw: (colors: Colors) => string, colors: Colors]> = {
  animals: [meadow, ['#effbe0', '#a9dd77']],
  food: [table, ['#fff1cf', '#ffc46e']],
  body: [stage, ['#ffe9e0', '#ffc2ab']],
  home: [table, ['#fdeedd', '#e6b37c']],
  school: [table, ['#e3f1ff', '#8cc3f5']],
  play: [meadow, ['#fff0f8', '#f9a9cf']],
  travel: [street, ['#eefaff', '#9fc6e8']],
  weather: [air, ['#f2f8ff', '#9fc8f8']],
  people: [stage, ['#fff0e6', '#ffcfa8']],
  doing: [meadow, ['#f4ffe9', '#a3de90']],
  'colours and numbers': [stage, ['#f3ecff', '#cfb8fb']],
  feelings: [stage, ['#fffbdc', '#ffe07a']],
  nature: [forest, ['#effbe0', '#7cc67f']],
  work: [office, ['#fff4e2', '#e0a96d']],
  world: [globe, ['#e3f6ff', '#7cc4f0']],
  mind: [dream, ['#f6f0ff', '#b9a6f2']],
  time: [daylight, ['#fff1e0', '#ffc48a']],
  qualities: [confetti, ['#effdf8', '#a9e6d2']],
  'little words': [page, ['#e2eeff', '#a3c3f3']],
};

/**
 * These three are the very pairs of the table above, so a new colour for animals also recolours
 * the trees and houses further down.
 */
const GREEN = SCENES.animals[1];
const BLUE = SCENES.weather[1];
const INDOORS = SCENES.home[1];
/**
 * With white as the full colour, the ground and the firs of the forest turn white.
 */
const SNOW: Colors = ['#eefaff', '#ffffff'];

/** Words that don't live where their group does, by their own name or that of the largest thing in their picture. */
const ELSEWHERE: [draw: (colors: Colors) => string, colors: Colors, names: string][] = [
  [
    sea,
    BLUE,
    [
      'fish|tropical-fish|blowfish|whale|spouting-whale|shark|dolphin|octopus|squid|jellyfish|seal|crab|starfish|coral',
      'boat|ship|passenger-ship|ferry|sailboat|motor-boat|speedboat|canoe|ring-buoy|anchor',
      'sea|island|beach|swim|seagull|desert-island|person-swimming|person-surfing|dragon-boat',
    ].join('|'),
  ],
  [
    air,
    BLUE,
    [
      'plane|airplane|small-airplane|helicopter|rocket|parachute|hang-glider|flying-saucer|satellite|kite|balloon',
      'bird|fly|bee|honeybee|butterfly|dragonfly',
    ].join('|'),
  ],
  [street, BLUE, 'school'],
  [office, SCENES.work[1], 'lobby|reception'],
  [forest, SNOW, 'ski|skiing|skate|skating'],
  [air, ['#eef2fa', '#b3c3de'], 'guilty|regret'],
  [
    meadow,
    GREEN,
    'tree|flower|leaf|mountain|stone|wood|fire|tent|farm|park|zoo|picnic|house|roof|garden|yard',
  ],
  [
    table,
    INDOORS,
    'eat|drink|sleep|cook|wash|read|write|draw|think|wake up|get up|put on|take off|turn on|turn off|write down|put away|clean up|blow out',
  ],
];

function sceneOf({ word, group, picture }: Word) {
  // Sorts a copy, because sort would reorder the word's own picture, whose order decides what
  // covers what. Of equal sizes the first piece wins; an empty picture gives undefined.
  const [largest] = [...picture].sort((a, b) => b[3] - a[3]);
  // The first row that matches wins, and names must match whole: "fish" finds the sea, "fishing"
  // would not.
  const own = ELSEWHERE.find(([, , names]) =>
    names.split('|').some((name) => name === word || name === largest?.[0]),
  );
  const [draw, colors] = own ?? SCENES[group];
  return draw(colors);
}

/** The picture on a card keeps this far from its rim. */
const RIM = 17;

/** The picture of a word, as large as it can be. */
export function wordCard(word: Word): Drawing {
  // Leaves 51 units free on the left and right and 17 above and below, so 538 by 286 remain. A
  // picture that fills its square is therefore limited by the height and becomes 286 high.
  const room: [number, number] = [WIDE - 6 * RIM, HIGH - 2 * RIM];
  return drawing(WIDE, HIGH, sceneOf(word), fittedPieces(word.picture, WIDE / 2, HIGH / 2, ...room));
}
