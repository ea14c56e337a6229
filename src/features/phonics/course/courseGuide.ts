import { ViewManager } from '../../../app/ViewManager';
import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import type { Screen } from '../../../engine/screen';
import { screens } from '../../../engine/stack';
import { TestDis } from '../../../net/TestDis';
import { showGuide } from '../../../widgets/guide/showGuide';

/**
 * Steps of the guide that begins with the letters. It ends in the game of the first lesson. Today all players begin on
 * the islands (`startPoint`), so nobody sees it.
 */
export enum LetterStep {
  Letters = 3,
  FirstLesson = 4,
  Watch = 5,
  Play = 6,
}

/** Players who begin on the islands have a guide of their own. */
export const isDue = (step: LetterStep) => GameData.startPoint === 'spell' && GameData.guideStep < step;

export function guideTo(node: GameNode, step: LetterStep) {
  if (isDue(step)) showGuide(node, step);
}

/** The player has played the first game: the guide goes on at home. */
export function endGuide() {
  ViewManager.closeAllDialog();
  screens.find<Screen>('PhoncisView')?.close();
  TestDis.Emit('showTutorial');
}
