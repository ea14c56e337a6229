import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { type LevelType, levelHelp } from '../../../core/rules/levelType';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { EffectUtil } from '../../../figures/EffectUtil';
import { SoundUtil } from '../../../sound/SoundUtil';
import { placeOfCard } from '../../../widgets/levelModes/LevelModelDialogUI';
import { LevelModesDialog } from '../../../widgets/levelModes/LevelModesDialog';
import { playLevel } from '../../../widgets/playing/playLevel';
import type { ModeScreen } from '../../../widgets/playing/playModes';
import { ClassicStep, guideTo, isBefore } from './classicGuide';

/** Turns black into a soft dark blue, in which a figure doesn't look like a hole. */
const NIGHT = [1, 0, 0, 0, 0.2, 0, 1, 0, 0, 0.27, 0, 0, 1, 0, 0.5, 0, 0, 0, 1, 0];

/** How a level of the older maps is played. A level that closes a group of levels, or the island, is only spelled. */
export class LevelModelDialog extends LevelModesDialog {
  private readonly openOne = oneOver(this);
  /** The guide has led to these words, and goes on with the modes that they open. */
  private guidedStudy?: ModeScreen;

  constructor(
    private readonly kind: LevelType,
    bigId: number,
    smallId: number,
    /** Whether a level that is only spelled may be played. */
    private readonly isSpellingOpen: boolean,
    monster: number | string,
  ) {
    super(bigId, smallId, monster);
    this.name = 'LevelModelDialog';
    this.helpBtn.on('click', showHelp, this, levelHelp[kind]);
    this.rankIcon.on('click', () => openScreen('GameRank', bigId, smallId), this);
    if (kind) this.leaveSpelling();
    // Once more, since the kind of the level was not known before.
    this.showModes();
  }

  override popup() {
    super.popup();
    if (this.kind || !isBefore(ClassicStep.Meaning)) return;
    SoundUtil.playLocalSound('sound/dragonbellow.wav');
    const monster = guideTo(this.monsterBox, ClassicStep.Monster, true);
    if (monster) monster.closeHandler = () => guideTo(this.wordStudyBtn, ClassicStep.Study);
  }

  /** In place of the other modes, the dialog says what is special here. */
  private leaveSpelling() {
    const { wordStudyBtn, modeBtn1, modeBtn2, modeBtn3, modeBtn4, modeBtn5, rankIcon } = this;
    for (const hidden of [wordStudyBtn, modeBtn1, modeBtn2, modeBtn3, modeBtn5, rankIcon])
      hidden.visible = false;
    modeBtn4.x = placeOfCard(0).x;
    this.noteTxt.visible = true;
    this.noteTxt.text = `${GameData.helpData?.[levelHelp[this.kind]] ?? ''}`;
  }

  /** A player who has composed the words of a monster, or beaten it, knows what it looks like. */
  protected override showModes() {
    super.showModes();
    const passed = this.passed();
    const isKnown = passed.includes(WordMode.Compose) || passed.includes(WordMode.Dictation);
    this.monster.filters = isKnown ? [] : [EffectUtil.getGrayFilter(), NIGHT];
    this.unknownTxt.visible = !isKnown;
    const { guidedStudy } = this;
    if (!guidedStudy || !this.isOpen(WordMode.Meaning)) return;
    this.guidedStudy = undefined;
    // The player may have gone on already.
    if (guidedStudy.goesOnWith === undefined) guideTo(this.modeBtn1, ClassicStep.Meaning);
  }

  protected override isOpen(mode: WordMode, passed?: WordMode[]) {
    return this.kind ? this.isSpellingOpen : super.isOpen(mode, passed);
  }

  protected override closedText(mode: WordMode) {
    return this.kind ? `请先通过前面关卡的“${wordModes[mode].name}”` : super.closedText(mode);
  }

  protected async start(mode: WordMode) {
    const isGuided = !!Tool.guideDialog && mode === WordMode.Study;
    Tool.closeGuide();
    const screen = await this.openOne(() => playLevel(mode, this.bigId, this.smallId));
    if (!screen) return;
    if (isGuided) this.guidedStudy = screen;
    else this.close();
  }
}
