import { GameData } from '../core/GameData';
import { storage } from '../core/storage';
import { music } from '../engine/sound/sounds';
import { onIos } from './device';
import { SoundUtil } from './SoundUtil';

const isOn = (key: string) => storage.getItem(key) !== '0';
const quietScreens = new Set<object>();

/** How loud music is to be now, 0 to 1. */
export function musicLevel() {
  if (quietScreens.size || !isOn('bgmOn')) return 0;
  return Number(storage.getItem('bgmValue') ?? 50) / 100;
}

/** Takes over what the player has set: at the start of the hub, and after each change of a switch. */
export function applySoundSettings() {
  GameData.playSound = isOn('soundOn');
  GameData.playAside = GameData.playSound && isOn('asideOn');
  GameData.soundSet = GameData.playSound ? 1 : 0;
  GameData.useUS = isOn('useUS');
  music.volume = musicLevel();
}

/** For screens that need quiet. Gives what brings the music back, once no other screen needs it. */
export function quietMusic() {
  const screen = {};
  quietScreens.add(screen);
  music.volume = 0;
  if (onIos()) SoundUtil.currSoundChannel?.pause();
  return () => {
    quietScreens.delete(screen);
    music.volume = musicLevel();
    if (!quietScreens.size) SoundUtil.resumeMusic();
  };
}
