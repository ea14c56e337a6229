import { hasStar } from '../../core/rules/stars';
import { isModeOpen, isUnitClosed, type LevelKind, passedModes, WordMode } from '../../core/rules/wordMode';
import type { LevelPart } from '../../net/protocol/adventure';
import { isOfIsland, type StudyUnit } from './unit';

/** One way to study: a mode of the unit, or one unit of a quiz or final review. */
export interface ModeRow {
  title: string;
  /** The picture of a mode. The units of a quiz have none. */
  icon?: string;
  /** What the screen of the mode is told. */
  start: { mode: WordMode; title?: string } & Partial<LevelPart>;
  isOpen: boolean;
  isPassed: boolean;
  /** Some modes earn the stars of their unit. */
  hasStar: boolean;
  hasRanking: boolean;
}

const MODES = [
  { mode: WordMode.Study, title: '导学', icon: 'study' },
  { mode: WordMode.Meaning, title: '词译', icon: 'meaning' },
  { mode: WordMode.Copy, title: '抄写', icon: 'copy' },
  { mode: WordMode.Compose, title: '拼写', icon: 'compose' },
  { mode: WordMode.Reading, title: '朗读', icon: 'reading' },
  { mode: WordMode.Dictation, title: '听写', icon: 'dictation' },
];

export function modeRows(unit: StudyUnit, kind: LevelKind = 0): ModeRow[] {
  if (isOfIsland(unit) && kind) return reviewRows(unit.levelData, kind);
  const passed = passedModes(unit.GameModes);
  return MODES.map(({ icon, ...start }) => ({
    title: start.title,
    icon: `img/myword/mode_${icon}.png`,
    start,
    isOpen: isModeOpen(start.mode, passed),
    isPassed: passed.includes(start.mode),
    hasStar: hasStar(start.mode),
    hasRanking: isOfIsland(unit) && start.mode === WordMode.Dictation && passed.includes(start.mode),
  }));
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
