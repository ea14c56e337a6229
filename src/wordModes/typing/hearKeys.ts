import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import type { Owner } from '../../engine/owner';
import { stage } from '../../engine/stage';
import { MessageManager } from '../../net/MessageManager';

/** The Control key speaks the word again. Android counts its keys in its own way, and has two of them. */
const CONTROL = { web: [17], android: [113, 114] };

interface Keys {
  /** For modes in which words are typed. Empty for a key that is no letter. */
  typed?(letter: string): void;
  control(): void;
}

/** Hears a real keyboard, also the one of the phone app around the game. */
export function hearKeys(owner: Owner, { typed = () => {}, control }: Keys) {
  if (GameData.environment === 'ios') return void MessageManager.listen('ios_keyinput', typed, owner);
  const isAndroid = GameData.environment === 'android';
  const controls = isAndroid ? CONTROL.android : CONTROL.web;
  const letterOf = isAndroid ? letterOnAndroid : GameDataController.getAlphabetDataModule;
  const released = ({ keyCode }: { keyCode: number }) =>
    controls.includes(keyCode) ? control() : typed(letterOf(keyCode)?.name ?? '');
  stage.on('keyup', released, owner);
}

const letterOnAndroid = (code: number) =>
  GameData.alphabetDataModule?.find(({ andriodCode }) => andriodCode === code);
