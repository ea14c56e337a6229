import type { StoryPage } from '../../src/core/state/LoadedTables';
import { Unfit } from '../slips';
import { check, partsOf, readLine } from '../written';

const BACKGROUNDS = ['bg1', 'bg2', 'bg3', 'bg4', 'bg5', 'bg6'];
const COMIC = Array.from({ length: 13 }, (_, i) => `${i + 1}`);
const PEOPLE = ['role', '村长frey', 'pet1', 'pet2', 'pet3', 'petall'];
/** Stands for the role of the player. */
const PLAYER = 'rolename';

/** Who speaks, as the game names them. */
const SPEAKERS: Record<string, string> = {
  旁白: '旁白',
  老村长: '老村长',
  大魔王: '',
  Bugo: 'Bugo',
  Lola: 'Lola',
  Moe: 'Moe',
  你: PLAYER,
};

type Seen = Pick<StoryPage, 'bg' | 'person1' | 'person2' | 'cartoons'>;
type Said = Pick<StoryPage, 'title' | 'dialog' | 'en'>;

const SILENCE: Said = { title: '', dialog: '', en: '' };

function readSeen(text: string): Seen {
  const [bg, ...others] = text.split(/, */);
  const shown = Object.fromEntries(
    others.map((each) => {
      const [place, ...names] = each.split(' ');
      return [check(place, ['left', 'right', 'comic']), names];
    }),
  );
  const person = (place: string) => shown[place] && check(shown[place].join(' '), PEOPLE);
  return {
    bg: check(bg, BACKGROUNDS),
    person1: person('left'),
    person2: person('right'),
    cartoons: shown.comic?.map((nr) => Number(check(nr, COMIC))),
  };
}

function readSaid(text: string): Said {
  if (text === '……') return SILENCE;
  const [, who, dialog, en] = /^(.*?)[：:](.+) \/ (.+)$/.exec(text) ?? [];
  if (!en) throw new Unfit('要写成 旁白：中文 / English', 'write it as 旁白：Chinese / English');
  return { title: SPEAKERS[check(who, Object.keys(SPEAKERS))], dialog: dialog.trim(), en: en.trim() };
}

let seen: Seen = { bg: BACKGROUNDS[0] };
const pages = partsOf('texts/story.txt').flatMap(({ name, lines }) => {
  seen = readLine(name, readSeen, seen);
  const now = seen;
  // Some pages have events of their own, by their number: a line that can't be read keeps its page.
  return lines.filter(({ text }) => text).map((line) => ({ ...readLine(line, readSaid, SILENCE), ...now }));
});

/**
 * The pages with their numbers and voices, which are numbered, too: first the lines of others, then the player's. The
 * player's lines have a voice for each role, so their name is completed by the role.
 */
export function story(): StoryPage[] {
  let told = 0;
  let spoken = pages.filter(({ title, dialog }) => dialog && title !== PLAYER).length;
  return pages.map((page, index) => {
    const id = index + 1;
    if (!page.dialog) return { id, ...page };
    return { id, ...page, sound: page.title === PLAYER ? `${++spoken}` : `${++told}.wav` };
  });
}
