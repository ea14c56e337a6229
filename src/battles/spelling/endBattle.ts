import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { GameModeEnum } from '../../core/PbConst';
import { WordMode } from '../../core/rules/wordMode';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { clock } from '../../engine/time/clock';
import type { Choice } from '../../wordModes/parts/unitResult';
import type { WordGameView } from './WordGameView';

/** So long the last blow is seen. */
const WON = 1500;
const LOST = 500;

type Level = Pick<WordSource, 'code' | 'level'>;

/** The level is over, and its result stands in the game's data. `passCount` tells how often it was passed in a row. */
export function endBattle(screen: WordGameView, level: Level, passCount: number) {
  const isWon = !!GameData.wordGameResultModule?.pass;
  if (isWon) screen.defeatMonster();
  clock.after(isWon ? WON : LOST, () => showResult(screen, level, passCount), screen);
}

async function showResult(screen: WordGameView, { code: bigId, level: smallId }: Level, passCount: number) {
  const dialog = await openScreen('NewResultDialog', GameModeEnum.Break, { bigId, smallId, passCount });
  const chosen = (choice: Choice) => {
    if (choice === 'again') screen.restart();
    else if (choice === WordMode.Dictation) screen.restart({ isSilent: true });
    else screen.close();
  };
  if (screen.isClose) dialog?.close();
  else if (dialog) dialog.on('close', chosen, screen);
  else screen.close();
}
