/*
 * Lets the player switch music, effects and the English voice, and keeps each choice in the
 * device's storage. A click runs through flip, which stores the new state and returns it, so that
 * the picture, the running sound and GameData all follow one value. The tab paints itself from
 * storage when it is built; later clicks repaint just what they change.
 */
import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import type { Image } from '../../engine/image';
import { music } from '../../engine/sound/sounds';
import { SoundTabUI } from '../../ui/login/settings/SoundTabUI';
import { SoundUtil } from '../../util/SoundUtil';

const MIDDLE_VOLUME = 50;

type Switch = 'bgmOn' | 'soundOn' | 'useUS';

/** What the device remembers; on until the player says otherwise. */
const isOn = (key: Switch) => storage.getItem(key) !== '0';

/**
 * A key that was never stored counts as on, so its first flip stores '0' and returns false.
 */
function flip(key: Switch) {
  const on = !isOn(key);
  storage.setItem(key, on ? '1' : '0');
  return on;
}

const showSwitch = (image: Image, on: boolean) => {
  image.skin = `img/setting/switch${on ? 'On' : 'Off'}.png`;
};

/** Music, effects, and whose English is spoken. Every change counts at once. */
export class SoundTab extends SoundTabUI {
  /**
   * Read once, when the tab is built. With nothing stored it is 50, which setVolume turns into
   * 0.5; a stored '0' stays 0, since ?? steps in for a missing value alone.
   */
  private readonly bgmSet = Number(storage.getItem('bgmValue') ?? MIDDLE_VOLUME);

  constructor() {
    super();
    this.bgmSwitch.on('click', this.onBgmSwitch, this);
    this.soundSwitch.on('click', this.onSoundSwitch, this);
    this.usukSwitch.on('click', this.onUsukSwitch, this);
    this.initView();
  }

  private initView() {
    showSwitch(this.bgmSwitch, isOn('bgmOn'));
    showSwitch(this.soundSwitch, isOn('soundOn'));
    this.showVoice(isOn('useUS'));
    this.setVolume();
    // The stored choice also has to reach music that is already running.
    if (!isOn('bgmOn')) SoundUtil.currSoundChannel?.pause();
  }

  private onBgmSwitch() {
    const on = flip('bgmOn');
    showSwitch(this.bgmSwitch, on);
    const { currSoundChannel: channel } = SoundUtil;
    if (!on) return channel?.pause();
    // Music that began while it was off began without a sound.
    this.setVolume();
    if (channel?.playing) channel.resume();
    else SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }

  private setVolume() {
    music.volume = this.bgmSet / 100;
  }

  private onSoundSwitch() {
    const on = flip('soundOn');
    showSwitch(this.soundSwitch, on);
    Object.assign(GameData, { playSound: on, playAside: on, soundSet: on ? 1 : 0 });
  }

  private onUsukSwitch() {
    GameData.useUS = flip('useUS');
    this.showVoice(GameData.useUS);
  }

  private showVoice(american: boolean) {
    this.usBtn.skin = `img/setting/${american ? 'changelefton' : 'changeoff'}.png`;
    this.ukBtn.skin = `img/setting/${american ? 'changerightoff' : 'changeon'}.png`;
  }
}
