/*
 * Checks how keys reach the typing handlers: through `hearKeys` on the web, Android and iOS, and
 * through `Keyboard` for the keys on the screen. Both are given `told`, whose handlers write into
 * `heard`, so one list shows which of them ran and in what order.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { alphabet } from '../../../content/tables/keys';
import { GameData } from '../../../src/core/GameData';
import { viewLayout } from '../../../src/engine/layout/layout';
import { GameNode } from '../../../src/engine/node';
import { release } from '../../../src/engine/owner';
import { Dialog } from '../../../src/engine/screen';
import { box } from '../../../src/kit/panels';
import { TestDis } from '../../../src/net/TestDis';
import { hearKeys, type Keys } from '../../../src/widgets/typing/hearKeys';
import { Keyboard } from '../../../src/widgets/typing/Keyboard';
import { keyBox } from '../../../src/widgets/typing/keyBox';
import { key, press, tap } from '../../support/player';

let heard: string[] = [];
const player = new GameNode();

/**
 * The handlers look up `heard` when they run, so a test can start over by assigning a new array.
 */
const told: Required<Keys> = {
  typed: (character) => heard.push(character),
  enter: () => heard.push('enter'),
  erase: () => heard.push('erase'),
  left: () => heard.push('left'),
  right: () => heard.push('right'),
  control: () => heard.push('control'),
  alt: () => heard.push('alt'),
};

beforeEach(() => {
  heard = [];
  GameData.alphabetDataModule = alphabet;
});

// Listening is tied to `player`. Without the release, the listeners of one test would go on
// hearing the keys of the next.
afterEach(() => release(player));

const codes = (...all: number[]) => {
  for (const code of all) key(code);
};

it.each([
  [
    'web',
    () => {
      for (const character of "aB'-?") key(0, character);
      // 112 has no handler and adds nothing: twelve keys, eleven entries.
      codes(13, 8, 37, 39, 17, 18, 112);
    },
    ['a', 'B', "'", '-', '?', 'enter', 'erase', 'left', 'right', 'control', 'alt'],
  ],
  [
    'android',
    () => codes(29, 75, 66, 67, 21, 22, 113, 114, 4),
    ['a', "'", 'enter', 'erase', 'left', 'right', 'control', 'control'],
  ],
  [
    'ios',
    () => ['a', 'B', 'yinhao', 'return', 'del'].forEach((k) => void TestDis.Emit('ios_keyinput', k)),
    ['a', 'B', "'", 'enter', 'erase'],
  ],
] as const)('tells what is typed on the %s, once for each key', (environment, type, expected) => {
  // The platform decides how a key is read: Enter is 13 on the web and 66 on Android, while iOS
  // sends names such as `yinhao` for the apostrophe.
  GameData.environment = environment;
  hearKeys(player, told);
  type();
  expect(heard).toEqual(expected);
});

it('takes back as long as the key is held, and writes a letter once', () => {
  GameData.environment = 'web';
  hearKeys(player, told);
  // One press and two repeats give a single `p` but three times `erase`.
  for (const repeat of [false, true, true]) {
    key(80, 'p', repeat);
    key(8, '', repeat);
  }
  expect(heard).toEqual(['p', 'erase', 'erase', 'erase']);
});

it('keeps what is typed over a question from the game beneath it', () => {
  GameData.environment = 'web';
  hearKeys(player, told);
  const question = new Dialog();
  // With no closing effect `q` can follow at once, without stepping time. The keys pressed over
  // the question are dropped, not kept for later.
  question.closeEffect = null;
  question.show();
  key(80, 'p');
  key(13);
  question.close();
  key(81, 'q');
  expect(heard).toEqual(['q']);
});

it('has a keyboard on the screen for all that words are written with', () => {
  const screen = new (class extends viewLayout(box({}, keyBox('signs'))) {})();
  screen.show();
  new Keyboard(screen.keys, told);
  // The second `capsLK` switches capitals off again, so `s` arrives as `S` and `h` stays small.
  for (const name of ['t', '-', 'capsLK', 's', 'capsLK', 'h', '!', 'del', 'enter'])
    press(screen.keys.child(name) ?? screen);
  expect(heard).toEqual(['t', '-', 'S', 'h', '!', 'erase', 'enter']);

  heard = [];
  // Capitals stay after a double tap; letters are heard however fast they come.
  for (const name of ['capsLK', 'capsLK', 's', 's']) tap(screen.keys.child(name) ?? screen, 150);
  expect(heard).toEqual(['S', 'S']);
});
