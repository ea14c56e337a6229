import { warn } from '../log';
import type { Owner } from '../owner';
import { wallClock } from '../time/clock';
import { Atlas } from './atlas';
import { homeOf } from './names';
import { type Kind, kindOf, Resource } from './resource';

/** How long a picture stays after the last node that showed it, in ms. */
const KEEP = 5000;

const resources = new Map<string, Resource>();
const pinned = new Set<string>();

/** The file that holds this path: read now when it is not there yet. */
export function resourceFor(path: string, kind?: Kind): Resource {
  const home = homeOf(path);
  let resource = resources.get(home);
  if (!resource) {
    resource = new Resource(home, kindOf(home, kind));
    resources.set(home, resource);
  }
  return resource;
}

/** A file that is loaded once more, or for the first time. One that failed before gets another chance. */
export function addLoad(path: string, kind?: Kind): Resource {
  const home = homeOf(path);
  if (resources.get(home)?.missing) resources.delete(home);
  const resource = resourceFor(path, kind);
  resource.loads++;
  return resource;
}

/** What the path stands for in a loaded file: the file's content, or one picture of an atlas. */
export function contentOf({ content, path: home }: Resource, path: string): unknown {
  if (path === home || !(content instanceof Atlas)) return content;
  const texture = content.texture(path.slice(path.lastIndexOf('/') + 1));
  if (!texture) warn(`Picture missing in its atlas: ${path}`);
  return texture;
}

/** The content of a loaded file, nothing when it is not there. */
export function cached<T = unknown>(path: string): T | undefined {
  const resource = resources.get(homeOf(path));
  return resource && (contentOf(resource, path) as T | undefined);
}

export const has = (path: string) => cached(path) !== undefined;

/** Takes back one load. The file goes when nobody else loaded it and no node shows it. */
export function free(path: string) {
  const resource = resources.get(homeOf(path));
  if (!resource) return;
  resource.loads = Math.max(resource.loads - 1, 0);
  dropUnused(resource);
}

/** Keeps a file for the whole run, once it is loaded. */
export function pin(path: string) {
  pinned.add(homeOf(path));
}

export function dropUnused(resource: Resource) {
  const { path, loading, loads, viewers } = resource;
  if (loading || loads || viewers.size || pinned.has(path)) return;
  if (resources.get(path) === resource) resources.delete(path);
  resource.unload();
}

export function stopViewing(resource: Resource, viewer: Owner) {
  if (resource.viewers.delete(viewer) && !resource.viewers.size)
    wallClock.after(KEEP, dropUnseen, resource, resource);
}

/** The pixels of what nobody shows go, also while its file is still loaded. */
export function dropUnseen(resource: Resource) {
  if (!resource.viewers.size) resource.unload();
  dropUnused(resource);
}

export function forgetAll() {
  resources.clear();
  pinned.clear();
}

/** Every file in memory with the number of its users, for the debug panel. */
export const usedFiles = () =>
  [...resources.values()].map(({ path, loads, viewers }) => ({ path, loads, viewers: viewers.size }));
