/*
 * Shows the sound settings as switches and flips them on a tap. The settings live in soundSettings
 * and not here: a handler flips one, then showSwitches draws all of them from what is stored, so
 * picture and setting cannot drift apart.
 */
import type { Image } from '../../../engine/image';
import { SoundUtil } from '../../../sound/SoundUtil';
import { applySoundSettings, flip, isOn } from '../../../sound/soundSettings';
import { SoundTabUI } from './SoundTabUI';

const showSwitch = (image: Image, on: boolean) => {
  image.skin = `img/setting/switch${on ? 'On' : 'Off'}.png`;
};

/** Music, effects, and whose English is spoken. Every change counts at once. */
export class SoundTab extends SoundTabUI {
  constructor() {
    super();
    this.bgmSwitch.on('click', this.onBgmSwitch, this);
    this.soundSwitch.on('click', this.onSoundSwitch, this);
    this.usukSwitch.on('click', this.onUsukSwitch, this);
    this.showSwitches();
    applySoundSettings();
    // Opening the page also silences music that still plays although it is switched off.
    if (!isOn('bgmOn')) SoundUtil.currSoundChannel?.pause();
  }

  private showSwitches() {
    const american = isOn('useUS');
    showSwitch(this.bgmSwitch, isOn('bgmOn'));
    showSwitch(this.soundSwitch, isOn('soundOn'));
    // Each half has its own pair of pictures, and exactly one half is lit.
    this.usBtn.skin = `img/setting/${american ? 'changelefton' : 'changeoff'}.png`;
    this.ukBtn.skin = `img/setting/${american ? 'changerightoff' : 'changeon'}.png`;
  }

  private onBgmSwitch() {
    flip('bgmOn');
    this.showSwitches();
    const { currSoundChannel: channel } = SoundUtil;
    // isOn already gives the new value here, after the flip. Music that still counts as playing is
    // resumed instead of started over; with no such channel the home music begins.
    if (!isOn('bgmOn')) channel?.pause();
    else if (channel?.playing) channel.resume();
    else SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }

  private onSoundSwitch() {
    flip('soundOn');
    this.showSwitches();
  }

  private onUsukSwitch() {
    flip('useUS');
    this.showSwitches();
  }
}
