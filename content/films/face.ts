import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Face } from './Film';
import { FACE, faceFront, mouthFront } from './faceFront';
import { faceSide } from './faceSide';
import { type Box, type Look, painted } from './look';
import { mouthIn } from './mouths';
import { namesIn, type Timed } from './timetable';

/** Gives how a face looks at a time. It says with its mouth whatever is said in its steps. */
export async function faceOnStage(name: string, { face, x, y, size }: Face, steps: Timed[]) {
  const own = steps.filter(({ who }) => namesIn(who).includes(name));
  const mouthAt = mouthIn(own);
  const { image } = await painted(faceFront);
  const box: Box = [x - size / 2, y - size / 2, size, size];
  const paintFront = (pen: SKRSContext2D, time: number) => {
    pen.drawImage(image, -FACE / 2, -FACE / 2, FACE, FACE);
    mouthFront(pen, mouthAt(time));
  };
  const paintSide = (pen: SKRSContext2D, time: number, isHeard: boolean) => {
    pen.beginPath();
    pen.roundRect(-FACE / 2 + 4, -FACE / 2 + 4, FACE - 8, FACE - 8, 50);
    pen.fillStyle = '#f2fbff';
    pen.fill();
    pen.clip();
    pen.translate(30, 8);
    faceSide(pen, mouthAt(time), isHeard, time);
  };
  return (time: number): Look => {
    const isHeard = own.some(({ voice }) => voice && time >= voice.from && time < voice.to);
    return {
      state: isHeard ? `${time}` : Object.values(mouthAt(time)).join(),
      box,
      paint(pen) {
        pen.translate(x, y);
        pen.scale(size / FACE, size / FACE);
        if (face === 'front') paintFront(pen, time);
        else paintSide(pen, time, isHeard);
      },
    };
  };
}
