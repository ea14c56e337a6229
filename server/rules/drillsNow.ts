import { wordClasses } from '../../content/words/books/classes';
import type { TrainingMode } from '../../src/core/rules/trainingMode';
import { classes, type Drill, withGame } from './drills';
import { firstNow } from './firstWords';
import { unitNow } from './shelf';

const classOf = new Map(
  wordClasses.flatMap(({ entries }, i) => entries.map(({ name }) => [name, classes[i].key] as const)),
);

/** The name under which a training is kept now: a class, or a unit of a book, as in "词屿分级 一年级上 red". */
export function drillNow(key: string) {
  const [, word] = /^分类 (.+)$/.exec(key) ?? [];
  if (word) return classOf.get(firstNow(word)) ?? key;
  return key.replace(/^(\S+ \S+) (.+)$/, (_, book, unit) => unitNow(book, unit).join(' '));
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
