/**
 * The engine's own file formats: what the content packer writes and the loader reads. All are JSON.
 * Pictures are drawn at twice the design size; the file name then carries "@2x", and sizes in the game are halved.
 */

/** "version.json": path as the game knows it -> file to fetch, with its version (and perhaps "@2x") in the name. */
export type VersionFile = Record<string, string>;

/** "fileconfig.json": path of a packed picture -> path of its atlas ("res/atlas/img/dialog.atlas"). */
export type AtlasMap = Record<string, string>;

/** "res/atlas/img/FOLDER.atlas". Numbers are pixels of the page. */
export interface AtlasFile {
  /** Pages, as paths of their own in the version file. */
  pages: string[];
  /** By file name without the folder. */
  frames: Record<string, AtlasFrame>;
}

export interface AtlasFrame {
  page: number;
  x: number;
  y: number;
  w: number;
  h: number;
  /** Only for a trimmed picture: its place in the full picture, and the size of the full one. */
  trim?: { x: number; y: number; w: number; h: number };
}

/** "*.sk": a skeleton; the picture with its parts lies beside it as ".png". Lengths are design units, angles degrees. */
export interface SkeletonFile {
  /** Region of the picture in its pixels: x, y, width, height. */
  parts: Record<string, [number, number, number, number]>;
  /** Parents come before their children. The first one is the root. */
  bones: SkeletonBone[];
  /** In drawing order. */
  slots: SkeletonSlot[];
  /** Other parts for some slots, by the name of the skin. */
  skins?: Record<string, Record<string, string>>;
  animations: Record<string, SkeletonAnimation>;
}

export interface SkeletonBone {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

/** Shows one part with its centre at `x`, `y` of the bone. Without a `part` it is empty until a skin fills it. */
export interface SkeletonSlot {
  name: string;
  bone: string;
  part?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SkeletonAnimation {
  /** Milliseconds. */
  duration: number;
  /** By bone. Values are added to the bone's own (scales are multiplied). */
  bones?: Record<string, Partial<Record<'x' | 'y' | 'rotation' | 'scaleX' | 'scaleY', SkeletonKey[]>>>;
  /** By slot. */
  slots?: Record<string, { alpha?: SkeletonKey[]; part?: [time: number, part: string | null][] }>;
  /** Sounds to play on the way, when asked for. */
  sounds?: [time: number, path: string][];
}

/** A value at a time; the way to the next key is smooth unless `way` says otherwise. */
export type SkeletonKey = [time: number, value: number, way?: 'linear' | 'jump'];

/** "*.ani": pictures in order and the clips made of them. The first clip is played when none is named. */
export interface FrameAnimationFile {
  /** Milliseconds a picture. */
  interval: number;
  clips: Record<string, string[]>;
}

/** "*.part": particles. Pairs are ranges to draw from; `size`, `alpha` and `color` go from the first to the second. */
export interface ParticleFile {
  picture: string;
  /** Particles a second. */
  rate: number;
  /** At most alive at once. */
  max: number;
  life: [number, number];
  speed: [number, number];
  /** Degrees, clockwise from the right. */
  angle: [number, number];
  gravity?: number;
  spin?: [number, number];
  size: [number, number];
  alpha?: [number, number];
  color?: [string, string];
  /** Half width and half height of the area that particles start in. */
  area?: [number, number];
}
