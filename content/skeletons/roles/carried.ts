import { emoji } from '../../art/emoji';
import type { Part } from '../figure';

interface Grip {
  size: number;
  /** Where the hand takes it, from its middle, as parts of its size. */
  at: [x: number, y: number];
  turn?: number;
}

/** All that children carry, and how it lies in the hand. */
const CARRIED = {
  butterfly: { size: 42, at: [0.32, 0.32], turn: -12 },
  camera: { size: 42, at: [0.4, -0.02] },
  coconut: { size: 40, at: [0.3, -0.12] },
  compass: { size: 38, at: [0.33, -0.33], turn: -38 },
  'crystal-ball': { size: 42, at: [0.28, 0.34], turn: -14 },
  dagger: { size: 52, at: [0.22, -0.22], turn: -4 },
  droplet: { size: 40, at: [0.02, -0.3], turn: 8 },
  'gem-stone': { size: 42, at: [0.34, -0.12] },
  honeybee: { size: 42, at: [0.34, 0.2], turn: -8 },
  'magnifying-glass-tilted-left': { size: 48, at: [0.38, 0.38], turn: -90 },
  'ringed-planet': { size: 44, at: [0.32, -0.28] },
  'spiral-shell': { size: 40, at: [0.36, 0.14] },
  'sports-medal': { size: 42, at: [0, -0.36], turn: 6 },
  sunflower: { size: 44, at: [0, 0.36], turn: -58 },
  'teddy-bear': { size: 46, at: [0.4, 0.11], turn: -24 },
} satisfies Record<string, Grip>;

export type Carried = keyof typeof CARRIED;

/** Drawn around the hand that holds it. */
export function carried(name: Carried): Part {
  const { size, at, turn = 0 }: Grip = CARRIED[name];
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const x = -size * (at[0] * cos - at[1] * sin);
  const y = -size * (at[0] * sin + at[1] * cos);
  return {
    box: [x - size * 0.6, y - size * 0.6, size * 1.2, size * 1.2],
    draw: () => emoji(name, x, y, size, { turn }),
  };
}
