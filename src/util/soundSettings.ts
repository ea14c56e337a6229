import { GameData } from '../core/GameData';
import { storage } from '../core/storage';
import { type Owner, onRelease } from '../engine/owner';
import { music, sounds } from '../engine/sound/sounds';
import { onIos } from './device';
import { SoundUtil } from './SoundUtil';

const isOn = (key: string) => storage.getItem(key) !== '0';
const levelOf = (key: string, usual: number) => Number(storage.getItem(key) ?? usual) / 100;
const quietScreens = new Set<Owner>();

/** How loud music is to be now, 0 to 1. */
export function musicLevel() {
  return quietScreens.size || !isOn('bgmOn') ? 0 : levelOf('bgmValue', 50);
}

/** Takes over what the player has set: at the start of the hub, and after each change of a switch. */
export function applySoundSettings() {
  GameData.playSound = isOn('soundOn');
  GameData.playAside = GameData.playSound && isOn('asideOn');
  GameData.soundSet = GameData.playSound ? 1 : 0;
  GameData.useUS = isOn('useUS');
  sounds.volume = levelOf('soundValue', 100);
  music.volume = musicLevel();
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
