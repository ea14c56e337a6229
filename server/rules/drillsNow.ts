import type { TrainingMode } from '../../src/core/rules/trainingMode';
import { classes, type Drill, withGame } from './drills';
import { firstNow } from './firstWords';
import { unitNow } from './shelf';

const classOf = new Map(classes.flatMap(({ key, words }) => words.map(({ word }) => [word, key] as const)));

/** Classes used to be kept under their names: "动物 3". */
const classNamed = new Map(classes.map(({ key, name }) => [name, key]));
/** Two themes have got one class more since, behind their first one. */
const grown = (name: string) =>
  name.replace(/^(玩乐|出行) (\d+)$/, (_, theme, nr) => `${theme} ${nr === '1' ? 1 : Number(nr) + 1}`);

/**
 * The name under which a training is kept now: a class, or a unit of a book, as in "词屿分级 一年级上 red". `isOld`: the
 * player was kept when these two themes were smaller.
 */
export function drillNow(key: string, isOld: boolean) {
  const [, word] = /^分类 (.+)$/.exec(key) ?? [];
  if (word) return classOf.get(firstNow(word)) ?? key;
  const ofClass = classNamed.get(isOld ? grown(key) : key);
  return ofClass ?? key.replace(/^(\S+ \S+) (.+)$/, (_, book, unit) => unitNow(book, unit).join(' '));
}

type ByMode = Partial<Record<TrainingMode, number>>;

function better(choose: typeof Math.max, a: ByMode, b: ByMode): ByMode {
  const joined = { ...a, ...b };
  for (const mode of Object.keys(joined) as unknown as TrainingMode[])
    joined[mode] = choose(a[mode] ?? b[mode] ?? 0, b[mode] ?? a[mode] ?? 0);
  return joined;
}

/** Two trainings that have become one. */
export const joinDrills = (a: Drill, b: Drill): Drill => ({
  times: a.times + b.times,
  right: better(Math.max, a.right, b.right),
  best: better(Math.min, a.best, b.best),
  fastest: [...a.fastest, ...b.fastest]
    .sort(([, at], [, later]) => at - later)
    .reduce<Drill['fastest']>((kept, [time, at]) => withGame(kept, time, at), []),
});
