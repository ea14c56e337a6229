import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import type { SpeechScore } from '../../net/protocol/speech';
import type { WordLevelView } from '../../phonics/spelling/WordLevelView';
import { PbServiceManager } from '../../service/PbServiceManager';

const { phonicsKidsService } = PbServiceManager;

async function board(Level: '1' | '2' | '3' | '4' | '5', look?: (screen: WordLevelView) => void) {
  const data = (await phonicsKidsService.phonicsKidsGroup(phonicsKidsService, { Level }))?.Data;
  const screen = data && (await openScreen('WordLevelView', data, Level));
  if (screen && look) look(screen);
}

const WORDS = [
  { Word: 'spider', Cn: '蜘蛛', Symbol: '[ˈspaɪdə]' },
  { Word: 'spoon', Cn: '勺子', Symbol: '[spuːn]' },
];
const MARKS = { Accuracy: 86, Fluency: 0.9, Stress: 0.7, Completion: 1 };

/** Without a score the word is just asked. */
async function reading(score?: SpeechScore) {
  const screen = await openScreen('SpellWordReadView', { SubJson: WORDS, LastIndex: 0 }, 1);
  if (!screen) return;
  // Else the voice and the microphone would follow.
  clock.cancelAll(screen);
  if (score) screen.judge(score);
}

export const samples = {
  WordLevelView: () => board('2'),
  groupsAlone: () => board('1', (screen) => screen.wordList.onCellTap?.(13, '')),
  groupsLast: () => board('5', (screen) => screen.wordList.onCellTap?.(30, '')),
  SpellWordReadView: () => reading(),
  groupWordWell: () => reading({ Score: 91, Result: 1, Phone: { PhoneScore: MARKS } }),
  groupWordBadly: () =>
    reading({ Score: 38, Result: 0, Phone: { PhoneScore: { ...MARKS, Accuracy: 38, Stress: 0.3 } } }),
  groupFailed: () => openScreen('SynchroResultView', { PassFlag: 2, Prize: { Coin: 0 } }),
  SynchroResultView: () => openScreen('SynchroResultView', { PassFlag: 1, Prize: { Coin: 100 } }),
};
