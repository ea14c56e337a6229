import type { Texture } from 'pixi.js';
import { guarded } from '../errors';
import { isDead, type Owner, onRelease } from '../owner';
import { contentOf, resourceFor, stopViewing } from './cache';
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
    const show = () => ready(contentOf(resource, path) as Texture | undefined);
    resource.viewers.add(user);
    shown.set(user, request);
    if (before && before.resource !== resource) stopViewing(before.resource, user);
    if (!resource.loading) show();
    else resource.ready.then(() => shown.get(user) === request && guarded(show));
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
