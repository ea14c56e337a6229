import { namedIn } from '../../../core/rules/courseQuestions/titles';
import type { GameNode } from '../../../engine/node';
import { say } from '../../../sound/say';
import { itemSound } from '../record/media';

/** Lines for titles that have these characters; the first that fits is said. */
const LINES = {
  找出有: 'letters',
  元音和: 'vowelOf',
  不发音: 'silent',
  元音字母: 'vowels',
  辅音字母: 'consonants',
  大写字母是哪个: 'capital',
  小写字母是哪个: 'small',
  匹配大写: 'matchCases',
  匹配字母名: 'matchSounds',
  匹配字母: 'matchWords',
  听音选单词: 'listen',
  听选: 'sound',
  听: 'hear',
};

/** Says a task to players who don't read yet, and then the letters or the word that it names. */
export function sayTask(title: string, screen: GameNode, goOn = () => sayNamed(title, screen)) {
  const [, line] = Object.entries(LINES).find(([part]) => title.includes(part)) ?? [];
  if (line) say(`sound/aside/games/${line}.wav`, screen, goOn);
  else goOn();
}

function sayNamed(title: string, screen: GameNode) {
  const named = namedIn(title);
  if (named) say(itemSound(named, 'Letter'), screen);
}
