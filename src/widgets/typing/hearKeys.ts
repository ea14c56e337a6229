import { GameData } from '../../core/GameData';
import type { KeyEvent } from '../../engine/keys';
import type { GameNode } from '../../engine/node';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { TestDis } from '../../net/TestDis';

/** What the player can tell with any keyboard, real or on the screen. */
export interface Keys {
  /** A letter or sign with its case, as far as the keyboard knows it: an Android phone only tells small letters. */
  typed?(character: string): void;
  enter?(): void;
  erase?(): void;
  left?(): void;
  right?(): void;
  /** The Control key speaks the word again. */
  control?(): void;
  /** The Alt key spells the word. */
  alt?(): void;
}

type Command = Exclude<keyof Keys, 'typed'>;

const ON_WEB: Record<number, Command> = {
  13: 'enter',
  8: 'erase',
  37: 'left',
  39: 'right',
  17: 'control',
  18: 'alt',
};
const ON_ANDROID: Record<number, Command> = {
  66: 'enter',
  67: 'erase',
  21: 'left',
  22: 'right',
  113: 'control',
  114: 'control',
};
const ON_IOS: Record<string, Command> = { return: 'enter', del: 'erase' };
const APOSTROPHE_ON_IOS = 'yinhao';

/** Keys that go on while they are held. */
const HOLDABLE: (Command | undefined)[] = ['erase', 'left', 'right'];

/** A player who has typed on a real keyboard needs none on the screen. */
export const keyboard = { isHeard: false };

/**
 * Hears a real keyboard, also the one of the phone app around the game. What is typed over another screen doesn't reach
 * the owner beneath it.
 */
export function hearKeys(owner: GameNode, keys: Keys) {
  const { environment } = GameData;
  if (environment === 'ios') return void TestDis.AddNotice('ios_keyinput', owner, onIos);
  const isAndroid = environment === 'android';
  const commands = isAndroid ? ON_ANDROID : ON_WEB;
  stage.on('keydown', pressed, owner);
  if (!isAndroid) stage.on('keypress', written, owner);

  function pressed({ keyCode, repeat }: KeyEvent) {
    const command = commands[keyCode];
    if (repeat && !HOLDABLE.includes(command)) return;
    if (command) obey(command);
    else if (isAndroid) write(letterOnAndroid(keyCode));
  }

  function written({ char, repeat }: KeyEvent) {
    if (!repeat) write(char);
  }

  function onIos(key: string) {
    const command = ON_IOS[key];
    if (command) obey(command);
    else write(key === APOSTROPHE_ON_IOS ? "'" : key);
  }

  function obey(command: Command) {
    if (screens.cover(owner)) return;
    keyboard.isHeard = true;
    keys[command]?.();
  }

  function write(character: string | undefined) {
    if (!character || screens.cover(owner)) return;
    keyboard.isHeard = true;
    keys.typed?.(character);
  }
}

const letterOnAndroid = (code: number) =>
  GameData.alphabetDataModule?.find(({ andriodCode }) => andriodCode === code)?.name.toLowerCase();
