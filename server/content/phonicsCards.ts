import { drawing, fade, tag } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { rect } from '../../content/art/frames';
import { letters } from '../../content/art/lettering';
import { TONES, type Tone } from '../../content/art/look';
import { wordDrawing } from '../../content/art/wordPictures';
import { courseGames } from '../../content/tables/courseGames';
import { letterGroups } from '../../content/texts/letterGroups';
import { type Word, words } from '../../content/words';
import { findWord } from '../../content/words/records';

const INK = '#6b3d12';
const MARK = '#e5483b';

const look = { font: 'word', fill: INK } as const;

/** Letters, and below them a word that has them. `nr` counts the cards of a group from 1. */
function card(width: number, height: number, title: string, word: Word) {
  const middle = width / 2;
  return drawing(
    width,
    height,
    rect([0, 0, width, height], 0, fade(['#fff6dd', '#ffe3a6'])),
    letters(title, middle, height * 0.25, height * 0.22, { ...look, fill: MARK, edge: '#ffffff' }),
    wordDrawing(word, middle, height * 0.55, height * 0.42),
    letters(word.word, middle, height * 0.92, height * 0.13, look),
  );
}

const groups = new Map(letterGroups.flat(2).map((group) => [group.letters, group]));

/** A letter group of the phonics course with the first of its words, and "ch2" with the second. */
export function spellCard(letters: string, nr: string) {
  const word = findWord(groups.get(letters)?.words[(Number(nr) || 1) - 1] ?? '');
  return word && (() => card(400, 300, letters, word));
}

/** The first word in which a letter is heard, where there is one, at its beginning. */
function wordWith(letter: string) {
  const found = words.filter(
    ({ sounds, picture }) => picture.length && sounds.some(({ letters }) => letters === letter),
  );
  return found.find(({ word }) => word.startsWith(letter)) ?? found[0];
}

/** A letter of the typing course. */
export const letterCard = (letter: string) => () =>
  card(300, 300, letter + letter.toLowerCase(), wordWith(letter.toLowerCase()));

const GAMES: Record<string, string> = {
  UFO: 'flying-saucer',
  怪物开窗: 'window',
  字母排序: 'input-latin-uppercase',
  字母游戏: 'input-latin-lowercase',
  字母发音: 'ear',
  动物园: 'lion',
  喂鲸鱼: 'spouting-whale',
  Bingo: 'bullseye',
  跳格子: 'frog',
  飞船探险: 'flying-saucer',
  海钓王: 'fishing-pole',
  恐龙蛋: 'sauropod',
  山洞探险: 'flashlight',
  疯狂赛车: 'racing-car',
  降落伞: 'parachute',
  炮击怪兽: 'water-pistol',
};
const COLOURS: Tone[] = ['green', 'blue', 'orange', 'purple', 'red'];

const lessons = new Map(courseGames().map((lesson) => [String(lesson.Id), lesson]));

/** What stands before the film of a lesson, or before a review. */
export function lessonCover(name: string) {
  const lesson = lessons.get(name);
  if (!lesson && !name.startsWith('review')) return;
  const level = Number(lesson?.Level.slice(1) ?? name.slice(6)) || 1;
  const [light, full, foot] = TONES[COLOURS[level % COLOURS.length]];
  return () =>
    drawing(
      480,
      270,
      rect([0, 0, 480, 270], 0, fade([light, full])),
      tag('circle', { cx: 240, cy: 112, r: 84, fill: '#fff', opacity: 0.35 }),
      emoji(lesson ? (GAMES[lesson.GameName] ?? 'open-book') : 'light-bulb', 240, 112, 130),
      letters(lesson ? lesson.Info : '复习', 240, 238, lesson && lesson.Info.length > 12 ? 30 : 38, {
        edge: foot,
      }),
    );
}
