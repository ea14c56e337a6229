import { ordinaryLevels } from '../../../content/words/levels';
import { classes } from '../../rules/drills';
import { withWorn } from '../newcomers';
import type { PlayerByUnit } from './fromUnits';

type Kept<T> = Record<string, T>;

/** Lessons used to be kept by place, "1-3-2". These words began the units of the first island then, two in a level. */
const FIRST_WORDS =
  'cat hat horse book apple sun ball car eye boy rabbit red banana one chair five hand mother shirt run rice plane lion ' +
  'cloud pencil happy nine black toy light eat tomato frog road flower teacher';

const atPlaces = new Map<string, string>(
  FIRST_WORDS.split(' ').map((word, i) => [`${ordinaryLevels(1)[i >> 1]}-${(i % 2) + 1}`, word]),
);

/** The other islands have got new words since: a player who had come further goes on where they begin. */
function withNewIslands(player: PlayerByUnit): PlayerByUnit {
  if (!Object.keys(player.passes).some((key) => /^1-1-/.test(key))) return player;
  const onFirst = <T>(kept: Kept<T>): Kept<T> =>
    Object.fromEntries(
      Object.entries(kept)
        .filter(([key]) => key.startsWith('1-'))
        .map(([key, value]) => [
          key.replace(/(?<=^1-)\d+-\d+/, (place) => atPlaces.get(place) ?? place),
          value,
        ]),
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
