import { lessonsAt, levelType } from '../../content/words/levels';
import { DEEP_SEA } from '../../src/core/rules/islandProgress';
import { LevelType } from '../../src/core/rules/levelType';
import { classes } from '../rules/drills';
import type { PlayerByUnit } from './fromUnits';
import { withWorn } from './newcomers';

type Kept<T> = Record<string, T>;

/** Lessons used to be kept by place: "1-3-2", or with the mode "1-3-2-7". */
function lessonPlace(key: string) {
  const [island, level, unit] = key.split('-').map(Number);
  const isLesson = island < DEEP_SEA && unit > 0 && levelType(island, level) === LevelType.Ordinary;
  return isLesson ? { island, level, unit } : undefined;
}

/**
 * Since then the first island has kept its words, but for one unit. On the others there are new ones, which nobody has learnt
 * yet: a player who had come further goes on where they begin.
 */
function withNewIslands(player: PlayerByUnit): PlayerByUnit {
  if (!Object.keys(player.passes).some(lessonPlace)) return player;
  const onFirst = <T>(kept: Kept<T>): Kept<T> =>
    Object.fromEntries(
      Object.entries(kept).flatMap(([key, value]) => {
        if (!key.startsWith('1-')) return [];
        const { level = 0, unit = 0 } = lessonPlace(key) ?? {};
        const lesson = lessonsAt(1, level)[unit - 1];
        const name = lesson ? key.replace(/^1-\d+-\d+/, `1-${lesson.entries[0].name}`) : key;
        return [[name, value]];
      }),
    );
  const now = { ...player, passes: onFirst(player.passes), records: onFirst(player.records) };
  return now.furthest[0] > 1 ? { ...now, furthest: [1, 25], island: Math.min(now.island, 2) } : now;
}

/** Classes of training used to be kept under their names: "动物 3". */
const classNamed = new Map(
  classes.map(({ series, name, entries: [{ name: first }] }) => [name, `${series} ${first}`]),
);

/** Two themes have got one class more since, behind their first one. */
const grown = (name: string) =>
  name.replace(/^(玩乐|出行) (\d+)$/, (_, theme, nr) => `${theme} ${nr === '1' ? 1 : Number(nr) + 1}`);

/** Players used to be kept without the number of their form: only the shape of each field tells how old it is. */
export function fromEarlyForms({
  collected = [],
  ...kept
}: PlayerByUnit & { collected?: string[] }): PlayerByUnit {
  const player = withNewIslands(kept);
  // This field came when classes of training had just grown.
  const isBeforeGrowth = !player.won;
  const drillNamed = (key: string) => classNamed.get(isBeforeGrowth ? grown(key) : key) ?? key;
  return {
    ...player,
    drills: Object.fromEntries(Object.entries(player.drills).map(([key, drill]) => [drillNamed(key), drill])),
    // The own face used to be kept as a picture, which stayed when role and hair changed.
    headPortrait: player.headPortrait.includes('-') ? player.headPortrait : '',
    // Collected words used to have no time.
    collection: { ...Object.fromEntries(collected.map((word) => [word, 0])), ...player.collection },
    // Worn things used to lie in no bag.
    props: withWorn(player),
  };
}
