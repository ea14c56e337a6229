import { WordMode, wordModes } from '../../core/rules/wordMode';
import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import type { GameNode } from '../../engine/node';
import { tappedOnce } from '../../engine/pointer';
import { randomInt } from '../../engine/random';
import { sounds } from '../../engine/sound/sounds';
import { speaker } from '../../engine/sound/speaker';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import type { SpeechScore } from '../../net/protocol/speech';
import { ChishengManager } from '../../phone/recording/ChishengManager';
import { AudioMgr } from '../../sound/AudioMgr';
import { say } from '../../sound/say';
import { hearKeys } from '../typing/hearKeys';
import { ears } from './ears';
import { Microphone } from './Microphone';
import { isReadWell, type Task } from './task';

const NAME = wordModes[WordMode.Reading].name;

/** The last of these lines calls to listen, so the word has to be heard with it. */
const oneMore = (last: 1 | 2) => `again_${randomInt(0, last)}`;

/** The page hears a sound at least so much later than it has played it. Nobody speaks so soon. */
const ECHO = 100;
/** From the player's ear to the page. */
const WAY_BACK = 60;
const LONGEST_BEEP = 2000;

/**
 * Over when the player may speak, also where the sound doesn't tell its end. The player waits for this signal, so it comes
 * though effects are off.
 */
const beep = () =>
  new Promise<void>((over) => {
    const echo = Math.max(ECHO, (speaker.delay ?? 0) + WAY_BACK);
    sounds.play('sound/di.wav', { done: () => wallClock.after(echo, over, {}) });
    wallClock.after(LONGEST_BEEP, over, {});
  });

type MicrophoneParts = ConstructorParameters<typeof Microphone>[0];

/** A screen on which words are read aloud. */
interface Screen<Score extends SpeechScore> extends GameNode, MicrophoneParts {
  retryBtn: GameNode;
  playSoundBtn: GameNode;
  readonly board: {
    /** Another word is asked. */
    show(word: StudyWord, following?: StudyWord): void;
    /** The word can be read, or read again. */
    ask(): void;
  };
  speak(): void;
  task(word: string): Task<Score>;
  /** Seconds to speak, beside the ring around the microphone. */
  showTime?(left: number): void;
  judge(score: Score): void;
  /** Waits for a tap after a word that was taken. Without this the next word comes by itself. */
  goOn?(): void;
}

/** A set of words that the player reads aloud: one after the other, each until the server takes it. */
export class ReadingSet<Score extends SpeechScore> {
  words: readonly StudyWord[] = [];
  /** Words that were taken, and so the place of the next one: the server says it. */
  done = 0;
  /** A new word is heard before it is read. Nothing can be done while it is `held`. */
  step: 'new' | 'ready' | 'reading' | 'passed' | 'held' = 'held';
  readonly microphone: Microphone;

  constructor(private readonly screen: Screen<Score>) {
    this.microphone = new Microphone(screen);
    ChishengManager.clear();
    const speak = () => screen.speak();
    screen.startRecord.on('click', this.goOn, this);
    screen.retryBtn.on('click', this.goOn, this);
    screen.playSoundBtn.on('click', speak, this);
    hearKeys(screen, { control: speak, typed: (key) => key === ' ' && this.goOn() });
  }

  get word() {
    return this.words[this.done];
  }

  /** Asks the next word, if one is left. */
  next() {
    const { word, words, done } = this;
    this.step = word ? 'new' : 'held';
    if (!word) return false;
    DebugManager.addAction(`${NAME}开始答题：${word.word}`);
    this.microphone.reading = undefined;
    this.microphone.wait();
    this.screen.board.show(word, words[done + 1]);
    return true;
  }

  /** The player may hear the word, also while somebody is asked to allow the microphone. */
  get isFree() {
    return this.step === 'ready' || !!this.microphone.reading?.isAsked;
  }

  /** The word is said, and after a beep the player is heard, without a tap. */
  lead() {
    const { step, word } = this;
    if (step !== 'new' && !this.isFree) return;
    sounds.stopAll();
    // A voice that was cut off may still tell its end when another word is asked.
    AudioMgr.playRemoteWord(word.word, () => this.step === 'new' && this.word === word && this.callUp());
  }

  /** Nobody is called to speak who can't be heard. */
  private callUp() {
    if (!ears.areDeaf) return void this.read(true);
    this.step = 'ready';
    this.screen.board.ask();
    this.microphone.leadOn();
  }

  /** There is always one thing to do next, for every finger and for the space key. */
  goOn() {
    if (this.step === 'ready') this.read();
    else if (this.step === 'reading') this.microphone.stop();
    else if (this.step === 'passed') this.screen.goOn?.();
    else return;
    tappedOnce();
  }

  /** Who didn't tap is called by a beep. It comes when the microphone is open: what is said at once is heard, too. */
  async read(isCalled = false) {
    const { screen, microphone } = this;
    DebugManager.addAction(`${NAME}开始录音`);
    this.step = 'reading';
    const ask = () => {
      microphone.wait();
      screen.board.ask();
    };
    if (!isCalled) ask();
    const score = await microphone.read(screen.task(this.word.word), {
      showTime: (left) => screen.showTime?.(left),
      asked: ask,
      opened: () => (isCalled ? beep().then(ask) : undefined),
    });
    DebugManager.addAction(`${NAME}评测${score ? '结果' : '异常'}`);
    this.step = 'ready';
    if (score) screen.judge(score);
    else screen.board.ask();
  }

  /** The word was taken; the next one is at this place. A word that was taken only for patience is said once more. */
  pass(next: number, score: SpeechScore) {
    if (!isReadWell(score)) this.sayAgain(this.words[next] && 'next');
    this.step = 'passed';
    this.done = next;
  }

  /** The word wasn't taken: the player hears it, and a friendly line. */
  comfort() {
    if (this.step === 'ready') this.sayAgain(oneMore(2));
  }

  /** The friendly line alone. */
  encourage() {
    if (this.step === 'ready') this.say(oneMore(1));
  }

  /** No line follows when the player reads or goes on meanwhile. */
  private sayAgain(line?: string) {
    const { microphone, word } = this;
    const { reading } = microphone;
    AudioMgr.playRemoteWord(word.word, () => {
      if (line && reading && microphone.reading === reading) this.say(line);
    });
  }

  private say(line: string) {
    say(`sound/aside/langdu/${line}.wav`, this.screen);
  }

  /** Nobody is heard any longer. */
  stop() {
    this.step = 'held';
    this.microphone.cancel();
  }
}
