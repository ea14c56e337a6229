import { cheer, type Effect, line } from './effect';

/** Prizes, growth, levels won and lost. */
export const prizeEffects: Record<string, Effect> = {
  'getCard newCard': { parts: cheer() },
  'open_reward open_gold_egg': {
    parts: [line('drum', 'C3 C3', 0.12), line('wood', 'G4 C5', 0.12, { volume: 0.4 }), ...cheer(0.26)],
  },
  'succ win 胜利 bingo-game-win LevelCompleteMonsterMatch': {
    parts: [
      line('horn', 'G4+C5 G4+C5 G4+C5 C5+E5 - B4+D5 C5+E5 E5+G5 - - -', 0.13, { volume: 0.7 }),
      line('drum', 'C3 . C3 C3 . G2 . C3', 0.13, { volume: 0.7 }),
      line('bell', 'C6 E6 G6', 0.09, { at: 0.95, volume: 0.4 }),
    ],
  },
  'fail lose 新失败': {
    parts: [
      line('flute', 'E5 - D5 - C5 - A4 - - -', 0.14, { volume: 0.6 }),
      line('harp', 'A3 . . . F3 . . A3 C4 E4', 0.14, { volume: 0.7 }),
    ],
    volume: 0.8,
  },
  'level_up risk_lv_up': {
    parts: [line('horn', 'C5 E5 G5 C6 - -', 0.1, { volume: 0.6 }), ...cheer(0.3)],
  },
  pet_lovly_up: {
    parts: [line('bell', 'E5 G5 A5 C6', 0.09), line('drop', 'C5>G5 E5>C6', 0.16, { volume: 0.4 })],
  },
  'getPet born': {
    parts: [
      line('wind', '450>1500', 0.5, { volume: 0.25 }),
      line('horn', 'C5 E5 G5 - -', 0.12, { at: 0.3, volume: 0.5 }),
      ...cheer(0.5),
    ],
  },
  'getstar jewel coin getpower starSound': {
    parts: [line('bell', 'E6 G6 C7', 0.07), line('marimba', 'C5 E5 G5', 0.07, { volume: 0.5 })],
    volume: 0.7,
  },
  /** Long enough for each letter to hop when it is its turn. */
  alphabet_song: {
    parts: [
      line(
        'marimba',
        `C5 - - C5 - - G5 - - G5 - - A5 - - A5 - - G5 - - F5 - - F5 - - E5 - - E5 - - D5 - D5 - D5 - D5 - C5 -
        G5 - - G5 - - F5 - - E5 - - E5 - - D5 - - G5 - - - - F5 - - E5 - - - - C5 - -`,
        0.2,
      ),
      line(
        'harp',
        `C4 G4 E4 C4 G4 E4 C4 G4 E4 C4 G4 E4 F4 C4 A3 F4 C4 A3 C4 G4 E4 F4 C4 A3 F4 C4 A3 C4 G4 E4 C4 G4 E4
        G3 B3 D4 G3 B3 D4 G3 B3 C4 E4 C4 G4 E4 C4 G4 E4 F4 C4 A3 C4 G4 E4 C4 G4 E4 G3 B3 D4
        C4 E4 G4 E4 C4 G3 B3 D4 C4 E4 G4 B3 D4 C4 E4 G4`,
        0.2,
        { volume: 0.35 },
      ),
    ],
  },
  fanfare_cellebrate: {
    parts: [
      line('horn', 'C5 C5 C5 E5+G5 - - D5+F5 D5+F5 E5+G5 - G5+C6 - - - -', 0.14, { volume: 0.7 }),
      line('drum', 'C3 C3 C3 C3 . . G2 G2 C3 . C3', 0.14),
      ...cheer(1.5),
    ],
  },
  hecheng: { parts: [line('marimba', 'C4 D4 E4 G4 A4 C5', 0.07), ...cheer(0.42)] },
  fenjie: {
    parts: [
      line('marimba', 'C6 A5 G5 E5 D5 C5', 0.06),
      line('puff', '1400>500', 0.2, { at: 0.36, volume: 0.5 }),
    ],
    volume: 0.7,
  },
};
