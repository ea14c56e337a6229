import type { Texture } from 'pixi.js';
import { guarded } from '../errors';
import { isDead, type Owner, onRelease } from '../owner';
import { wallClock } from '../time/clock';
import { contentOf, dropUnseen, resourceFor, stopViewing } from './cache';
import { type Picture, showAtOnce } from './picture';
import type { Resource } from './resource';

/** The picture that each user shows, or waits for. */
const shown = new Map<Owner, { resource: Resource }>();

/**
 * Gives a user the texture of a path, within this call when it is in memory. A picture that nobody loaded is loaded
 * now; a missing one is `undefined`. Only the newest request of a user counts, and it keeps its picture in memory
 * until the next one (an empty path shows nothing) or until the user is released.
 */
export function showPicture(path: string, user: Owner, ready: (texture: Texture | undefined) => void) {
  const before = shown.get(user);
  if (path && !isDead(user)) {
    const resource = resourceFor(path, 'image');
    const request = { resource };
    resource.viewers.add(user);
    shown.set(user, request);
    if (before && before.resource !== resource) stopViewing(before.resource, user);
    const texture = () => contentOf(resource, path) as Texture<Picture> | undefined;
    const isWanted = () => shown.get(user) === request;
    if (resource.loading)
      resource.ready
        .then(() => (isWanted() ? texture()?.source.show() : undefined))
        .then(() => isWanted() && guarded(() => ready(texture())));
    else {
      const found = texture();
      if (found) showAtOnce(found.source);
      ready(found);
    }
  } else {
    hidePicture(user);
    ready(undefined);
  }
}

/** Gives back what the user shows. */
function hidePicture(user: Owner) {
  const request = shown.get(user);
  if (!request) return;
  shown.delete(user);
  stopViewing(request.resource, user);
}

onRelease(hidePicture);

/** What was brought ahead is given this long to be on the screen, in ms. */
const PATIENCE = 20_000;

function* picturesOf(paths: readonly string[]) {
  for (const resource of paths.map((path) => resourceFor(path))) {
    wallClock.after(PATIENCE, dropUnseen, resource, resource);
    yield* resource.pictures;
  }
}

/**
 * Brings the pictures of loaded files one by one, while there is time. The first frame of a large screen would wait for all
 * of them at once.
 */
export async function bringPictures(paths: readonly string[]) {
  for (const picture of picturesOf(paths)) await picture.show();
}

/** Brings them for somebody who waits. */
export const bringSoon = (paths: readonly string[]) =>
  Promise.all(Array.from(picturesOf(paths), (picture) => picture.show()));
