import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { clock } from '../../../engine/time/clock';

const PLAY_TIME = 40 * 60_000;

/** After forty minutes of play the eyes rest. A running grammar lesson isn't disturbed: its end is the next chance. */
export function planEyeBreak(owner: object) {
  clock.after(PLAY_TIME, rest, owner, owner);
}

async function rest(owner: object) {
  if (GameData.isInGrammarTrain) return planEyeBreak(owner);
  const dialog = await openScreen('EyeDefendDialog');
  if (dialog) dialog.closeHandler = () => planEyeBreak(owner);
}
