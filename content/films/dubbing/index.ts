import { cake } from './cake';
import { egg } from './egg';
import { hat } from './hat';
import { hide } from './hide';
import { night } from './night';
import { race } from './race';
import type { Scene } from './Scene';

/** Scenes to dub, by how hard they are, under the names of their films. */
export const grades: { name: string; scenes: Record<string, Scene> }[] = [
  { name: '入门', scenes: { cake, hide, hat } },
  { name: '进阶', scenes: { race, night, egg } },
];

/** The same scenes one by one; grades are counted from 1. */
export const scenesToDub = grades.flatMap(({ scenes }, i) =>
  Object.entries(scenes).map(([name, scene]) => ({ grade: i + 1, name, scene })),
);
