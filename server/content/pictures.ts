import { type Drawing, drawing, fade } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { rect } from '../../content/art/frames';
import type { Group } from '../../content/words';
import { avatarIcon, type Icon, monsterIcon, propIcon } from './icons';
import { wordNamed } from './wordNamed';

/** A soft ground for each group of words, light above. */
const GROUNDS: Record<Group, [string, string]> = {
  animals: ['#e9fbd8', '#b8e58a'],
  food: ['#fff4d6', '#ffd58a'],
  body: ['#ffe9e0', '#ffc2ab'],
  home: ['#fdeedd', '#f1c99a'],
  school: ['#e6f3ff', '#a9d4fb'],
  play: ['#ffe6f3', '#ffb6d9'],
  travel: ['#e2fbff', '#9de6f2'],
  weather: ['#e9f2ff', '#b4cdf8'],
  people: ['#fff0e6', '#ffcfa8'],
  doing: ['#efffe9', '#b9eeaa'],
  'colours and numbers': ['#f3ecff', '#cfb8fb'],
  feelings: ['#fffbdc', '#ffe98a'],
};

function wordPicture(name: string) {
  const word = wordNamed(name);
  if (!word) return;
  return () =>
    drawing(640, 320, rect([0, 0, 640, 320], 0, fade(GROUNDS[word.group])), emoji(word.pic, 320, 160, 260));
}

const icon = (found: Icon | undefined, size = 120) =>
  found && (() => drawing(size, size, emoji(found[0], size / 2, size / 2, size * 0.92, found[1])));

const itemPicture = (name: string) => {
  const word = wordNamed(name);
  return word && icon([word.pic], 240);
};

function card(found: Icon | undefined) {
  if (!found) return;
  return () =>
    drawing(
      300,
      420,
      rect([4, 4, 292, 412], 28, fade(['#bfefff', '#5db8f0']), '#fff7dd', 8),
      emoji(found[0], 150, 200, 240, found[1]),
    );
}

/** What the picture of each family shows. */
const families: [RegExp, (...parts: string[]) => (() => Drawing) | undefined][] = [
  [/^imgs\/words\/(.+)\.jpg$/, wordPicture],
  [/^imgs\/icon\/prop\/(\d+(?:_new)?)\.png$/, (id) => icon(propIcon(id))],
  [/^imgs\/icon\/avatar\/([\d-]+)\.png$/, (key) => icon(avatarIcon(key))],
  [/^imgs\/icon\/achieve\/(\d+)\.png$/, (id) => icon(['sports-medal', { hue: (Number(id) * 37) % 360 }])],
  [/^imgs\/newcard\/(\d+)-(\d+)\.png$/, (island, level) => card(monsterIcon(+island, +level))],
  [/^smallgame\/imgs\/words\/(.+)\.png$/, itemPicture],
];

/** The drawing under this path; nothing for a name that nobody knows. */
export function pictureAt(path: string) {
  for (const [pattern, draw] of families) {
    const match = pattern.exec(path);
    if (match) return draw(...match.slice(1));
  }
}
