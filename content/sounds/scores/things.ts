import { type Effect, line } from './effect';

/** Ways from place to place, water, stones and other things. */
export const thingEffects: Record<string, Effect> = {
  enterwordgame: {
    parts: [line('harp', 'C4 E4 G4 C5 E5 G5', 0.05), line('wind', '450>1400', 0.35, { volume: 0.3 })],
    volume: 0.8,
  },
  enterrolesele: {
    parts: [line('pad', 'C4+E4+G4 -', 0.5), line('harp', 'G4 C5 E5 G5 C6', 0.09)],
    volume: 0.8,
  },
  changeRole: {
    parts: [line('drop', 'G4>C5 C5>G5', 0.08), line('wind', '600>1500', 0.2, { volume: 0.3 })],
    volume: 0.6,
  },
  fly: {
    parts: [line('wind', '450>1500', 0.45), line('drop', 'C5>C6', 0.4, { volume: 0.25 })],
    volume: 0.6,
  },
  'speed speed_man speed_woman': {
    parts: [line('wind', '400>1400', 0.6), line('horn', 'C3>G3', 0.5, { volume: 0.25 })],
    volume: 0.7,
  },
  trainsound: {
    parts: [
      line('horn', 'E5+G5 . E5+G5 - -', 0.16, { volume: 0.35 }),
      line('puff', '900>500 . 700>400 . 900>500 . 700>400 . 900>500 . 700>400', 0.12, { at: 0.8 }),
    ],
    volume: 0.7,
  },
  running: {
    parts: [
      line('drum', 'C3 . G2 . C3 . G2 . C3 . G2 .', 0.11),
      line('shaker', '4000 . 4000 . 4000 . 4000 . 4000 . 4000 .', 0.11, { volume: 0.4 }),
    ],
    volume: 0.7,
  },

  water: {
    parts: [
      line('drop', '500>1100 650>1300 . 420>950 700>1400 . 560>1200 480>1000', 0.075),
      line('wind', '1300>900', 0.6, { volume: 0.25 }),
    ],
    volume: 0.7,
  },
  'pullline putline changeHook': {
    parts: [
      line('wood', 'C5 C5 D5 D5 E5 E5', 0.05, { volume: 0.6 }),
      line('drop', '500>1000', 0.1, { at: 0.3 }),
    ],
    volume: 0.6,
  },
  fishstruggle: {
    parts: [
      line('drop', '400>800 800>400 500>1000 900>500', 0.08),
      line('puff', '1300>700 . 1300>700', 0.08, { volume: 0.5 }),
    ],
    volume: 0.6,
  },
  eat: {
    parts: [line('wood', 'E4 . E4 . C4', 0.07), line('drop', 'G4>C5', 0.1, { at: 0.35, volume: 0.6 })],
    volume: 0.6,
  },
  cut: { parts: [line('wood', 'C6', 0.05), line('wind', '900>1700', 0.1, { volume: 0.4 })], volume: 0.5 },
  aim: {
    parts: [line('drop', '500>1400', 0.06), line('wood', 'C5', 0.05, { at: 0.05, volume: 0.4 })],
    volume: 0.6,
  },
  mineclick: {
    parts: [
      line('wood', 'G5', 0.1),
      line('bell', 'E6', 0.1, { volume: 0.3 }),
      line('drum', 'C3', 0.1, { volume: 0.7 }),
    ],
    volume: 0.7,
  },
  minesound: {
    parts: [line('drum', 'C3 . G2', 0.09), line('bell', 'E6 G6 A6 C7 G6', 0.07, { at: 0.16, volume: 0.5 })],
    volume: 0.7,
  },
  'jump jump_man jump_woman': { parts: [line('drop', 'C4>C5', 0.16)], volume: 0.6 },
  die_m: { parts: [line('drop', 'E4>E3', 0.35), line('drum', 'C3', 0.1, { at: 0.32 })], volume: 0.6 },
  die_w: { parts: [line('drop', 'A4>A3', 0.35), line('drum', 'C3', 0.1, { at: 0.32 })], volume: 0.6 },
  'bingo-board': { parts: [line('marimba', 'C5 D5 E5 G5 A5 C6', 0.05)], volume: 0.7 },
  ShutterOpenMonsterMatch: {
    parts: [line('wood', 'C4 E4 G4', 0.04), line('drop', 'C4>G4', 0.1, { volume: 0.4 })],
    volume: 0.6,
  },
  ShutterCloseMonsterMatch: {
    parts: [line('wood', 'G4 E4 C4', 0.04), line('drum', 'C3', 0.1, { at: 0.1 })],
    volume: 0.6,
  },
  WindowShutShutterFallingMonsterMatch: {
    parts: [
      line('drop', 'C5>C4', 0.3, { volume: 0.5 }),
      line('drum', 'C3 . G2', 0.08, { at: 0.3 }),
      line('wood', 'E4 C4', 0.08, { at: 0.3 }),
    ],
    volume: 0.7,
  },
};
