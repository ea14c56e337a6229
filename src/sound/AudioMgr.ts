import { GameData } from '../core/GameData';
import { sounds } from '../engine/sound/sounds';
import { clock } from '../engine/time/clock';
import { SoundUtil } from './SoundUtil';
import { hush } from './say';
import { sentenceVoice, wordVoice } from './voicePaths';

const LONGEST = 6000;

/** Plays voices for callers that must go on in any case: each hears the end exactly once, at the latest after 6 s. */
class AudioManager {
  playSound(path: string, done?: () => void) {
    // Who taps again while a word is said hears it out: two voices at once are none.
    if (!done && sounds.isPlaying(GameData.ASSETS_URL + path)) return;
    const call = {
      end() {
        clock.cancelAll(call);
        call.end = () => {};
        done?.();
      },
    };
    clock.after(LONGEST, () => call.end(), call);
    SoundUtil.playSound(path, () => call.end());
  }

  /** An explanation gives way to the word. */
  playRemoteWord(word: string, done?: () => void) {
    if (sounds.isPlaying('sound/aside/')) hush();
    this.playSound(wordVoice(word, GameData.useUS), done);
  }

  playRemoteSentence(sentence: string, done?: () => void) {
    this.playSound(sentenceVoice(sentence, GameData.useUS), done);
  }
}

export const AudioMgr = new AudioManager();
