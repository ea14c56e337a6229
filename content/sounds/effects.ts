/*
 * Describes short sound effects as notes for instruments and finds them by file name. EFFECTS is
 * written by hand with `line` and `cheer`, `bosses` makes further entries from a list of notes,
 * and both are merged into `byName`, which `effectOf` reads. The table is built once, when the
 * module loads, so `line`, `cheer` and BOSS_NOTES have to stand above the code that runs them. No
 * sound is made here: a caller gets an Effect, or undefined where no effect has the name.
 */
import type { Part } from './notes';

/**
 * An effect layers parts that share one beginning; a part that should come in later says so with
 * `at`. Loudness is set at two levels: in `click` the drop has a volume of 0.5 beside the wood,
 * and the effect as a whole has another 0.5. Names listed in one key get the very same Effect
 * object, as 'right' and 'rightClick' do, so treat it as read-only: a change made for one name
 * would reach the others.
 */
export interface Effect {
  /**
   * A part that follows another is often placed by counting steps: `hecheng` plays 6 notes of 0.07
   * and its cheer starts at 0.42, and `fenjie` plays 6 of 0.06 before its puff at 0.36. When the
   * number of notes or the step changes, `at` has to be worked out again. In `alphabet_song`
   * melody and harp both count 77 entries of 0.2, dashes included, which makes 15.4, so a step
   * added to one has to be added to the other.
   */
  parts: Part[];
  /** Beside the common loudness of 1. */
  volume?: number;
}

/**
 * What a part can have besides the three things that `line` takes by position, such as `at` and
 * `volume`. Because play, notes and step are left out, the type checker refuses them in the last
 * argument, where they would override the positional ones, as `more` is spread last. The type
 * derives from Part, so a new field there can be passed to `line` without a change here.
 */
type More = Omit<Part, 'play' | 'notes' | 'step'>;
/**
 * Makes one part. The notes are a single string with an entry for each step, and a dot or a dash
 * takes up a step too: in 倒计时 G5 stands at entries 0, 8 and 16 with a step of 0.125, so it falls
 * on 0, 1 and 2, and the bell follows at 3. Without `step` the field is there but undefined, and
 * its default is left to the code that reads the part. Without `more` the spread adds nothing.
 * Notes are passed on as written, so the line breaks and indentation in `alphabet_song` stay in
 * them.
 */
const line = (play: Part['play'], notes: string, step?: number, more?: More): Part => ({
  play,
  notes,
  step,
  ...more,
});

/** The notes of C, E and G spread up, for whatever is worth a cheer. */
const cheer = (at = 0): Part[] => [
  line('harp', 'C4 E4 G4 C5 E5 G5 C6', 0.045, { at }),
  line('bell', 'C5+E5+G5+C6', 0.1, { at: at + 0.32, volume: 0.5 }),
];

/**
 * Effects by the names of their files. All keep to the notes of C major, the key of the music, so that whatever sounds
 * together fits.
 */
