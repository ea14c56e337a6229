/** Colours of the game's look. */
export const PANEL = { fill: '#ffe7b8', edge: '#c57d33', foot: '#8a4f1d', page: '#fffaf0', line: '#f0cf94' };

/** Light top, full colour, dark foot. */
export const TONES = {
  orange: ['#ffd05a', '#ff9a1f', '#b5600a'],
  green: ['#a6e86a', '#55b833', '#2f7d19'],
  blue: ['#7fd6ff', '#2f92f2', '#175bb0'],
  red: ['#ff9a8a', '#f4503f', '#a8211a'],
  purple: ['#d3b3ff', '#9a6bf0', '#5f35b5'],
  grey: ['#e3e6ea', '#aab2bd', '#6f7885'],
} as const;

export type Tone = keyof typeof TONES;
