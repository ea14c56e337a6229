import { drawing, fade, tag } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { rect } from '../../content/art/frames';
import { letters } from '../../content/art/lettering';
import { TONES, type Tone } from '../../content/art/look';
import { fittedPieces, wordDrawing } from '../../content/art/wordPictures';
import { courseGames } from '../../content/phonics/courseGames';
import { phonicsLessons } from '../../content/phonics/lessons';
import { wordOnCard } from '../../content/texts/letterGroups';
import { type Word, words } from '../../content/words';
import { findWord } from '../../content/words/findWord';
import type { CourseGame } from '../../src/core/courseRecords';

const INK = '#6b3d12';
const MARK = '#e5483b';

/** Letters, and below them a word that has them. */
function card(width: number, height: number, title: string, word: Word) {
  const middle = width / 2;
  return drawing(
    width,
    height,
    rect([0, 0, width, height], 0, fade(['#fff6dd', '#ffe3a6'])),
    letters(title, middle, height * 0.25, height * 0.22, { font: 'word', fill: MARK, edge: '#ffffff' }),
    wordDrawing(word, middle, height * 0.55, height * 0.42),
    letters(word.word, middle, height * 0.92, height * 0.13, { font: 'word', fill: INK }),
  );
}

/** A letter group of the phonics course with the first of its words, and "ch2" with the second. */
export function spellCard(letters: string, nr: string) {
  const word = findWord(wordOnCard(letters, nr) ?? '');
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

const COLOURS: Tone[] = ['green', 'blue', 'orange', 'purple', 'red'];

const lessons = new Map(courseGames.map((lesson) => [String(lesson.Id), lesson]));
/** The lessons after the letters. */
const groupLessons = new Map(phonicsLessons.map((lesson) => [lesson.id, lesson]));

/** What a lesson begins with: letters, and a word that has them. */
function firstOf({ Id, Level, Info }: CourseGame) {
  const group = groupLessons.get(Id)?.groups[0];
  if (!group) return { text: Level === 'L1' ? Info.slice(0, 3) : '', word: wordWith(Info[0].toLowerCase()) };
  // The fewer things there are, the larger they are seen.
  const [word] = group.words
    .map(findWord)
    .filter((each) => each?.picture.length)
    .sort((one, other) => Number(one?.picture.length) - Number(other?.picture.length));
  return { text: group.letters, word };
}

const cover = (tone: Tone, left: string, right: string) =>
  drawing(
    480,
    270,
    rect([0, 0, 480, 270], 0, fade([TONES[tone][0], TONES[tone][1]])),
    tag('circle', { cx: 360, cy: 135, r: 116, fill: '#fff', opacity: 0.4 }),
    left,
    right,
  );

/** What stands before the film of a lesson, with room for a button in its lower left corner, or before a review. */
export function lessonCover(name: string) {
  if (name.startsWith('review'))
    return () =>
      cover(
        name.endsWith('2') ? 'red' : 'purple',
        emoji('trophy', 130, 135, 170),
        emoji('star', 360, 135, 150),
      );
  const lesson = lessons.get(name);
  if (!lesson) return;
  const tone = COLOURS[Number(lesson.Level.slice(1)) % COLOURS.length];
  const { text, word } = firstOf(lesson);
  const size = text.length > 3 ? 76 : 110;
  return () =>
    cover(
      tone,
      letters(text, 122, 112 + size * 0.36, size, { font: 'word', edge: TONES[tone][2] }),
      word ? fittedPieces(word.picture, 360, 135, 200, 200) : '',
    );
}
