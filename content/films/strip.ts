/**
 * Moments of a film, to look at: `npx tsx content/films/strip.ts letter/a` draws them into "shots/film.png" and leaves
 * the film itself beside it. Names are those of `index.ts`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import { rootFolder } from '../pack/paths';
import { films } from '.';
import { makeFilm } from './make';
import { HIGH, WIDE } from './places';
import { openStage } from './stage';
import { lengthOf, timetable } from './timetable';

const MOMENTS = Number(process.env.MOMENTS ?? 16);
const COLUMNS = 4;
const SMALL = 0.5;

const [name = 'welcome'] = process.argv.slice(2);
const film = films()[name]?.();
// An unknown name leaves `film` undefined. `process.exit` has the type never, so TypeScript takes
// `film` as defined from here on.
if (!film) {
  console.error(`There is no film "${name}". There are ${Object.keys(films()).join(', ')}`);
  process.exit(1);
}
const steps = await timetable(film);
for (const { from, to, who = '', says, tells, sounds, sings } of steps)
  console.log(
    `${from.toFixed(2)} to ${to.toFixed(2)}  ${who.padEnd(8)}${says ?? tells ?? sounds ?? sings?.join(' ') ?? ''}`,
  );

const stage = await openStage(film, steps);
const sheet = createCanvas(WIDE * SMALL * COLUMNS, HIGH * SMALL * Math.ceil(MOMENTS / COLUMNS));
const pen = sheet.getContext('2d');
// The sheet is half as large as the moments laid out on it, so the places below stay in stage
// units and shrink here.
pen.scale(SMALL, SMALL);
for (let i = 0; i < MOMENTS; i++) {
  // Each moment is the middle of its share of the film: with 16 moments of a film of 32 s, the
  // first is at 1 s, the next at 3 s and the last at 31 s.
  stage.turnTo((lengthOf(steps) * (i + 0.5)) / MOMENTS);
  pen.drawImage(stage.canvas, WIDE * (i % COLUMNS), HIGH * Math.floor(i / COLUMNS), WIDE, HIGH);
}
const target = join(rootFolder, 'shots', 'film');
mkdirSync(join(rootFolder, 'shots'), { recursive: true });
writeFileSync(`${target}.png`, sheet.toBuffer('image/png'));

/**
 * `cpuUsage` counts microseconds of processor time, hence 1e6 below; given `before`, it returns
 * the difference, so drawing the sheet is not counted.
 */
const before = process.cpuUsage();
const made = await makeFilm(film);
writeFileSync(`${target}.mp4`, made);
const { user, system } = process.cpuUsage(before);
const work = ((user + system) / 1e6).toFixed(1);
console.log(`${lengthOf(steps).toFixed(1)} s, ${(made.length / 1024).toFixed(0)} KB, ${work} s of work`);
