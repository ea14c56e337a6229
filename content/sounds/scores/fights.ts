import { type Effect, line } from './effect';

/** Soft blows, sparks, flames, waves, and the cards that call them. */
export const fightEffects: Record<string, Effect> = {
  'hit attack shot': {
    parts: [line('drum', 'C3', 0.1), line('puff', '1100>400', 0.15, { volume: 0.8 })],
    volume: 0.8,
  },
  'boom 指法练习爆炸音效': {
    parts: [
      line('drum', 'G2', 0.1),
      line('puff', '900>200', 0.22),
      line('wind', '500>200', 0.35, { volume: 0.6 }),
    ],
    volume: 0.9,
  },
  hit_101_1: {
    parts: [line('bell', 'C6 A5 C6', 0.035), line('puff', '2000>800', 0.12, { volume: 0.5 })],
    volume: 0.7,
  },
  hit_101_2: {
    parts: [
      line('bell', 'C6 G5 C6 A5 E6 C6', 0.04),
      line('drum', 'C3', 0.1, { at: 0.2 }),
      line('puff', '1800>400', 0.2, { at: 0.2 }),
    ],
    volume: 0.85,
  },
  hit_102_1: {
    parts: [line('wind', '500>1300', 0.16), line('drum', 'E3', 0.1, { at: 0.12, volume: 0.6 })],
    volume: 0.7,
  },
  hit_102_2: {
    parts: [
      line('wind', '300>1500', 0.4),
      line('drum', 'C3 G2', 0.1, { at: 0.3 }),
      line('puff', '900>300', 0.2, { at: 0.35 }),
    ],
    volume: 0.85,
  },
  hit_103_1: {
    parts: [
      line('drop', '400>900 600>1200', 0.07),
      line('puff', '1400>600', 0.15, { at: 0.08, volume: 0.6 }),
    ],
    volume: 0.7,
  },
  hit_103_2: {
    parts: [
      line('drop', '350>800 500>1000 650>1300 500>1100', 0.08),
      line('wind', '1200>500', 0.5, { volume: 0.6 }),
      line('drum', 'C3', 0.1, { at: 0.28 }),
    ],
    volume: 0.85,
  },
  monsterAppear: {
    parts: [line('drum', 'C3 . C3 . G2', 0.14), line('growl', 'C3>G3', 0.5, { at: 0.4, volume: 0.5 })],
    volume: 0.8,
  },
  bellow: { parts: [line('growl', 'C3>E3 E3>A2', 0.3)], volume: 0.7 },
  dragonbellow: {
    parts: [line('growl', 'G2>E3 E3>C3 C3>G2', 0.32), line('wind', '500>900', 0.9, { volume: 0.3 })],
    volume: 0.8,
  },

  match: {
    parts: [line('marimba', 'C5 G5 C5 G5', 0.12), line('pad', 'C4+G4', 0.6, { volume: 0.4 })],
    volume: 0.7,
  },
  vs: {
    parts: [
      line('wind', '400>1400', 0.3),
      line('drum', 'C3 . C3', 0.1, { at: 0.3 }),
      line('horn', 'C4+G4+C5', 0.35, { at: 0.3, volume: 0.6 }),
    ],
  },
  sendCard: { parts: [line('wind', '700>1600', 0.1), line('wood', 'C5', 0.1, { at: 0.1 })], volume: 0.5 },
  normalCard: {
    parts: [line('wind', '700>1500', 0.14), line('marimba', 'C5 G5', 0.06, { at: 0.12 })],
    volume: 0.7,
  },
  'bossCard cardAppear': {
    parts: [
      line('wind', '450>1400', 0.3),
      line('drum', 'C3', 0.1, { at: 0.28 }),
      line('horn', 'C4+E4+G4+C5', 0.4, { at: 0.28, volume: 0.5 }),
      line('bell', 'C6 G6', 0.1, { at: 0.35, volume: 0.3 }),
    ],
  },
  timeover: {
    parts: [line('wood', 'C6 . C6 . C6', 0.12), line('bell', 'G5', 0.1, { at: 0.6 })],
    volume: 0.7,
  },
  magic_100: {
    parts: [line('wind', '700>1500 700>1500', 0.14, { volume: 0.6 }), line('bell', 'C6 E6', 0.14)],
    volume: 0.7,
  },
  magic_101: {
    parts: [line('harp', 'C5 E5 G5 C6', 0.1), line('pad', 'C5+E5', 0.4, { volume: 0.4 })],
    volume: 0.7,
  },
  magic_102: {
    parts: [line('drop', 'C4>C5 E4>E5 G4>G5', 0.14), line('bell', 'C6', 0.1, { at: 0.42, volume: 0.6 })],
    volume: 0.7,
  },
  magic_103: {
    parts: [line('drop', 'C5>G4 G4>C5', 0.14), line('wind', '1500>700', 0.3, { volume: 0.4 })],
    volume: 0.7,
  },
  magic_104: {
    parts: [line('horn', 'C4+G4 . C5+G5 -', 0.12, { volume: 0.6 }), line('drum', 'C3 . C3', 0.12)],
    volume: 0.8,
  },
  magic_105: {
    parts: [line('bell', 'C6 A5 E5 C5', 0.07), line('puff', '1600>400', 0.2, { at: 0.28, volume: 0.6 })],
    volume: 0.7,
  },
};
