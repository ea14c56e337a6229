import { list } from '../../engine/layout/description';
import { box, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

export const KEY_SKIN = {
  plain: 'img/wordGame/img_key.png',
  /** It calls for a finger. */
  wanted: 'img/wordGame/img_key_wanted.png',
};

/** What is typed on a keyboard. The fewer its keys, the larger they are. */
const KEYS = {
  letters: ['q w e r t y u i o p', 'a s d f g h j k l', 'z x c v b n m'],
  /** Capitals as well, and what was typed can be taken back. The last row leaves room for a button at each end. */
  words: ['q w e r t y u i o p del', 'a s d f g h j k l enter', 'capsLK z x c v b n m'],
  signs: ["q w e r t y u i o p ' del", 'a s d f g h j k l - enter', 'capsLK z x c v b n m . ! ? ,'],
};

const TRAY = { width: 738, height: 228, rim: 14 };
const HEIGHT = 70;

/** What stands on a key. */
const face = (name: string, x: number) =>
  name.length > 1
    ? picture(`img/wordGame/img_key_${name}.png`, { x, y: 31, anchorX: 0.5, anchorY: 0.5 })
    : label({
        text: name,
        font: FONT.word,
        bold: true,
        size: 38,
        color: COLOR.dark,
        x,
        y: 30,
        anchorX: 0.5,
        anchorY: 0.5,
      });

/** A hand that points at enter leaves the key above free. */
const LOWER = { handAt: { y: 52 } };

/** A key is as large as its share of the keyboard, so that a finger never falls between two. */
const key = (name: string, x: number, y: number, width: number) =>
  box(
    {
      name,
      x: x + width / 2,
      y,
      width,
      height: HEIGHT,
      anchorX: 0.5,
      anchorY: 0.5,
      mouseEnabled: true,
      ...(name === 'enter' && LOWER),
    },
    box(
      {},
      picture(KEY_SKIN.plain, { x: 2.5, y: 2, width: width - 5, height: 66, sizeGrid: '22,22,26,22' }),
      face(name, width / 2),
    ),
  );

function keysOf(rows: string[]) {
  const lines = rows.map((row) => row.split(' '));
  const longest = Math.max(...lines.map((names) => names.length));
  const pitch = (TRAY.width - 2 * TRAY.rim) / longest;
  return lines.flatMap((names, row) => {
    // Enter takes all that its row leaves.
    const rest = names.includes('enter') ? longest - names.length : 0;
    let x = (TRAY.width - (names.length + rest) * pitch) / 2;
    return names.map((name) => {
      const width = (name === 'enter' ? 1 + rest : 1) * pitch;
      x += width;
      return key(name, x - width, 45 + row * HEIGHT, width);
    });
  });
}

/** The keyboard on the screen, wider than the book on which it lies. Each key bears the name of its letter. */
export const keyBox = (typed: keyof typeof KEYS = 'letters') =>
  box(
    { var: 'keyBox', x: 650 - TRAY.width / 2, y: 466 },
    picture('img/wordGame/img_key_tray.png', {
      sizeGrid: '40,40,46,40',
      width: TRAY.width,
      height: TRAY.height,
    }),
    box({ var: 'keys' }, ...keysOf(KEYS[typed])),
  );

const CELL = { width: 84, height: 70 };

const letterCell = () =>
  box(
    { ...CELL, anchorX: 0.5, anchorY: 0.5 },
    picture(KEY_SKIN.plain, { var: 'cap', sizeGrid: '22,22,26,22', ...CELL }),
    picture('img/wordGame/img_key_wrong.png', {
      var: 'bg2',
      sizeGrid: '22,22,26,22',
      ...CELL,
      visible: false,
    }),
    label({
      var: 'charTxt',
      font: FONT.word,
      bold: true,
      size: 42,
      x: CELL.width / 2,
      y: 31,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  );

/**
 * The letters of one word in place of the whole keyboard. Beside the picture stands which part of the word these
 * letters are.
 */
export const letterBox = () =>
  box(
    { var: 'letterBox', x: 650, y: 573 },
    list({ var: 'wordKeyList', spaceX: 8, spaceY: 6 }, letterCell()),
    label({ var: 'wordsIdxTxt', size: 28, color: COLOR.soft, x: 286, y: -270, anchorX: 1, anchorY: 0.5 }),
  );
