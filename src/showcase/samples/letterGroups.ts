/*
 * Shows the board of letter groups, the screen on which a word is read aloud, and the result of a
 * group. The board takes the service's answer and marks groups as passed before the screen opens.
 * Reading opens with two fixed words and may hand in a ready score, so that nobody has to speak.
 */
import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import type { SpeechScore } from '../../net/protocol/speech';
import { PbServiceManager } from '../../service/PbServiceManager';

const { phonicsKidsService } = PbServiceManager;

/** The first groups of a level are passed, and one is chosen. */
async function board(Level: '1' | '2' | '3' | '4' | '5', passed: number, chosen: number) {
  const data = (await phonicsKidsService.phonicsKidsGroup(phonicsKidsService, { Level }))?.Data;
  if (!data) return;
  // slice copies the array but not the groups in it, so the flags land in the very data that the
  // screen gets.
  for (const group of data.List.slice(0, passed)) group.PassFlag = '1';
  // The share of passed groups in whole percent: 15 of 40 would give 37.5, rounded to 38.
  data.FRate = Math.round((100 * passed) / data.List.length);
  const screen = await openScreen('WordLevelView', data, Level);
  // The choice is an index from 0, so 15 after 15 passed groups is the first one not yet passed.
  screen?.wordList.onCellTap?.(chosen, '');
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
  // This has to follow the cancelling, which would also stop timers that judging sets for the
  // screen.
  if (score) screen.judge(score);
}

export const samples = {
  WordLevelView: () => board('2', 15, 15),
  groupsAlone: () => board('1', 0, 13),
  groupsLast: () => board('5', 36, 30),
  SpellWordReadView: () => reading(),
  groupWordWell: () => reading({ Score: 91, Result: 1, Phone: { PhoneScore: MARKS } }),
  // Spreading MARKS keeps its Fluency of 0.9 and Completion of 1; only accuracy and stress are
  // lowered.
  groupWordBadly: () =>
    reading({ Score: 38, Result: 0, Phone: { PhoneScore: { ...MARKS, Accuracy: 38, Stress: 0.3 } } }),
  // There is no Phone here, so the screen gets a score without marks.
  groupWordWrong: () => reading({ Score: 0, Result: 0 }),
  groupFailed: () => openScreen('SynchroResultView', { PassFlag: 2, Prize: { Coin: 0 } }),
  SynchroResultView: () => openScreen('SynchroResultView', { PassFlag: 1, Prize: { Coin: 100 } }),
  groupSeen: () => openScreen('SynchroResultView', { PassFlag: 1, Prize: {} }, false),
};
