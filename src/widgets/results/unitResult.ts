import { openScreen } from '../../app/openScreen';
import { GameDataController } from '../../core/controller/GameDataController';
import type { Reward } from '../../core/reward';
import { LevelType } from '../../core/rules/levelType';
import { starsOfAnswers, starsWon } from '../../core/rules/stars';
import { WordMode } from '../../core/rules/wordMode';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';
import type { SetOutcome, SetResult } from '../../service/SetOutcome';
import { awaitOutcome } from './awaitOutcome';
import { showWonCard } from './NewCard';
import { ticketsWon } from './refreshLists';
import { type Trail, traceChoice } from './traceChoice';

declare module '../../engine/events' {
  interface NodeEvents {
    /** A result dialog closes. */
    close: [choice: Choice];
  }
}

/** What the player chose on a result: another mode, the same words again, or neither. */
export type Choice = WordMode | 'again' | undefined;

/** The screen of a word mode, as its ending knows it. */
export interface PlayedMode extends GameNode {
  isClose: boolean;
  goesOnWith?: WordMode;
  trail?: Trail;
  /** The picture of its place, on which its result stands too. */
  ground?: string;
  close(): void;
}

interface Ended {
  source: WordSource;
  mode: WordMode;
  /** The score of the unit so far. */
  stars: number;
  result: SetResult;
}

/**
 * Shows what a unit earned. The exercise closes with the result, and the code that opened the exercise starts the mode
 * that the player chose.
 */
export async function showUnitResult(screen: PlayedMode, { source, mode, stars, result }: Ended) {
  const { code: bigId, level: smallId } = source;
  const modeType = GameDataController.levelTypeOf(bigId, smallId);
  const microId = source.kind === 'unit' ? source.unit : undefined;
  const { words = [], wordCount } = result;
  // The guardian of an island is met in one mode only: no other could add the third star. Words that were answered another
  // day are not known here.
  const isAnswered = modeType === LevelType.FinalReview && words.length > 0 && words.length === wordCount;
  const right = words.filter(({ isRight }) => isRight).length;
  const star = isAnswered ? starsOfAnswers(right, words.length) : starsWon(mode, stars);
  const dialog = await openScreen('MywordResult', { star }, mode, {
    ...result,
    bigId,
    smallId,
    microId,
    modeType,
    specialLvl: !!modeType,
  });
  followResult(screen, dialog);
}

/** Waits for what a unit has earned, and shows it. */
export function endUnit(screen: PlayedMode, outcome: SetOutcome, ended: Pick<Ended, 'mode' | 'stars'>) {
  const { source } = outcome;
  awaitOutcome(screen, outcome, async (result) => {
    await showWonCard(screen, source, result);
    showUnitResult(screen, { ...ended, source, result });
  });
}

/**
 * Waits for the player's choice. The exercise closes with the result, unless `here` has a way that the exercise goes by
 * itself.
 */
export function followResult(
  screen: PlayedMode,
  dialog: (GameNode & { close(): void; bg?: GameNode & { skin?: string } }) | undefined,
  here: Partial<Record<WordMode, () => void>> = {},
) {
  const chosen = (choice: Choice) => {
    if (screen.trail) traceChoice(screen.trail, choice);
    if (choice === undefined) MessageManager.sendMessage('CLOSE_WORD_GAME_VIEW_MSG');
    else if (choice === 'again') MessageManager.sendMessage('GAME_AGAIN_MSG');
    else if (here[choice]) here[choice]();
    else {
      screen.goesOnWith = choice;
      screen.close();
    }
  };
  if (dialog?.bg && screen.ground) dialog.bg.skin = screen.ground;
  if (screen.isClose) dialog?.close();
  else if (dialog) dialog.on('close', chosen, screen);
  else screen.close();
}

/** The result of a review waits no longer for the tickets that it has won. */
const PATIENCE = 1500;

/**
 * Ends words that nobody judges, with how well they were known. Each word of the review plan that was known has brought a
 * ticket for the prize machine.
 */
export async function endPractice(screen: PlayedMode, outcome: SetOutcome) {
  if (outcome.source.kind !== 'review') return showStudied(screen, outcome);
  const late = new Promise<undefined>((done) => clock.after(PATIENCE, () => done(undefined), screen));
  showStudied(screen, outcome, { Raffle: await Promise.race([ticketsWon(screen), late]) });
}

export async function showStudied(screen: PlayedMode, outcome: SetOutcome, result?: Reward) {
  const words = (await outcome.whenKnown())?.words ?? [];
  const stars = starsOfAnswers(words.filter(({ isRight }) => isRight).length, words.length);
  const dialog = await openScreen('NewResultDialog', WordMode.Meaning, { result, stars, words });
  followResult(screen, dialog);
}
