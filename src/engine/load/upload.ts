import { type ImageSource, Texture } from 'pixi.js';
import { clock, wallClock } from '../time/clock';
import { Atlas } from './atlas';
import { resourceFor } from './cache';

let upload = (_picture: ImageSource) => {};

/** The surface tells how a picture gets to the graphics card. */
export function uploadBy(way: typeof upload) {
  upload = way;
}

/**
 * Takes loaded pictures to the graphics card one by one, while there is time. The first frame of a large screen would
 * take them all at once, and stand still for it.
 */
export function uploadAhead(paths: readonly string[]) {
  const pictures = paths.flatMap((path) => {
    const { content } = resourceFor(path);
    if (content instanceof Atlas) return content.sources;
    return content instanceof Texture ? [content.source] : [];
  });
  for (const [i, picture] of pictures.entries()) clock.afterFrames(2 * i + 1, send, picture, picture);
}

/** The card soon lets go of what isn't drawn. What was brought ahead is given this long to be drawn first. */
const KEEP = 20_000;

function send(picture: ImageSource) {
  if (picture.destroyed) return;
  picture.autoGarbageCollect = false;
  wallClock.after(KEEP, letGo, picture, picture);
  upload(picture);
}

function letGo(picture: ImageSource) {
  picture.autoGarbageCollect = true;
}
