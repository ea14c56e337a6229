import { LevelType } from './levelType';
import { Goal } from './weekGoals';

/**
 * The word modes by the numbers under which they are asked for, answered and kept; in the order of the ladder. They have one
 * digit each: what was passed is kept as "073".
 */
export enum WordMode {
  Study = 0,
  Meaning = 7,
  Copy = 3,
  Compose = 1,
  Reading = 4,
  Dictation = 2,
}

/** From the first rung to the last. */
export const LADDER = Object.values(WordMode).filter((mode) => typeof mode === 'number');

interface ModeFacts {
  /** In two characters, for lists and buttons. No text calls an exercise anything else. */
  title: string;
  /** On screens, and where a sentence speaks of it. */
  name: string;
  /** What the player is to do. */
  tip: string;
  /** What has to be passed in a unit before; nothing for a mode that is always open. */
  openedBy: WordMode | undefined;
  /** Where its result leads, the main way first. */
  next: readonly WordMode[];
  /** The levels whose units are closed by it. A review ends with that. */
  closes: readonly LevelType[];
  /** The server hears of each answer. The other modes are reported as a whole, at their end. */
  isJudged: boolean;
  /** Without enough right answers it isn't passed. */
  canBeLost: boolean;
  /** The player reads aloud: a phone app has to record. */
  isSpoken: boolean;
  /** The task of the week for which new passes count. */
  weekTask: Goal | undefined;
  /** A pass shows as a star of its unit, and its result shows stars. */
  hasStar: boolean;
  /** A pass counts for the score of its unit, which may show as more stars. */
  isScored: boolean;
  /** What its result is worth at least. */
  stars: 1 | 2 | 3;
  /** Each answer is looked at for at least so many milliseconds before the next word comes, whatever the settings are. */
  pause: number;
}

const called = (title: string, name = `${title}模式`) => ({ title, name });

/** What holds for most modes. */
const USUAL = {
  closes: [],
  isJudged: false,
  canBeLost: false,
  isSpoken: false,
  hasStar: false,
  isScored: false,
  stars: 2,
  pause: 0,
} as const;

/** All that client and server know of a word mode. What is drawn and opened stands with the drawings and screens. */
export const wordModes: Record<WordMode, ModeFacts> = {
  [WordMode.Study]: {
    ...USUAL,
    ...called('导学', '单词导学'),
    tip: '请浏览以下信息完成学习',
    openedBy: undefined,
    next: [WordMode.Meaning],
    weekTask: undefined,
    hasStar: true,
    isScored: true,
    stars: 1,
  },
  [WordMode.Meaning]: {
    ...USUAL,
    ...called('词译'),
    tip: '请选择匹配的中文释义',
    openedBy: WordMode.Study,
    next: [WordMode.Copy],
    weekTask: Goal.Meaning,
    closes: [LevelType.FinalReview],
    isJudged: true,
    canBeLost: true,
    hasStar: true,
    pause: 1500,
  },
  [WordMode.Copy]: {
    ...USUAL,
    ...called('抄写'),
    tip: '请抄写一遍单词',
    openedBy: WordMode.Meaning,
    next: [WordMode.Compose],
    weekTask: Goal.Copy,
    pause: 2000,
  },
  [WordMode.Compose]: {
    ...USUAL,
    ...called('拼写'),
    tip: '请按顺序点击分块完成单词拼写',
    openedBy: WordMode.Copy,
    next: [WordMode.Dictation, WordMode.Reading],
    weekTask: Goal.Compose,
    closes: [LevelType.Ordinary, LevelType.UnitQuiz, LevelType.FinalReview],
    isJudged: true,
    canBeLost: true,
    hasStar: true,
    isScored: true,
    stars: 3,
  },
  [WordMode.Reading]: {
    ...USUAL,
    ...called('朗读'),
    tip: '点击麦克风完成单词朗读',
    openedBy: WordMode.Compose,
    next: [],
    weekTask: Goal.Reading,
    isJudged: true,
    isSpoken: true,
  },
  [WordMode.Dictation]: {
    ...USUAL,
    ...called('听写'),
    tip: '请完成单词听写',
    openedBy: WordMode.Compose,
    next: [],
    weekTask: Goal.Dictation,
    isJudged: true,
    canBeLost: true,
    isScored: true,
  },
};

/** The stamina that a mode takes. */
export const MODE_COST = 6;

/** The passed modes of a unit, kept as "0,7,3". */
export const passedModes = (kept = ''): WordMode[] =>
  kept
    .split(',')
    .filter((mode) => mode.trim())
    .map(Number);

export const isUnitClosed = (passed: readonly WordMode[], kind: LevelType) =>
  LADDER.some((mode) => wordModes[mode].closes.includes(kind) && passed.includes(mode));

export function isModeOpen(mode: WordMode, passed: readonly WordMode[]) {
  const { openedBy } = wordModes[mode];
  return openedBy === undefined || passed.includes(openedBy);
}
