import { filmFaults } from '../filmFaults';
import { readFilm } from '../readFilm';
import type { Scene } from './Scene';

/** Scenes to dub, by how hard they are. Each has a file of its name, and a film. */
const GRADES = { 入门: ['cake', 'hide', 'hat'], 进阶: ['race', 'night', 'egg'] };

function sceneFaults(scene: Scene) {
  const said = scene.script.flatMap(({ says }) => says ?? []);
  return [
    ...filmFaults(scene),
    ...(scene.title ? [] : ['has no title']),
    ...(said.length ? [] : ['has nothing to dub: somebody has to say something in English']),
    ...said.filter((text, i) => said.indexOf(text) < i).map((text) => `"${text}" is said twice`),
  ];
}

/** Grades are counted from 1. */
const listed = Object.values(GRADES).flatMap((names, i) =>
  names.map(async (name) => {
    const scene = await readFilm(`dubbing/${name}`, sceneFaults);
    return scene ? [{ grade: i + 1, name, scene }] : [];
  }),
);

export const grades = Object.keys(GRADES);
export const scenesToDub = (await Promise.all(listed)).flat();
