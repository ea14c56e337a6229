import { letterSymbols } from '../../sounds/scores/gameVoices';
import { ask, type Draft } from './ask';
import { alike } from './ears';

/** Questions of the letter course. Letters are given as capitals. */

/** Words that begin with the sound of their letter; x ends them. */
const wordsOf: Record<string, string[]> = Object.fromEntries(
  `apple ant animal, ball bus bird, cat cup cow, dog duck door, egg elephant elbow, fish fork frog, girl goat guitar,
   hat hand horse, insect inside, jam jacket jump, kite king kangaroo, lion leg lamp, milk moon monkey, nose nine neck,
   orange octopus ostrich, pig pen panda, queen question quilt, rabbit robot rain, sun sock sofa, tiger ten tomato,
   umbrella up under, van volcano violin, window water wolf, box fox six, yellow yogurt young, zero zoo zebra`
    .split(/,\s+/)
    .map((words, place) => [String.fromCharCode(65 + place), words.split(' ')]),
);

const small = (letter: string) => letter.toLowerCase();
const both = (letter: string) => letter + small(letter);

/** The letters in a run, to be asked one by one. */
export const inOrder = (letters: string[]): Draft[] => [ask('', [letters.join('')])];

export const matchCases = (letters: string[]): Draft[] => [
  ask(
    '匹配大写和小写字母',
    letters.map((letter) => `${letter}|${small(letter)}`),
  ),
];

export const matchNames = (letters: string[]): Draft[] => [ask('匹配字母名跟字母音', letters.map(both))];

export const matchWords = (letters: string[]): Draft[] => [
  ask(
    '匹配字母和单词',
    letters.map(both),
    letters.map((letter) => wordsOf[letter].join('|')),
  ),
];

/** Seven questions for the other case, which need no ear yet. */
export const otherCase = (letters: string[]): Draft[] =>
  Array.from({ length: 7 }, (_, row) => {
    const letter = letters[row % letters.length];
    const isSmall = Math.floor(row / letters.length) % 2 === 1;
    return isSmall
      ? ask(`${letter} 的小写字母是哪个？`, [small(letter)], ['*[a-z]'])
      : ask(`${small(letter)} 的大写字母是哪个？`, [letter], ['*[A-Z]']);
  });

export const hearNames = (letters: string[]): Draft[] => [ask('听音选字母', letters, ['*[A-Z]'])];

/** Without the letters that sound like another one here, as c does like k. */
export function hearSounds(letters: string[]): Draft[] {
  const soundsLike = (one: string) => (other: string) =>
    one !== other && alike(letterSymbols[small(one)], letterSymbols[small(other)]);
  const twins = Object.keys(wordsOf).filter((letter) => letters.some(soundsLike(letter)));
  return [ask('听音选字母', letters.map(both), [`*[${['Aa-Zz', ...twins.map(both)]}]`])];
}

export function hearWords(letters: string[], title: Draft['Title']): Draft[] {
  const words = letters.flatMap((letter) => wordsOf[letter]);
  return [ask(title, words, words)];
}

const vowels = [...'AEIOU'];
const consonants = [...'BCDFGHJKLMNPQRSTVWXZ'];

/** Nobody is asked about y, which can be either. */
export const findVowels = (): Draft[] => [ask('找出元音字母', vowels.map(small), ['*[A-Z,y]'])];
export const findCapitalVowels = (): Draft[] => [ask('找出元音字母', vowels, ['*[a-z,Y]'])];
export const findConsonants = (): Draft[] => [ask('找出辅音字母', consonants, vowels)];
