/** Points to the next level, and how many levels in a row ask for as many. */
const STEPS: [levels: number, points: number][] = [
  [3, 10],
  ...Array.from({ length: 24 }, (_, i): [number, number] => [4, 30 + 20 * i]),
  [4, 540],
  [3, 590],
  [5, 640],
  ...[
    ...[690, 740, 800, 860, 910, 970, 1020, 1090, 1160, 1230, 1300],
    ...[1370, 1450, 1530, 1610, 1690, 1770, 1860, 1950, 2040, 2130, 2220],
  ].map((points): [number, number] => [4, points]),
];

const POINTS = STEPS.flatMap(([levels, points]) => Array<number>(levels).fill(points));

/** Player and pet can't come closer. */
export const CLOSEST = POINTS.length + 1;

/** Points from this level of closeness to the next; those of the last step where there is no next. */
export const pointsToNext = (closeness: number) => POINTS[Math.min(closeness, POINTS.length) - 1];

/** The medal that the closeness earns, 1 to 5; 0 before the first. */
export const closenessMedal = (closeness: number) => Math.min(Math.floor(closeness / 30), 5);

/** What pets like to eat, the best last. */
export const FOODS = [2001, 2002, 2003, 2004, 2005];
