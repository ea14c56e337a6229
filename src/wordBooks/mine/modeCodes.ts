import { WordMode } from '../../core/rules/wordMode';

/** The player's own book has numbers of its own for two word modes. */
const OWN: Partial<Record<WordMode, number>> = { [WordMode.Meaning]: 3, [WordMode.Dictation]: 7 };

export const codeOf = (mode: WordMode): number => OWN[mode] ?? mode;
