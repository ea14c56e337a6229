import type { GameNode } from '../../engine/node';
import { say } from '../../sound/say';
import { itemSound } from '../record/media';
import { namedIn } from '../record/titles';

/** What is said for a title that has these characters. */
const LINES = {
  找出有: 'letters',
  元音和: 'vowelOf',
  不发音: 'silent',
  元音字母: 'vowels',
  辅音字母: 'consonants',
  听音选单词: 'listen',
};

/** Says a task to players who don't read yet, and then the letters or the word that it names. */
export function sayTask(title: string, screen: GameNode) {
  const [, line] = Object.entries(LINES).find(([part]) => title.includes(part)) ?? [];
  const named = namedIn(title);
  const goOn = () => {
    if (named) say(itemSound(named, 'Letter'), screen);
  };
  if (line) say(`sound/aside/games/${line}.wav`, screen, goOn);
  else goOn();
}
