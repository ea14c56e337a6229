export interface Instrument {
  /** Overtones: how many times the pitch, and how loud. */
  tones?: [times: number, level: number][];
  /** Wind, splash and breath: noise around the pitch; the wider the noise, the less of a pitch it has. */
  noise?: { level: number; width: number };
  /** Seconds until a tone is at its loudest. */
  attack?: number;
  /** Seconds in which a struck tone dies away. Without it the tone lasts as long as its note. */
  ring?: number;
  /** How much sooner overtones die away. */
  damping?: number;
  /** Seconds that a tone lasts beyond its note. */
  release?: number;
  vibrato?: { hertz: number; semitones: number };
}

export const INSTRUMENTS = {
  marimba: {
    tones: [
      [1, 1],
      [4, 0.2],
      [9.2, 0.04],
    ],
    ring: 0.9,
    damping: 0.5,
  },
  bell: {
    tones: [
      [1, 1],
      [2, 0.22],
      [3.01, 0.12],
      [5.4, 0.05],
    ],
    ring: 1.6,
    damping: 0.4,
  },
  harp: {
    tones: [
      [1, 1],
      [2, 0.42],
      [3, 0.2],
      [4, 0.1],
      [5, 0.05],
    ],
    ring: 1.5,
    damping: 0.5,
    attack: 0.003,
  },
  pizzicato: {
    tones: [
      [1, 1],
      [2, 0.5],
      [3, 0.22],
      [4, 0.08],
    ],
    ring: 0.35,
    damping: 0.4,
    attack: 0.004,
  },
  flute: {
    tones: [
      [1, 1],
      [2, 0.2],
      [3, 0.07],
    ],
    noise: { level: 0.05, width: 0.5 },
    attack: 0.05,
    release: 0.14,
    vibrato: { hertz: 5, semitones: 0.12 },
  },
  horn: {
    tones: [
      [1, 1],
      [2, 0.55],
      [3, 0.3],
      [4, 0.12],
      [5, 0.05],
    ],
    attack: 0.035,
    release: 0.12,
  },
  pad: {
    tones: [
      [1, 0.6],
      [1.005, 0.6],
      [2.003, 0.16],
      [3, 0.05],
    ],
    attack: 0.35,
    release: 0.6,
  },
  bass: {
    tones: [
      [1, 1],
      [2, 0.4],
      [3, 0.12],
    ],
    ring: 1.4,
    damping: 0.5,
    attack: 0.008,
  },
  /** Sliding tones: drops, hops, bubbles. */
  drop: {
    tones: [
      [1, 1],
      [2, 0.08],
    ],
    attack: 0.006,
    release: 0.03,
  },
  wood: {
    tones: [
      [1, 1],
      [2.6, 0.3],
    ],
    ring: 0.11,
    damping: 0.5,
  },
  drum: {
    tones: [
      [1, 1],
      [1.6, 0.3],
    ],
    ring: 0.3,
    damping: 0.5,
    attack: 0.002,
  },
  /** A creature's voice: friendly and a little rough. */
  growl: {
    tones: [
      [1, 1],
      [2, 0.7],
      [3, 0.5],
      [4, 0.3],
      [5, 0.16],
      [6, 0.08],
    ],
    noise: { level: 0.15, width: 0.9 },
    attack: 0.05,
    release: 0.15,
    vibrato: { hertz: 23, semitones: 0.7 },
  },
  wind: { noise: { level: 1, width: 0.22 }, attack: 0.08, release: 0.12 },
  puff: { noise: { level: 1, width: 0.5 }, attack: 0.004, ring: 0.22 },
  shaker: { noise: { level: 1, width: 0.5 }, attack: 0.008, ring: 0.07 },
} satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof INSTRUMENTS;
