import type { GameNode } from '../engine/node';
import { SoundUtil } from './SoundUtil';

let spoken = '';

/** Says a line to players who don't read yet. The next one cuts it short, and so does the end of its screen. */
export function say(line: string, screen: GameNode, done?: () => void) {
  SoundUtil.stopSound(spoken);
  spoken = line;
  SoundUtil.playLocalSound(line, 1, done);
  screen.once('removed', () => SoundUtil.stopSound(line), screen);
}

const explanations = new Set<string>();

/** True once for each line: an explanation that players have heard isn't said again in the next game. */
export function isFirstTime(line: string) {
  if (explanations.has(line)) return false;
  explanations.add(line);
  return true;
}
