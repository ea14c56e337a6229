/** The word modes by the numbers under which they are asked for, answered and kept. */
export enum WordMode {
  Study = 0,
  Compose = 1,
  Dictation = 2,
  Copy = 3,
  Reading = 4,
  Meaning = 7,
}

/** The stamina that a mode takes. */
export const MODE_COST = 6;

/** An ordinary level, the quiz of the levels before it, or the island's final review. */
export type LevelKind = 0 | 1 | 2;

/** What has to be passed in a unit before a mode opens. */
const OPENED_BY: Partial<Record<WordMode, WordMode>> = {
  [WordMode.Meaning]: WordMode.Study,
  [WordMode.Copy]: WordMode.Meaning,
  [WordMode.Compose]: WordMode.Copy,
  [WordMode.Dictation]: WordMode.Compose,
  [WordMode.Reading]: WordMode.Compose,
};

/** The passed modes of a unit, kept as "0,7,3". */
export const passedModes = (kept = ''): WordMode[] =>
  kept
    .split(',')
    .filter((mode) => mode.trim())
    .map(Number);

/** What closes a unit: composing its words; in a final review also knowing their meanings. */
export const isUnitClosed = (passed: readonly WordMode[], kind: LevelKind) =>
  passed.includes(WordMode.Compose) || (kind === 2 && passed.includes(WordMode.Meaning));

export function isModeOpen(mode: WordMode, passed: readonly WordMode[]) {
  const before = OPENED_BY[mode];
  return before === undefined || passed.includes(before);
}
