import { Tool } from '../../app/Tool';
import type { LevelWords } from '../../core/gameRecords';
import { WordMode } from '../../core/rules/wordMode';
import type { GameNode } from '../../engine/node';
import { keepPass } from '../../service/levelResult';
import { hearKeys } from '../../widgets/typing/hearKeys';
import { NewWordStudyDialog } from '../wordModes/guidedStudy/NewWordStudyDialog';
import { LetterBlocks } from './LetterBlocks';
import { playTryOut } from './playTryOut';
import { TRY_OUT, wordsToCut } from './tryOutLevel';

const packaged = (name: string) => `sound/demo/${name}.wav`;

/** Guided study of the try-out: the player cuts each word into syllables before the train fetches them. */
export class WordStudyDemo extends NewWordStudyDialog {
  /** Where the train will stand. */
  readonly blocks = (this.trainBox.parent as GameNode).addChild(new LetterBlocks(() => this.cutOn()));

  constructor(island: number, level: number) {
    super(island, level, undefined, wordsToCut);
    this.name = 'WordStudyDemo';
    this.isNewcomer = false;
    // While the train leaves, keys do nothing.
    const unlessLeaving = (act: () => void) => () => this.step !== 'leaving' && act.call(this);
    hearKeys(this, { left: unlessLeaving(this.onPre), right: unlessLeaving(this.hurry) });
  }

  protected override inPieces(set: LevelWords) {
    return super.inPieces(set).map((word) => ({
      ...word,
      voice: packaged(word.word.toLowerCase()),
      pieces: word.pieces.map(({ text }) => ({ text, voice: packaged(text) })),
    }));
  }

  // ---- cutting

  protected override bringTrain() {
    this.trainBox.visible = false;
    this.nextBtn.disabled = true;
    this.blocks.lay(this.word);
    this.onPlaySound();
    this.guideOn();
  }

  private cutOn() {
    if (this.blocks.next) this.guideOn();
    else this.load();
  }

  /** The word is cut: the train fetches its syllables. */
  private load() {
    if (!this.blocks.visible) return;
    this.blocks.visible = false;
    this.trainBox.visible = true;
    super.bringTrain();
  }

  protected override guideOn() {
    if (this.blocks.visible) this.guide.suggest(this.blocks.next);
    else super.guideOn();
  }

  /** The key leads on also where the button doesn't yet. */
  private hurry() {
    if (this.blocks.visible) this.load();
    else this.onNext();
  }

  /** A word that was begun begins anew before the one before it comes back. */
  protected override get indexBefore() {
    const { blocks, currentIndex } = this;
    return blocks.visible && !blocks.isTouched ? super.indexBefore : currentIndex;
  }

  // ---- the end

  protected override allDone() {
    keepPass(TRY_OUT.island, TRY_OUT.level, WordMode.Study);
    const again = () => this.restart();
    const play = () => playTryOut(WordMode.Meaning);
    Tool.confirm(['tryOut', '已经学完了，要再来一遍吗？'], again, null, play, '开始闯关', '确定');
  }

  /** Nobody hears of games that were only tried. */
  protected override leaveEarly() {}
}
