import { courseGames } from '../phonics/courseGames';
import { phonicsLessons } from '../phonics/lessons';
import type { Film, Step, Thing } from './Film';
import { MIDDLE, PETS, PLACES, type Taught, teach, written } from './groups';
import { letterNamed } from './letters';
import { letter } from './things';

/** What there is to tell about a lesson, by its title. */
const RULES: [title: RegExp, told: string][] = [
  [/^元音字母/, '这五个字母是元音，单词都离不开它们。'],
  [/^短元音/, '短元音，声音短短的，读一下就停。'],
  [/^双写/, '两个一样的字母，只读一个声音。'],
  [/^辅音组合/, '两个字母手拉手，变成一个新的声音。'],
  [/^辅音连缀/, '两个辅音排排站，一个接一个，快快读。'],
  [/^神奇的/, '词尾的 E 不出声，它让前面的元音说出自己的名字。'],
  [/^短音和长音/, '词尾来了一个 E，短音就变成长音。'],
  [/两个声音/, '一样的字母，在不同的单词里有两个声音。'],
  [/^元音加/, '元音后面跟着 R，声音就变了。'],
  [/^不发音/, '嘘！有的字母在睡觉，它们不出声。'],
  [/^软软的/, '后面跟着 E 或者 I，声音就变软了。'],
  [/^词尾/, '好多单词都有这样的尾巴。'],
  [/元音|长音/, '两个字母手拉手，一起发一个声音。'],
  [/^字母/, '每个字母有自己的名字，也有自己的声音。'],
  [/./, '这几个字母总是在一起，听一听它们的声音。'],
];

interface Lesson {
  title: string;
  groups: Taught[];
}

/** The learning lessons by their numbers; those of the first level teach letters. */
function lessons(): [id: number, Lesson][] {
  const ofGroups = new Map(phonicsLessons().map((lesson) => [lesson.id, lesson]));
  return courseGames().flatMap(({ Id, Info, Type }): [number, Lesson][] => {
    if (Type !== '学习') return [];
    const lesson = ofGroups.get(Id);
    if (lesson) return [[Id, { title: Info.split('：')[0], groups: lesson.groups }]];
    const isRun = /^[A-Z]+$/.test(Info);
    const groups = [...(isRun ? Info : 'AEIOU').toLowerCase()].map(letterNamed);
    return [[Id, { title: isRun ? '字母' : '元音字母', groups }]];
  });
}

const who = 'pet';

function lessonFilm({ title, groups }: Lesson, turn: number): Film {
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
      { who, tells: RULES.find(([start]) => start.test(title))?.[1], shows },
      ...groups.flatMap((group, i): Step[] => {
        const [first, ...others] = teach(who, group, groups.length > 3 || group.name ? 1 : 2);
        return [{ ...first, hides: i ? 'word0 word1' : `title ${names}` }, ...others];
      }),
      { who, does: 'show', tells: '一起去玩游戏吧！', plays: 'getstar', hides: 'letters word0 word1', shows },
    ],
  };
}

/** What the learning lessons of the course teach, told by one of the pets. */
export const lessonFilms = (): Record<string, () => Film> =>
  Object.fromEntries(lessons().map(([id, lesson], turn) => [`course/${id}`, () => lessonFilm(lesson, turn)]));
