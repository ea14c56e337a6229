import { hasStar } from '../../core/rules/stars';
import {
  isModeOpen,
  isUnitClosed,
  LADDER,
  type LevelKind,
  passedModes,
  WordMode,
  wordModes,
} from '../../core/rules/wordMode';
import type { LevelPart } from '../../net/protocol/adventure';
import { isOfIsland, type StudyUnit } from './unit';

/** One way to study: a mode of the unit, or one unit of a quiz or final review. */
export interface ModeRow {
  title: string;
  /** The picture of a mode. The units of a quiz have none. */
  icon?: string;
  /** What the screen of the mode is told. */
  start: { mode: WordMode } & Partial<LevelPart>;
  isOpen: boolean;
  isPassed: boolean;
  /** Some modes earn the stars of their unit. */
  hasStar: boolean;
  hasRanking: boolean;
}

export function modeRows(unit: StudyUnit, kind: LevelKind = 0): ModeRow[] {
  if (isOfIsland(unit) && kind) return reviewRows(unit.levelData, kind);
  const passed = passedModes(unit.GameModes);
  return LADDER.map((mode) => {
    const isPassed = passed.includes(mode);
    return {
      title: wordModes[mode].title,
      icon: `img/myword/mode${mode}.png`,
      start: { mode },
      isOpen: isModeOpen(mode, passed),
      isPassed,
      hasStar: hasStar(mode),
      hasRanking: isOfIsland(unit) && mode === WordMode.Dictation && isPassed,
    };
  });
}

function reviewRows({ Micros, Merge }: { Micros: readonly LevelPart[]; Merge: number }, kind: LevelKind) {
  const units = Merge === 1 ? Micros.slice(0, 1) : Micros;
  const mode = kind === 1 ? WordMode.Compose : WordMode.Meaning;
  return units.map((unit) => {
    const isPassed = isUnitClosed(passedModes(unit.GameModes), kind);
    const title = `第${unit.MicroId}关`;
    return { title, start: { ...unit, mode }, isOpen: true, isPassed, hasStar: false, hasRanking: false };
  });
}
