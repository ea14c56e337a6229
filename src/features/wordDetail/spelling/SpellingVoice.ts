import { GameData } from '../../../core/GameData';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { lightUp } from '../../../kit/runTime/lightUp';
import { SoundUtil } from '../../../sound/SoundUtil';
import { wordVoice } from '../../../sound/voicePaths';
import { type ChainItem, SoundGroupManager } from './SoundGroupManager';
import { type SpellingArea, Tab } from './SpellingArea';
import { findSlowVoice, partsChain, type Spoken, soundsChain } from './voices';

/** Time to see the word before it is heard. */
const PAUSE = 500;

/** Says the word as it is shown: whole, part by part, or sound by sound. Each part lights up as it is said. */
export class SpellingVoice {
  private readonly soundManager = new SoundGroupManager();
  /** Answers of the content server that were asked for before a stop come too late. */
  private turn = 0;
  private isAppearAni = false;
  private needPlaySound = false;

  constructor(private readonly area: SpellingArea) {}

  /** Begins soon, in place of any voice that is still to begin. */
  soon() {
    clock.after(PAUSE, this.playSpellSound, this);
  }

  /** Ends the voice, and any that is still to begin. */
  stop() {
    clock.cancelAll(this);
    this.needPlaySound = false;
    this.stopChain();
  }

  stopChain() {
    this.turn++;
    this.soundManager.stopSound();
    for (const tile of this.area.tiles) tile.alpha = 1;
  }

  /** Waits while the screen around it moves in. */
  setAppearAniStatus(isMoving: boolean) {
    this.isAppearAni = isMoving;
    if (!isMoving && this.needPlaySound) this.playSpellSound();
  }

  /** The whole word, however it is shown. */
  playWordSound() {
    const { area } = this;
    const { useUS } = GameData;
    sounds.stopAll();
    this.stopChain();
    // Words in pieces are taught the American way.
    const isWhole = area.tab === Tab.whole;
    const { word_audio_usa_url: american, word_audio_uk_url: british } = area.entry ?? {};
    const recorded = useUS || !isWhole ? american : british;
    if (recorded) SoundUtil.playSound(`/${recorded}`);
    else if (isWhole) SoundUtil.playSound(wordVoice(area.spelled, useUS));
    else this.findSlowWord((voice) => SoundUtil.playSound(voice));
    for (const target of this.wholeWord) if (target) lightUp(target);
    area.figuresHop();
  }

  private playSpellSound() {
    const { area, isAppearAni } = this;
    this.needPlaySound = isAppearAni;
    if (isAppearAni) return;
    // The guide may finish what it says.
    if (sounds.isPlaying('sound/guide/')) return this.soon();
    if (area.tab === Tab.phonics && area.sounds.length) this.saySounds();
    else if (area.tab !== Tab.whole && area.parts.length > 1) this.sayParts();
    else this.playWordSound();
  }

  private sayParts() {
    const { area } = this;
    const chain = this.itemsOf(partsChain(area.spelled, area.parts));
    this.soundManager.playSoundGroup(chain);
    this.findSlowWord((sound) => chain.push({ targets: this.wholeWord, sound }));
  }

  private saySounds() {
    const { area } = this;
    const chain = this.itemsOf(soundsChain(area.spelled, area.parts, area.sounds));
    this.findSlowWord((sound) =>
      this.soundManager.playSoundGroup([...chain, { targets: this.wholeWord, sound }]),
    );
  }

  private get wholeWord() {
    return [this.area.soundIcon, ...this.area.tiles];
  }

  private findSlowWord(found: (voice: string) => void) {
    const { turn } = this;
    findSlowVoice(this.area.spelled, (voice) => {
      if (turn === this.turn) found(voice);
    });
  }

  private itemsOf(chain: readonly Spoken[]): ChainItem[] {
    return chain.map(({ letters, part = 0, sound }) => ({
      targets: letters ? this.area.lettersAt(letters) : [this.area.partBoxes[part]],
      sound,
    }));
  }
}
