/*
 * Draws the pictures of a bag: tabs in two states, buttons, empty places and the fragments, whose
 * file names are taken from their ids. The builders of tabs and empty places return functions, so
 * that an entry is drawn only when it is called.
 */
import { drawing, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { fragments } from '../fragments';
import { panel } from '../frames';
import { letters } from '../lettering';
import { signButton } from '../signs';
import { thing } from '../things';

/**
 * One size for both states, so a tab does not jump when it is chosen.
 */
const TAB = { width: 178, height: 70 };

/** A tab with its sign and its name; the chosen one is lit. */
const tab = (sign: string, name: string, chosen: boolean) => () => {
  const { width, height } = TAB;
  // These colours are spread into the options of panel, next to the radius, line and depth that
  // both states share.
  const look = chosen
    ? { fill: '#ffb43a', edge: '#b5600a', foot: '#8a4f1d' }
    : { fill: '#fff3d6', edge: '#d9a862', foot: '#c08a48' };
  // A chosen tab sets no fill and leaves that colour to letters.
  const written = chosen ? { edge: '#b5600a' } : { fill: '#8a5a24', edge: '#fff3d6' };
  // Names of three characters, such as 头像框, get smaller letters to fit beside the sign; those of
  // two keep 32.
  const size = name.length > 2 ? 28 : 32;
  return drawing(
    width,
    height,
    panel(width, height, { ...look, radius: 22, line: 4, depth: 6 }).body,
    thing(sign, 42, 32, 46),
    letters(name, 117, 41, size, written),
  );
};

/**
 * The unlit name comes first: 'All-1' and 'All' give All-1.png for the plain tab and All.png for
 * the lit one. Swapping them would light the wrong state.
 */
const tabs = (normal: string, selected: string, sign: string, name: string): Pictures => ({
  [`${normal}.png`]: tab(sign, name, false),
  [`${selected}.png`]: tab(sign, name, true),
});

/** An empty place where something will lie. */
const hollow = (size: number, dashes?: string) => () =>
  drawing(
    size,
    size,
    tag('rect', {
      x: 4,
      y: 4,
      width: size - 8,
      height: size - 8,
      rx: size / 5,
      fill: '#f6e3bd',
      stroke: '#dcb679',
      'stroke-width': 4,
      'stroke-dasharray': dashes,
    }),
  );

/** A backpack full of things. */
const chooseOne = () =>
  drawing(
    360,
    200,
    tag('ellipse', { cx: 180, cy: 184, rx: 120, ry: 14, fill: '#d9a862', opacity: 0.45 }),
    emoji('t-shirt', 124, 62, 84, { turn: -16 }),
    emoji('world-map', 236, 62, 80, { turn: 14 }),
    emoji('star', 180, 36, 58),
    emoji('backpack', 180, 122, 140),
    emoji('sparkles', 296, 130, 50),
  );

/** The bag. */
export const bag: Pictures = {
  ...tabs('All-1', 'All', 'backpack', '全部'),
  ...tabs('consume_n', 'consume_s', 'toolbox', '物品'),
  ...tabs('dress_n', 'dress_s', 't-shirt', '装扮'),
  ...tabs('decor_n', 'decor_s', 'framed-picture', '头像框'),
  ...tabs('stone_n', 'stone_s', 'hammer', '分解'),
  ...tabs('chiptab_n', 'chiptab_s', 'magic-wand', '合成'),
  'plus.png': () => signButton('plus', 'green', 64),
  'minus.png': () => signButton('minus', 'green', 64),
  'arrow.png': () => signButton('on', 'orange', 56),
  'choose.png': chooseOne,
  'empty.png': hollow(110),
  'equip_frame.png': hollow(140, '12 10'),
  ...Object.fromEntries(Object.entries(fragments).map(([id, draw]) => [`${id}.png`, draw])),
};
