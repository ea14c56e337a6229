import { GameDataController } from '../../core/rules/GameDataController';
import { modeOfLabel } from '../../core/rules/wordPlay/chain';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { WordMode } from '../../core/wordMode';
import type { GameNode } from '../../engine/node';
import type { SetResult } from '../../service/SetOutcome';
import { CommonSuccDialog } from '../../util/CommonSuccDialog';
import { openScreen } from '../../util/openScreen';
import { startMode } from './startMode';

type Closable = GameNode & { isClose: boolean; close(): void };

interface Ended {
  source: WordSource;
  mode: WordMode;
  /** The best that the unit has so far; nobody gets none. */
  stars: number;
  result: SetResult;
}

/** Shows what a unit earned. The exercise closes with it, and the mode starts that the player chooses there. */
export async function showUnitResult(screen: Closable, { source, mode, stars, result }: Ended) {
  const { bigId, smallId } = source;
  const modeType = GameDataController.getGameModesModule(bigId, smallId)?.Type;
  const least = mode === WordMode.Study ? 1 : 2;
  const dialog = await openScreen('MywordResult', { star: Math.max(stars, least) }, mode, {
    ...result,
    bigId,
    modeType,
    specialLvl: !!modeType,
  });
  followResult(screen, dialog, (label) => {
    screen.close();
    const next = modeOfLabel(label, mode);
    if (next !== undefined) startMode(source, next);
  });
}

/** Hears the dialog's first word only: the exercise is closed then. */
export function followResult(
  screen: Closable,
  dialog: (GameNode & { close(): void }) | undefined,
  closed: (label: string) => void,
) {
  if (screen.isClose) dialog?.close();
  else if (dialog) dialog.on('close', closed, screen);
  else screen.close();
}

/** Some sources pay nothing for a set. */
export function congratulate(screen: Closable) {
  const dialog = new CommonSuccDialog('已完成', '重复的练习可以帮助我们记的更牢哦~');
  dialog.closeHandler = () => screen.close();
  dialog.popup();
}
