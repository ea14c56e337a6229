import { GameData } from '../core/GameData';
import { clock } from '../engine/time/clock';
import { SoundUtil } from './SoundUtil';
import { sentenceVoice, wordVoice } from './voicePaths';

const LONGEST = 6000;

/** Plays voices for callers that must go on in any case: each hears the end exactly once, at the latest after 6 s. */
class AudioManager {
  playSound(path: string, done?: () => void) {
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

  playRemoteWord(word: string, done?: () => void) {
    this.playSound(wordVoice(word, GameData.useUS), done);
  }

  playRemoteSentence(sentence: string, done?: () => void) {
    this.playSound(sentenceVoice(sentence, GameData.useUS), done);
  }
}

export const AudioMgr = new AudioManager();
