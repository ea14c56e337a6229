import { WordMode } from '../../wordMode';

/** What the buttons of the result dialog call the next exercise. */
const MODES: Record<string, WordMode> = {
  词译模式练习: WordMode.Meaning,
  抄写模式练习: WordMode.Copy,
  拼写模式练习: WordMode.Compose,
  听写模式练习: WordMode.Dictation,
  朗读模式练习: WordMode.Reading,
};

/** The word mode that a pressed label asks for; nothing when the player just leaves. */
export const modeOfLabel = (label: string, current: WordMode): WordMode | undefined =>
  label === '再次挑战' ? current : MODES[label];
