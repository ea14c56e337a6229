import { GameData } from '../../core/GameData';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { SoundUtil } from '../../sound/SoundUtil';
import { spellingVoice, wordVoice } from '../../sound/voicePaths';
import { TimeFormat } from '../../text/TimeFormat';
import { Hands } from '../../widgets/typing/Hands';
import { CopyEnding } from '../wordModes/copy/CopyEnding';
import { CopyModeView } from '../wordModes/copy/CopyModeView';
import { PassBoard } from './PassBoard';
import { SpellingSwitch } from './SpellingSwitch';
import { passTryOut, TRY_OUT, tryOutWords } from './tryOutLevel';

/** The copy mode of the try-out: it shows which finger types, and a word with a wrong letter comes back. */
export class CopyModeDemo extends CopyModeView {
  private readonly hands = this.keyBox.addChild(new Hands(this.keyPlaces()));
  readonly board = this.plBg.addChild(new PassBoard(tryOutWords.Words.length));
  readonly spelling = this.plBg.addChild(new SpellingSwitch());
  private isMissed = false;

  constructor(island: number, level: number) {
    super(island, level, TRY_OUT.monster);
    this.name = 'CopyModeDemo';
    clock.every(1000, this.showTime, this);
  }

  protected override endingOf(source: WordSource, stars: number) {
    return new TryOutEnding(this, source, stars);
  }

  /** The server hears that the level begins; its words don't matter. */
  protected override start() {
    super.start(tryOutWords);
    this.showTime();
  }

  private showTime() {
    if (this.isOpen)
      this._baseView.setClockTime(TimeFormat.format(TimeFormat.TimeEnum.mmss, this.time / 1000));
  }

  /** Says the word in the accent of its letters. A word that was copied is only said. */
  override speak() {
    const { word } = this.conductor;
    if (!word) return;
    const spell = () => {
      if (this.isOpen && this.spelling.isOn) SoundUtil.playSound(spellingVoice(word.word));
    };
    sounds.stopAll();
    SoundUtil.playSound(wordVoice(word.word, true), spell);
  }

  // ---- typing

  /** Fingers come down on the middle of the keys. */
  private keyPlaces() {
    return GameData.alphabetDataModule.flatMap(({ name, finger }) => {
      const key = this.keys.child(name.toLowerCase());
      return key ? { name, finger, x: key.x - 30, y: key.y - 30 } : [];
    });
  }

  protected override offerKeys() {
    super.offerKeys();
    this.hands.show(this.copied.isDone ? '' : this.copied.expected.toUpperCase());
  }

  protected override refuse() {
    this.isMissed = true;
    SoundUtil.playLocalSound('sound/wrong.wav');
    this._baseView.pet?.underAttack();
  }

  protected override count() {
    this.conductor.judge(!this.isMissed);
    this.isMissed = false;
  }

  // ---- the end

  override end() {
    this.board.pass(this.ending.costTime, () => super.end());
  }
}

/** Whatever the server pays, the result shows a sample. */
class TryOutEnding extends CopyEnding {
  protected override async askForPrize() {
    const paid = await super.askForPrize();
    return paid && passTryOut();
  }
}
