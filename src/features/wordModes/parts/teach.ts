import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import { AudioMgr } from '../../../sound/AudioMgr';

const GROWN = 1.1;

/** After a miss the word is heard once more, and its right answer jumps forward twice. */
export function teach(word: string, right?: GameNode, heard?: () => void) {
  if (right) comeForward(right, () => comeForward(right));
  AudioMgr.playRemoteWord(word, heard);
}

function comeForward(node: GameNode, again?: () => void) {
  const back = () => tween(node, { scaleX: 1, scaleY: 1 }, 300, { ease: 'bounceOut', done: again });
  tween(node, { scaleX: GROWN, scaleY: GROWN }, 180, { ease: 'quadOut', done: back });
}
