/*
 * Gathers the pictures for friends: stickers, tabs, rows, badges and round buttons. The stickers
 * are spread in first under their numbers, so a later entry with the same name would replace one.
 * Chosen and unchosen tabs and rows come from the same helpers and differ in colours, and in the
 * line for rows, so their sizes stay equal. A tab's plate is 200 wide in a drawing of 180, so its
 * right end lies outside and shows no edge.
 */
import { type Drawing, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { letters } from '../lettering';
import { PANEL, TONES, type Tone } from '../look';
import { petMood } from '../moods';
import { roundButton, signButton } from '../signs';
import { stickers } from '../stickers';

/** A row to be stretched as a nine-slice of 26, 30, 26, 30. */
const row = (light: string, full: string, edge: string, line = 3) =>
  drawing(120, 84, rect([2, 2, 116, 80], 22, fade([light, full]), edge, line));

/** A tab lies behind the panel, and the open one seems to belong to it. */
const tab = (light: string, full: string, edge: string) =>
  drawing(180, 116, rect([2, 2, 200, 112], 26, fade([light, full]), edge, 4));

/** The postman of the isles. */
const postman = () =>
  drawing(
    100,
    100,
    tag('circle', { cx: 50, cy: 50, r: 50, fill: fade(['#c9edff', '#7cc6f5']) }),
    emoji('owl', 50, 48, 76),
    emoji('love-letter', 70, 76, 38),
  );

/**
 * Returns a function, as the map of pictures needs one to call later. The button hands over c,
 * which serves as both x and y, so the emoji stays in the middle if the size of 88 changes; its
 * own 50 does not grow along.
 */
const coin = (tone: Tone, name: string) => (): Drawing => roundButton(tone, 88, (c) => emoji(name, c, c, 50));

/** Friends, and all that they can say to each other. */
export const friend: Pictures = {
  ...Object.fromEntries(Object.entries(stickers).map(([number, draw]) => [`${number}.png`, draw])),
  '选中.png': () => tab('#ffd98a', '#ffb64a', TONES.orange[2]),
  '未选中.png': () => tab('#f6dcae', '#e6c084', PANEL.edge),
  'normalbg.png': () => row('#fffdf8', '#fff1d4', '#ecca90'),
  'selectBg.png': () => row('#fff3c0', '#ffdc7d', '#f59a1f', 4),
  'tx_old.png': postman,
  'timebg.png': () => drawing(60, 28, rect([0, 0, 60, 28], 14, '#d9b98a')),
  'weidu.png': () => drawing(60, 30, rect([1, 1, 58, 28], 14, fade(['#ff7a6a', '#ee2f2f']), '#fff', 2)),
  'sl_bq.png': () => roundButton('orange', 84, (c) => petMood('tiger', c, c, 56, 'glad', 'laugh')),
  'sl_send.png': () =>
    roundButton(
      'blue',
      84,
      (c) =>
        emoji('speech-balloon', c, c + 2, 60) +
        letters('Hi!', c, c + 7, 20, { font: 'word', fill: TONES.blue[2] }),
    ),
  'talk.png': coin('green', 'speech-balloon'),
  'visit.png': coin('orange', 'house-with-garden'),
  'delete.png': coin('grey', 'wastebasket'),
  'search.png': () => drawing(40, 40, emoji('magnifying-glass-tilted-left', 20, 20, 38)),
  'swords.png': () => drawing(28, 28, emoji('crossed-swords', 14, 14, 27)),
  'back.png': () => signButton('back', 'blue', 60),
};
