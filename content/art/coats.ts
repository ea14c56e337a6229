import type { Look } from './emoji';

/** What the air of each island does to a creature, and the sign of its power there with its colour. */
export const COATS: { look: Look; power: string; color: string }[] = [
  { look: {}, power: 'four-leaf-clover', color: '#a8e860' },
  { look: { light: 1.15, glass: ['#a4b8d8', 0.5] }, power: 'gear', color: '#a4b8d8' },
  { look: { glass: ['#8fd6ff', 0.62] }, power: 'snowflake', color: '#8fd6ff' },
  { look: { glass: ['#ffc02e', 0.6] }, power: 'star', color: '#ffc02e' },
  { look: { glass: ['#35c3c9', 0.55] }, power: 'droplet', color: '#35c3c9' },
  { look: { glass: ['#6a55e0', 0.6] }, power: 'trident-emblem', color: '#6a55e0' },
];
