/*
 * Prepares a face once and gives back a function that tells its look at any time. The picture is
 * loaded beforehand, so only the mouth, and the breath in the side view, are worked out anew for
 * each moment.
 */
import type { SKRSContext2D } from '@napi-rs/canvas';
import { breath } from './breath';
import { type Face, namesIn } from './Film';
import { FACE, faceFront, mouthFront } from './faceFront';
import { faceSide } from './faceSide';
import { HEAD, headSide } from './headSide';
import { type Box, type Look, painted } from './look';
import { mouthIn } from './mouths';
import type { Timed } from './timetable';

/** Gives how a face looks at a time. It says with its mouth whatever is said in its steps. */
export async function faceOnStage(name: string, { face, x, y, size }: Face, steps: Timed[]) {
  const own = steps.filter(({ who }) => namesIn(who).includes(name));
  const mouthAt = mouthIn(own);
  const { image } = await painted(face === 'front' ? faceFront : headSide);
  // The face's x and y are its centre, the box counts from its top left corner.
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
    // Clips before the pen is moved and scaled, so that the head is cut off at the rounded card.
    pen.clip();
    pen.translate(4, 4);
    pen.scale(0.97, 0.97);
    pen.drawImage(image, -HEAD / 2, -HEAD / 2, HEAD, HEAD);
    faceSide(pen, mouthAt(time));
    if (isHeard) breath(pen, mouthAt(time), time);
  };
  return (time: number): Look => {
    const isHeard = own.some(({ voice }) => voice && time >= voice.from && time < voice.to);
    // While a voice is heard the time itself is the state, so every moment counts as new, as the
    // breath depends on time. Otherwise equal mouths give equal text.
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
