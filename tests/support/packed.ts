import { readFileSync } from 'node:fs';
import { afterEach } from 'vitest';
import type { AtlasMap, SkeletonFile, VersionFile } from '../../src/engine/formats';
import { Image } from '../../src/engine/image';
import { Skeleton } from '../../src/engine/skeleton/skeleton';
import { music, sounds } from '../../src/engine/sound/sounds';

/**
 * Many names are put together from parts, so that nobody knows them before they are asked for. The test that asks for
 * a picture, a sound, a figure or a move that there isn't fails, and shows where it was asked for.
 */
const faults: Error[] = [];
afterEach(() => {
  const [fault] = faults.splice(0);
  if (fault) throw fault;
});

const read = <File>(path: string): File => JSON.parse(readFileSync(`public/${path}`, 'utf8'));
const files = read<VersionFile>('version.json');
const inAtlases = read<AtlasMap>(files['fileconfig.json']);
/** What servers bring, or the page makes itself. */
const NOT_PACKED = /^(https?:|data:|blob:|\/)/;
const moves = new Map<string, string[]>();

/** `through` is what was called: the fault lies with its caller. */
function note(message: string, through: object) {
  const fault = new Error(message);
  Error.captureStackTrace(fault, through as () => void);
  faults.push(fault);
}

function needFile(path: string, through: object) {
  if (!path || NOT_PACKED.test(path) || path in files || path in inAtlases) return;
  note(`There is no "${path}". Mend its name; or make it in content/, then run npm run pack`, through);
}

function needMove(figure: string, name: string, through: object) {
  if (!(figure in files)) return;
  const known = moves.get(figure) ?? Object.keys(read<SkeletonFile>(files[figure]).animations);
  moves.set(figure, known);
  if (!known.includes(name)) note(`${figure} has no "${name}", only ${known.join(', ')}`, through);
}

/** The files of a node are looked for when they are set. */
function watch<Node extends object>(prototype: Node, key: keyof Node) {
  const { get, set } = Object.getOwnPropertyDescriptor(prototype, key) ?? {};
  const setAndLook = function (this: Node, path: string) {
    needFile(path, setAndLook);
    set?.call(this, path);
  };
  Object.defineProperty(prototype, key, { get, set: setAndLook });
}

watch(Image.prototype, 'skin');
watch(Skeleton.prototype, 'url');
for (const player of [sounds, music]) {
  const play = player.play.bind(player);
  player.play = (path, options) => {
    needFile(path, player.play);
    return play(path, options);
  };
}
const { play } = Skeleton.prototype;
Skeleton.prototype.play = function (name, options) {
  needMove(this.url, name, Skeleton.prototype.play);
  play.call(this, name, options);
};
