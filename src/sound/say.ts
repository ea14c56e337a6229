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
