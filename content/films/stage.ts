/*
 * Keeps one canvas for a whole film and repaints only the places that changed. Everything is
 * loaded first and becomes a function from a time to a look; each turn compares the states of
 * these looks with those of the turn before. Looks measure in units of the stage, while the boxes
 * handed out are in pixels of the canvas. As each turn is compared with the last, the caller has
 * to read the boxes of every turn, or its copy of the picture falls behind.
 */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { valueAt } from '../../src/engine/skeleton/pose';
import { pop } from '../skeletons/motion';
import { type Film, namesIn, type Thing } from './Film';
import { faceOnStage } from './face';
import { type Box, type Look, painted } from './look';
import { petOnStage } from './pet';
import { PIXELS, place, SHARP } from './places';
import { sheetOnStage } from './sheet';
import { drawThing } from './things';
import type { Timed } from './timetable';

export interface Stage {
  canvas: Canvas;
  /** Paints the picture at a time, and tells in pixels where it differs from the last one. */
  turnTo(time: number): Box[];
}

export async function openStage({ place: where, cast = {} }: Film, steps: Timed[]): Promise<Stage> {
  const [ground, actors, things] = await Promise.all([
    painted(() => place(where)),
    Promise.all(
      Object.entries(cast).map(([name, role]) => {
        if ('pet' in role) return petOnStage(name, role, steps);
        return 'face' in role ? faceOnStage(name, role, steps) : sheetOnStage(name, role, steps);
      }),
    ),
    Promise.all(thingsIn(steps).map((shown) => thingOnStage(shown, steps))),
  ]);
  const canvas = createCanvas(PIXELS.width, PIXELS.height);
  const pen = canvas.getContext('2d');
  pen.imageSmoothingQuality = 'medium';
  pen.drawImage(ground.image, 0, 0);
  let last: (Look | undefined)[] = [];
  let isNew = true;
  return {
    canvas,
    turnTo(time) {
      const now = [...actors, ...things].map((lookAt) => lookAt(time));
      // The lists keep their order, so an index means the same look in both turns. One box spans
      // the old and the new place, which also wipes away what moved or vanished.
      const changed = now.flatMap((look, i) =>
        look?.state === last[i]?.state ? [] : inside(look?.box, last[i]?.box),
      );
      last = now;
      for (const box of changed) {
        // The clip keeps the repainting within the box, so that neighbours which are drawn again
        // don't paint over their own soft edges outside it.
        pen.save();
        pen.beginPath();
        pen.rect(...box);
        pen.clip();
        pen.drawImage(ground.image, ...box, ...box);
        // Whatever reaches into the box was wiped with it and is painted again, in the same order,
        // so things stay in front of actors.
        for (const look of now)
          if (look && inside(look.box).some((own) => touch(own, box))) {
            pen.save();
            pen.scale(SHARP, SHARP);
            look.paint(pen);
            pen.restore();
          }
        pen.restore();
      }
      const everything: Box[] = [[0, 0, PIXELS.width, PIXELS.height]];
      // The first turn reports the whole canvas, as nobody has read the ground yet.
      const boxes = isNew ? everything : changed;
      isNew = false;
      return boxes;
    },
  };
}

const touch = ([left, top, width, height]: Box, [x, y, wide, high]: Box) =>
  left < x + wide && x < left + width && top < y + high && y < top + height;

/** The parts of the boxes that lie on the stage, in whole pairs of pixels: two share their colour in a film. */
function inside(...boxes: (Box | undefined)[]): Box[] {
  const there = boxes.filter((box) => !!box);
  // Left and top round down, right and bottom up: 101 units are 134.67 pixels and become 134 or
  // 136. `Pixels` counts its pairs from the corner of a box, so odd corners would shift the
  // colours.
  const pairs = (value: number, round: (value: number) => number, most: number) =>
    Math.min(Math.max(round((value * SHARP) / 2) * 2, 0), most);
  const x = pairs(Math.min(...there.map(([left]) => left)), Math.floor, PIXELS.width);
  const y = pairs(Math.min(...there.map(([, top]) => top)), Math.floor, PIXELS.height);
  const right = pairs(Math.max(...there.map(([left, , width]) => left + width)), Math.ceil, PIXELS.width);
  const bottom = pairs(Math.max(...there.map(([, top, , height]) => top + height)), Math.ceil, PIXELS.height);
  // A box wholly beyond an edge shrinks to nothing and gives no part.
  return x < right && y < bottom ? [[x, y, right - x, bottom - y]] : [];
}

/** A thing, and the seconds in which it is there. */
interface Shown {
  name: string;
  thing: Thing;
  from: number;
  to: number;
}

function thingsIn(steps: Timed[]) {
  const things: Shown[] = [];
  for (const { from, shows = {}, hides } of steps) {
    const gone = [...namesIn(hides), ...Object.keys(shows)];
    // Only what is still there ends now. A thing hidden at 5 keeps that end when its name is shown
    // again at 8. This comes before the new things are added, or they would end as they begin.
    for (const shown of things) if (gone.includes(shown.name) && shown.to > from) shown.to = from;
    for (const [name, thing] of Object.entries(shows))
      things.push({ name, thing, from, to: Number.POSITIVE_INFINITY });
  }
  return things;
}

/**
 * In milliseconds, while HOPS is in seconds.
 */
const APPEARS = 320;
const HOPS = 0.7;

/** The thing pops up, and hops when somebody points at it. */
async function thingOnStage({ name, thing, from, to }: Shown, steps: Timed[]) {
  const { image, width, height } = await painted(() => drawThing(thing));
  const hops = steps.filter(({ points }) => namesIn(points).includes(name));
  return (time: number): Look | undefined => {
    if (time < from || time >= to) return;
    const since = (time - (hops.findLast((step) => step.from <= time)?.from ?? 0)) / HOPS;
    const isHopping = hops.length > 0 && since >= 0 && since < 1;
    // Two hops in 0.7 seconds, the second lower: about 23 units high, then 16.
    const lift = isHopping ? Math.abs(Math.sin(since * Math.PI * 2)) * (1 - since * 0.5) : 0;
    const scale = valueAt(pop(0, APPEARS), (time - from) * 1000, 1) * (1 + lift * 0.08);
    const [wide, high] = [width * scale, height * scale];
    const box: Box = [thing.x - wide / 2, thing.y - lift * 26 - high / 2, wide, high];
    // The box says all about how a thing looks, so one that rests has the same state and isn't
    // painted anew.
    return { state: box.join(), box, paint: (pen) => pen.drawImage(image, ...box) };
  };
}
