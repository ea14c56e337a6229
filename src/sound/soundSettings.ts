import { GameData } from '../core/GameData';
import { storage } from '../core/storage';
import { onIos } from '../engine/device';
import { type Owner, onRelease } from '../engine/owner';
import { music } from '../engine/sound/sounds';
import { SoundUtil } from './SoundUtil';

/** Music, effects with narration, and American voices. */
type Switch = 'bgmOn' | 'soundOn' | 'useUS';

/** On until the player says otherwise. */
export const isOn = (key: Switch) => storage.getItem(key) !== '0';
const quietScreens = new Set<Owner>();

/** How loud music is to be now, 0 to 1. */
export function musicLevel() {
  return quietScreens.size || !isOn('bgmOn') ? 0 : Number(storage.getItem('bgmValue') ?? 50) / 100;
}

/** Takes over what the player has set. */
export function applySoundSettings() {
  GameData.playSound = GameData.playAside = isOn('soundOn');
  GameData.soundSet = GameData.playSound ? 1 : 0;
  GameData.useUS = isOn('useUS');
  music.volume = musicLevel();
}

/** Changes a switch; the device remembers it. */
export function flip(key: Switch) {
  storage.setItem(key, isOn(key) ? '0' : '1');
  applySoundSettings();
}

/** The music is silent until this screen is gone, and comes back when no other needs quiet. */
export function quietMusic(screen: Owner) {
  quietScreens.add(screen);
  music.volume = 0;
  if (onIos()) SoundUtil.currSoundChannel?.pause();
}

onRelease((screen) => {
  if (!quietScreens.delete(screen) || quietScreens.size) return;
  music.volume = musicLevel();
  SoundUtil.resumeMusic();
});
