import { arena, duel, fighterCard, matchGate, podium, trainingGate } from '../cardArena';
import type { Pictures } from '../drawing';
import { cardBack } from './battle';

/** The pictures of the screens where a card war begins, and where an opponent is waited for. */
export const cardWarHome: Pictures = {
  'bg.jpg': arena,
  'matchBg.jpg': duel,
  'training.png': trainingGate,
  'match.png': matchGate,
  'podium.png': podium,
  'fighter0.png': () => fighterCard('blue'),
  'fighter1.png': () => fighterCard('red'),
  'cardBack.png': cardBack,
};
