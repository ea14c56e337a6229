import { LevelType } from '../../core/rules/levelType';
import { hasStar } from '../../core/rules/stars';
import {
  isModeOpen,
  isUnitClosed,
  LADDER,
  passedModes,
  WordMode,
  wordModes,
} from '../../core/rules/wordMode';
import type { LevelPart, LevelStatus } from '../../net/protocol/adventure';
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

export function modeRows(unit: StudyUnit): ModeRow[] {
  if (isOfIsland(unit) && unit.levelData.SmallType) return reviewRows(unit.levelData);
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

function reviewRows({ SmallType, Micros, Merge }: LevelStatus) {
  const units = Merge === 1 ? Micros.slice(0, 1) : Micros;
  const mode = SmallType === LevelType.UnitQuiz ? WordMode.Compose : WordMode.Meaning;
  return units.map((unit) => {
    const isPassed = isUnitClosed(passedModes(unit.GameModes), SmallType);
    const title = `第${unit.MicroId}关`;
    return { title, start: { ...unit, mode }, isOpen: true, isPassed, hasStar: false, hasRanking: false };
  });
}
