import { guarded } from '../errors';
import type { Remove } from '../events';
import type { AtlasMap, VersionFile } from '../formats';
import { isDead, type Owner, onRelease } from '../owner';
import { addLoad, contentOf, dropUnused, forgetAll } from './cache';
import { type Files, readFrom } from './files';
import { setAtlases, setVersions } from './names';
import type { Kind } from './resource';

export { cached, free, has, pin } from './cache';

export interface LoadItem {
  url: string | readonly string[];
  type?: Kind;
}

export type What = string | LoadItem | readonly (string | LoadItem)[];

interface LoadOptions<Content> {
  /** Called once at the end, with the content of a single path (JSON is parsed) or nothing when that failed. */
  done?: (content: Content | undefined) => void;
  /** The part of the files that is done, 0 to 1, and the bytes of all files as far as known. */
  progress?: (part: number, bytes: number) => void;
  /** Once the owner is released, nothing is told any more. */
  owner?: Owner;
}

const running = new Set<{ owner?: Owner }>();

onRelease((owner) => {
  for (const run of running) if (run.owner === owner) running.delete(run);
});

/**
 * Loads files, each of which stays until `free` takes this load back. Never ends within the call; a missing file counts
 * as done. The returned function silences the load.
 */
export function load<Content = unknown>(what: What, options: LoadOptions<Content> = {}): Remove {
  const { owner, progress, done } = options;
  const paths = pathsOf(what);
  const resources = paths.map(([path, kind]) => addLoad(path, kind));
  const run = { owner };
  if (!owner || !isDead(owner)) running.add(run);
  let ready = 0;
  const oneMore = () => {
    const part = ++ready / resources.length;
    const bytes = resources.reduce((sum, { size }) => sum + size, 0);
    if (progress && running.has(run)) guarded(() => progress.call(owner, part, bytes));
  };
  Promise.all(resources.map((resource) => resource.arrival().then(oneMore))).then(() => {
    const content = paths.length === 1 ? contentOf(resources[0], paths[0][0]) : undefined;
    if (running.delete(run) && done) guarded(() => done.call(owner, content as Content | undefined));
    // Files that were freed while they were still loading.
    for (const resource of resources) dropUnused(resource);
  });
  return () => running.delete(run);
}

function pathsOf(what: What): [path: string, kind?: Kind][] {
  if (typeof what === 'string') return [[what]];
  if (!('url' in what)) return what.flatMap(pathsOf);
  return [what.url].flat().map((path) => [path, what.type]);
}

/** The first two files of all. Each counts as empty when it cannot be loaded. */
export function loadVersions(done: () => void) {
  load<VersionFile>('version.json', {
    done(versions) {
      setVersions(versions);
      done();
    },
  });
}

export function loadAtlasMap(done: () => void) {
  load<AtlasMap>('fileconfig.json', {
    done(map) {
      setAtlases(map);
      done();
    },
  });
}

/** Reads from somewhere else, and forgets all that was read before. */
export function setFiles(files: Files) {
  readFrom(files);
  forgetAll();
  setVersions();
  setAtlases();
}
