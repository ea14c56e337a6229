import { type Drawing, drawing, fade, group, tag } from '../art/drawing';
import type { Colors } from '../art/wordScenes';
import * as scenes from '../art/wordScenes';

/** The stage of all films. */
export const [WIDE, HIGH] = [960, 540];
/** Where pets stand. */
export const GROUND = 490;

/** Pixels of a film for each unit of its stage: 1280 x 720 fill the usual screen. */
export const SHARP = 4 / 3;
export const PIXELS = { width: WIDE * SHARP, height: HIGH * SHARP };

/** Sand before the sea, to stand on. */
const beach = (sand: Colors) =>
  scenes.sea() +
  tag('path', {
    d: 'M0 262 Q120 236 320 250 T640 240 V320 H0 Z',
    fill: fade(sand),
    stroke: '#fff',
    'stroke-width': 7,
    'stroke-opacity': 0.8,
  });

const PLACES = {
  meadow: [scenes.meadow, ['#effbe0', '#a9dd77']],
  park: [scenes.meadow, ['#fff0f8', '#f9a9cf']],
  beach: [beach, ['#fff3c4', '#f7d489']],
  sky: [scenes.air, ['#f2f8ff', '#9fc8f8']],
  home: [scenes.table, ['#fdeedd', '#e6b37c']],
  school: [scenes.table, ['#e3f1ff', '#8cc3f5']],
  street: [scenes.street, ['#eefaff', '#9fc6e8']],
  forest: [scenes.forest, ['#effbe0', '#7cc67f']],
  dream: [scenes.dream, ['#f6f0ff', '#b9a6f2']],
  stage: [scenes.stage, ['#fffbdc', '#ffe07a']],
} satisfies Record<string, [draw: (colors: Colors) => string, colors: Colors]>;

export type PlaceName = keyof typeof PLACES;

export const isPlace = (name: string) => Object.hasOwn(PLACES, name);

/** A scene as large as the stage; things at its sides are cut off. */
export function place(name: PlaceName): Drawing {
  const [draw, colors] = PLACES[name];
  const scale = HIGH / scenes.HIGH;
  const body = group({ x: (WIDE - scenes.WIDE * scale) / 2, scale }, draw(colors));
  return { ...drawing(WIDE, HIGH, body), scale: SHARP };
}
