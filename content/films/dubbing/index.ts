import { type Fault, type Found, faultsIn } from '../../slips';
import { filmFaults } from '../filmFaults';
import { readFilm } from '../readFilm';
import type { Scene } from './Scene';

/** Scenes to dub, by how hard they are. Each has a file of its name, and a film. */
const GRADES = { 入门: ['cake', 'hide', 'hat'], 进阶: ['race', 'night', 'egg'] };

function sceneFaults(scene: Scene): Fault[] {
  const said = scene.script.flatMap(({ says }) => says ?? []);
  return faultsIn([
    ...filmFaults(scene),
    !scene.title && ['没有标题', 'has no title'],
    !said.length && [
      '没有可以配音的话，要有人说英语',
      'has nothing to dub: somebody has to say something in English',
    ],
    ...said.map(
      (text, i): Found => said.indexOf(text) < i && [`“${text}”说了两遍`, `"${text}" is said twice`],
    ),
  ]);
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
