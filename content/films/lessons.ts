/*
 * Makes a film for each phonics lesson that isn't a review. A pet greets, shows all groups of the
 * lesson at once, teaches them one after another and ends with the same overview. The steps for a
 * group come from `teach`, so the names hidden here have to match those it shows.
 */
import { topics } from '../phonics/course';
import { phonicsLessons, type Topic } from '../phonics/lessons';
import type { Film, Step, Thing } from './Film';
import { MIDDLE, PETS, PLACES, type Taught, teach, written } from './groups';
import { letterNamed } from './letters';
import { letter } from './things';

interface Lesson {
  id: number;
  topic: Topic;
  title: string;
  groups: Taught[];
}

/**
 * Lessons with `letters` get one group per letter and their topic as title; others keep their
 * groups and the part of the title before the colon.
 */
const lessons = (): Lesson[] =>
  phonicsLessons
    .filter(({ isReview }) => !isReview)
    .map(({ letters, groups, title, ...lesson }) =>
      letters
        ? { ...lesson, title: lesson.topic, groups: [...letters.toLowerCase()].map(letterNamed) }
        : { ...lesson, title: title.split('：')[0], groups },
    );

const who = 'pet';

function lessonFilm({ topic, title, groups }: Lesson, turn: number): Film {
  // Long rows shrink to fit: three groups of two letters make 10 characters with the gaps, so the
  // size is 90.
  const size = Math.min(100, 900 / groups.map(written).join('  ').length);
  const all = groups.map((group, i): [string, Thing] => {
    const x = MIDDLE + ((i - (groups.length - 1) / 2) * 640) / groups.length;
    return [`group${i}`, letter(written(group), x, 250, size)];
  });
  const shows = Object.fromEntries(all);
  const names = Object.keys(shows).join(' ');
  return {
    accent: 'uk',
    place: PLACES[turn % PLACES.length],
    cast: { [who]: { pet: PETS[turn % PETS.length], x: 175, size: 1.3 } },
    script: [
      {
        who,
        does: 'wave',
        tells: '你好！',
        wait: 0.1,
        shows: { title: { text: title, x: MIDDLE, y: 75, size: 62, color: '#ff9a1f' } },
      },
      { who, tells: topics[topic], shows },
      ...groups.flatMap((group, i): Step[] => {
        // At most two words are asked for, so hiding `word0` and `word1` clears the row before the
        // next group.
        const [first, ...others] = teach(who, group, groups.length > 3 || group.name ? 1 : 2);
        return [{ ...first, hides: i ? 'word0 word1' : `title ${names}` }, ...others];
      }),
      { who, does: 'show', tells: '一起去玩游戏吧！', plays: 'getstar', hides: 'letters word0 word1', shows },
    ],
  };
}

/** What the learning lessons of the course teach, told by one of the pets. */
export const lessonFilms = (): Record<string, () => Film> =>
  Object.fromEntries(
    lessons().map((lesson, turn) => [`course/${lesson.id}`, () => lessonFilm(lesson, turn)]),
  );
