import type { GameNode } from '../engine/node';
import { sounds } from '../engine/sound/sounds';
import { SoundUtil } from './SoundUtil';

let spoken = '';

/**
 * Says a line to players who don't read yet. The next one cuts it short, and so does the end of its screen. Only
 * narration falls silent with the effects: nobody can do without the guide, the questions, and the tasks and words of a
 * game.
 */
export function say(line: string, screen: GameNode, done?: () => void) {
  hush();
  spoken = line;
  if (/^sound\/aside\/(?!games\/)/.test(line)) SoundUtil.playLocalSound(line, 1, done);
  else sounds.play(line, { done });
  screen.once('removed', () => SoundUtil.stopSound(line), screen);
}

/** Ends the line that was said last. */
export const hush = () => SoundUtil.stopSound(spoken);

const explanations = new Set<string>();

/** True once for each line: an explanation that players have heard isn't said again in the next game. */
export function isFirstTime(line: string) {
  if (explanations.has(line)) return false;
  explanations.add(line);
  return true;
}
