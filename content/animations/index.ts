/*
 * Names, for each animation file, the pictures it plays in order, and sets the values of the
 * particle effects. Small helpers turn a count or a list of steps into picture paths, the two
 * tables sort these by file and clip, and `files` adds the endings and merges both into one map
 * from path to content. No picture is drawn here. Step counts and letter names come from
 * `frames.ts` where it exports them; the 10 steps of the level-up effect and the 4 of the ring are
 * written out in both files and have to change together.
 */
import { petAnimationSteps } from '../../src/core/tables/petAnimationSteps';
import type { FrameAnimationFile, ParticleFile } from '../../src/engine/formats';
import type { Files } from '../files';
import { BURST_STEPS, type BURSTS, FRAMED_WINGS, LETTERS, letterPicture, WING_STEPS } from './frames';

/**
 * Steps count from 1, as the file names do: a count of 3 calls `path` with 1, 2 and 3. A count of
 * 0 gives an empty list.
 */
const pictures = (count: number, path: (step: number) => string) =>
  Array.from({ length: count }, (_, i) => path(i + 1));

/**
 * The name must be a key of `BURSTS`, because `frames.ts` draws one folder per key: `boom` gives
 * `img/animate/boom/1.png` up to `8.png`.
 */
const burst = (name: keyof typeof BURSTS) =>
  pictures(BURST_STEPS, (step) => `img/animate/${name}/${step}.png`);

const race = (name: string) => pictures(3, (step) => `img/smallgmae/racegame/${name}${step}.png`);

/** The halo behind each new friend: its 13 pictures are numbered 0, 2, 4 ... 22 and 23. */
const halo = (letter: string) =>
  [...pictures(12, (step) => String(step * 2 - 2)), '23'].map((step) => `img/role/${letter}${step}.png`);

/**
 * Steps may repeat, which holds a picture longer or comes back to it without another file: 1, 1,
 * 1, 2, 2, 1 uses two pictures for six frames.
 */
const letter = (name: string, ...steps: number[]) =>
  steps.map((step) => `img/animate/letters/${letterPicture(name, step)}`);

/** What a pet throws, and how it bursts on the monster; pets of the last stage need no such show. */
const attack = (model: string) => [
  [`throw${model}`, pictures(5, (step) => `img/wordGame/${model}_${step}.png`)],
  ...Object.entries(petAnimationSteps[Number(model)])
    .filter(([, steps]) => steps > 0)
    .map(([stage, steps]) => [
      `hit${model}_${stage}`,
      pictures(steps, (step) => `img/icon/petHit/${model}_${stage}_image${step}.png`),
    ]),
];

/**
 * Keys are paths without their ending. `attack` returns several pairs of clip name and pictures
 * for one model, so `flatMap` joins these lists by one level and leaves the pairs whole for
 * `fromEntries`. Clip names such as `a_idle` and `A_idle` may differ by case alone, since they are
 * keys inside one file and not file names.
 */
const CLIPS: Record<string, FrameAnimationFile> = {
  'animate/pethalo': { interval: 90, clips: { pet101: halo('g'), pet102: halo('h'), pet103: halo('l') } },
  'animate/wings1': {
    interval: 110,
    clips: Object.fromEntries(
      FRAMED_WINGS.map((wing) => [
        `ani${wing}`,
        pictures(WING_STEPS, (step) => `img/frameAnimate/wings${wing}-${step}.png`),
      ]),
    ),
  },
  'animate/petLevelUp': {
    interval: 80,
    clips: { ani: pictures(10, (step) => `img/petInfo/effect_5129_${String(step).padStart(2, '0')}.png`) },
  },
  'animate/petAttack': {
    interval: 50,
    clips: Object.fromEntries(Object.keys(petAnimationSteps).flatMap(attack)),
  },
  'animate/GatherAnimation': {
    interval: 110,
    clips: { ani1: burst('gather'), ani2: burst('gather'), ani3: burst('gather') },
  },
  'animate/lettersound/letter': {
    interval: 160,
    clips: Object.fromEntries(
      LETTERS.flatMap((name) => [
        [`${name}_idle`, letter(name, 1, 1, 1, 2, 2, 1)],
        [`${name}_active`, letter(name, 1, 3, 1, 3, 1, 3, 1)],
      ]),
    ),
  },
  'house/PetSelectAni': {
    interval: 100,
    clips: { ani: pictures(4, (step) => `img/animate/ring/ring${step}.png`) },
  },
  'smallgame/biggungame/doorAni': { interval: 120, clips: { ani: burst('wind') } },
  'smallgame/biggungame/smokeAni': { interval: 70, clips: { ani: burst('smoke') } },
  'smallgame/biggungame/boomAni': { interval: 70, clips: { ani: burst('boom') } },
  'smallgame/biggungame/attackAni': { interval: 70, clips: { ani: burst('hit') } },
  'smallgame/racegame/fireAni': { interval: 60, clips: { ani: race('jet') } },
  'smallgame/racegame/speedAni': { interval: 60, clips: { ani: race('wind') } },
  'smallgame/jumpgrid/FailAni': {
    interval: 90,
    clips: { boom: burst('boom'), poison: burst('poison'), wind: burst('wind') },
  },
  'smallgame/runninggame/blockEffect': {
    interval: 70,
    clips: { ani1: burst('leaves'), ani2: burst('stones'), ani3: burst('hit') },
  },
};

/**
 * `putin` uses this object as it is and `win` copies it. A change to `picture`, `gravity` or
 * `spin` therefore reaches both, while the other values are replaced in `win`.
 */
const stars: ParticleFile = {
  picture: 'img/animate/particles/star.png',
  rate: 40,
  max: 80,
  life: [700, 1500],
  speed: [90, 260],
  angle: [200, 340],
  gravity: 260,
  spin: [-180, 180],
  size: [0.9, 0.3],
  alpha: [1, 0],
};

/**
 * In `win` the spread has to come first, so that the values after it replace those of `stars`.
 */
const PARTICLES: Record<string, ParticleFile> = {
  /** Rain from above. */
  'animate/win': {
    ...stars,
    rate: 60,
    max: 160,
    area: [640, 40],
    angle: [0, 180],
    speed: [20, 160],
    life: [1500, 2600],
    size: [1.8, 0.9],
    alpha: [1, 0.3],
  },
  'smallgame/lettergame/putin': stars,
};

/**
 * Turns `animate/win` with `part` into `animate/win.part`. The ending also keeps a clip and a
 * particle file of the same path from overwriting each other.
 */
const ended = (files: Record<string, object>, ending: string) =>
  Object.entries(files).map(([path, file]) => [`${path}.${ending}`, file]);

/** Pictures that follow each other, and particles. */
export const files = (): Files => Object.fromEntries([...ended(CLIPS, 'ani'), ...ended(PARTICLES, 'part')]);