const EFFECTS: Record<string, Effect> = {
  // Buttons and panels.
  click: { parts: [line('wood', 'E5'), line('drop', 'C5>E5', 0.04, { volume: 0.5 })], volume: 0.5 },
  'keyclick lighten': { parts: [line('wood', 'A5')], volume: 0.4 },
  'menusound studyTab': { parts: [line('marimba', 'G5 C6', 0.06)], volume: 0.5 },
  'foldpanel moreShow item_select': { parts: [line('drop', 'G4>E5', 0.09)], volume: 0.5 },
  bagclick: { parts: [line('pizzicato', 'C5 G5', 0.05)], volume: 0.6 },
  di: { parts: [line('flute', 'A5', 0.16)], volume: 0.6 },
  商城翻页: { parts: [line('wind', '800>1700', 0.16), line('wood', 'C5', 0.1, { at: 0.18 })], volume: 0.5 },
  魔法书翻页音效: {
    parts: [line('wind', '700>1600', 0.2), line('bell', 'G6', 0.1, { at: 0.15, volume: 0.15 })],
    volume: 0.5,
  },

  // Answers.
  'right rightClick': {
    parts: [line('marimba', 'E5 G5 C6', 0.07), line('bell', 'C6', 0.1, { at: 0.14, volume: 0.4 })],
    volume: 0.8,
  },
  'correct correct-answer CorrectAnswer1': {
    parts: [line('bell', 'G5 C6', 0.1), line('marimba', 'G4 C5', 0.1)],
    volume: 0.8,
  },
  CorrectAnswer2: { parts: [line('bell', 'C5 E5 G5', 0.08)], volume: 0.8 },
  CorrectAnswer3: { parts: [line('bell', 'A5 G5 C6', 0.08)], volume: 0.8 },
  CorrectAnswer4: { parts: [line('bell', 'E5 A5 C6', 0.08)], volume: 0.8 },
  'wrong error incorrect incorrect-answer IncorrectAnswer1': {
    parts: [line('marimba', 'E4 C4', 0.14), line('pizzicato', 'E3 C3', 0.14)],
    volume: 0.7,
  },
  IncorrectAnswer2: { parts: [line('marimba', 'D4 A3', 0.14)], volume: 0.7 },
  IncorrectAnswer3: { parts: [line('pizzicato', 'G4 E4 C4', 0.1)], volume: 0.7 },
  IncorrectAnswer4: { parts: [line('drop', 'G4>C4', 0.22)], volume: 0.6 },

  // Prizes, growth, levels won and lost.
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
  'level_up risk_lv_up petup': {
    parts: [line('horn', 'C5 E5 G5 C6 - -', 0.1, { volume: 0.6 }), ...cheer(0.3)],
  },
  pet_lovly_up: {
    parts: [line('bell', 'E5 G5 A5 C6', 0.09), line('drop', 'C5>G5 E5>C6', 0.16, { volume: 0.4 })],
  },
  'getPet 宠物进化音效 商城购买成功后音效 born': {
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

  // Ways from place to place.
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

  // Water, stones and other things.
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
  '自然拼读泡泡破裂音效 aim': {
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

  // Fights: soft blows, sparks, flames and waves.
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
  'monsterAppear 挑战第一BOSS音效': {
    parts: [line('drum', 'C3 . C3 . G2', 0.14), line('growl', 'C3>G3', 0.5, { at: 0.4, volume: 0.5 })],
    volume: 0.8,
  },
  bellow: { parts: [line('growl', 'C3>E3 E3>A2', 0.3)], volume: 0.7 },
  dragonbellow: {
    parts: [line('growl', 'G2>E3 E3>C3 C3>G2', 0.32), line('wind', '500>900', 0.9, { volume: 0.3 })],
    volume: 0.8,
  },

  // Cards.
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

  // Short pieces among the music.
  第一名胜利音效: {
    parts: [
      line('horn', 'C5 E5 G5 C5+E5+G5 - E5+G5 E5+G5+C6 - - -', 0.15, { volume: 0.6 }),
      line('drum', 'C3 C3 C3 C3 . G2 C3', 0.15),
      ...cheer(1.2),
    ],
  },
  PK赛失败: {
    parts: [
      line('flute', 'G5 - E5 - D5 - C5 - - -', 0.16, { volume: 0.6 }),
      line('harp', 'C4 . E4 . F4 . C4 E4 G4', 0.16),
    ],
    volume: 0.8,
  },
  恐龙石头撞击: {
    parts: [line('drum', 'G2 . C3', 0.12), line('wood', 'C4 E4 C4', 0.07), line('puff', '600>250', 0.2)],
    volume: 0.9,
  },
  倒计时: {
    parts: [line('wood', 'G5 . . . . . . . G5 . . . . . . . G5', 0.125), line('bell', 'C6', 0.1, { at: 3 })],
    volume: 0.7,
  },
};

/**
 * The place in this list is the boss's number and the note its depth: index 3 holds G2, so boss 4
 * strikes with G2>C4, takes a blow with C4>G2 and goes with G3>G2. Nine notes give 27 effects.
 * Names come from the index, so a note may occur twice, as C3 does for bosses 1 and 6, without one
 * entry replacing the other. Add a new boss at the end, because a note put in the middle would
 * shift the voices of those after it by one.
 */
const BOSS_NOTES = ['C3', 'D3', 'E3', 'G2', 'A2', 'C3', 'D3', 'G3', 'E3'];

/** Each boss has its own depth of voice: it strikes, takes a blow, and goes with a sigh. */
const bosses = (): Record<string, Effect> =>
  Object.fromEntries(
    BOSS_NOTES.flatMap((note, index): [string, Effect][] => [
      [
        `boss${index + 1}_atk`,
        {
          parts: [
            line('growl', `${note}>C4`, 0.3),
            line('drum', 'C3 . G2', 0.1, { at: 0.25 }),
            line('puff', '900>300', 0.2, { at: 0.25 }),
          ],
          volume: 0.85,
        },
      ],
      [
        `boss${index + 1}_spn`,
        { parts: [line('growl', `C4>${note}`, 0.22), line('drum', 'C3', 0.1)], volume: 0.7 },
      ],
      [
        `boss${index + 1}_die`,
        {
          parts: [
            line('growl', `G3>${note}`, 0.7, { volume: 0.6 }),
            line('marimba', 'C5 A4 G4 E4 D4 C4', 0.1, { at: 0.2 }),
          ],
          volume: 0.8,
        },
      ],
    ]),
  );

/**
 * Splits each key at its spaces and gives each name an entry of its own: 'hit attack shot' becomes
 * three entries with one Effect. A name therefore can't contain a space itself, and two spaces in
 * a row would make an entry for the empty name. If a name occurs twice, the later entry wins
 * without an error; the bosses come after EFFECTS, so theirs would replace one written by hand.
 * Being a Map, it finds nothing for a word like 'constructor', which a plain object would answer
 * from its prototype.
 */
const byName = new Map(
  Object.entries({ ...EFFECTS, ...bosses() }).flatMap(([names, effect]) =>
    names.split(' ').map((name) => [name, effect] as const),
  ),
);

/** The effect of a file, whatever its folder. */
export function effectOf(path: string): Effect | undefined {
  // Takes what follows the last slash and drops one ending: 'a/b/boom.mp3' gives 'boom'. A path
  // without a slash works too, as lastIndexOf gives -1 and the slice starts at 0. Just the last
  // dot and the word characters after it go, so 'x.y.mp3' is looked up as 'x.y', and a name
  // without an ending stays whole. Case counts, so 'Click' doesn't find 'click', and backslashes
  // don't part folders. Files of the same name in different folders get the same effect.
  return byName.get(path.slice(path.lastIndexOf('/') + 1).replace(/\.\w+$/, ''));
}
