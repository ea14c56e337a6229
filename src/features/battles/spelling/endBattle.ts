import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { WordMode } from '../../../core/rules/wordMode';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import { clock } from '../../../engine/time/clock';
import { followResult } from '../../../widgets/results/unitResult';
import type { WordGameView } from './WordGameView';

/** So long the last blow is seen. */
const WON = 1500;
const LOST = 500;

/** The level is over, and its result stands in the game's data. `passCount` tells how often it was passed in a row. */
export function endBattle(screen: WordGameView, { code }: WordSource, passCount: number) {
  const isWon = !!GameData.wordGameResultModule?.pass;
  if (isWon) screen.defeatMonster();
  clock.after(isWon ? WON : LOST, () => showResult(screen, code, passCount), screen);
}

async function showResult(screen: WordGameView, bigId: number, passCount: number) {
  const dialog = await openScreen('NewResultDialog', WordMode.Dictation, { bigId, passCount });
  followResult(screen, dialog, {
    [WordMode.Dictation]: () => screen.restart({ isSilent: true }),
  });
}
