import type { Look } from './emoji';

/** What the air of each island does to a creature, and the sign of its power there. */
export const COATS: { look: Look; power: string }[] = [
  { look: {}, power: 'four-leaf-clover' },
  { look: { light: 1.15, glass: ['#a4b8d8', 0.5] }, power: 'gear' },
  { look: { glass: ['#8fd6ff', 0.62] }, power: 'snowflake' },
  { look: { glass: ['#ffc02e', 0.6] }, power: 'star' },
  { look: { glass: ['#35c3c9', 0.55] }, power: 'droplet' },
  { look: { glass: ['#6a55e0', 0.6] }, power: 'trident-emblem' },
];
