import { fitDialog } from '../../app/fit';
import { hasStamina } from '../../app/hasStamina';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { isModeOpen, WordMode, wordModes } from '../../core/rules/wordMode';
import type { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { ImgUtil } from '../../figures/ImgUtil';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { MessageManager } from '../../net/MessageManager';
import { LevelModelDialogUI } from './LevelModelDialogUI';

interface Card {
  mode: WordMode;
  card: GameNode;
  lock?: GameNode;
  star?: Image;
  isPassed?(island: number, level: number): boolean;
}

/** Shows how a level can be played, and which modes are open: each opens the next one. */
export abstract class LevelModesDialog extends LevelModelDialogUI {
  constructor(
    protected readonly bigId: number,
    protected readonly smallId: number,
    monster: number | string,
  ) {
    super();
    this.popupEffect = null;
    fitDialog(this);
    this.titleTxt.text = `第${smallId}关`;
    this.order.text = `${bigId}-${smallId}`;
    this.order.visible = !!bigId;
    this.showMonster(monster);
    this.showModes();
    // The server may tell of a passed mode a moment after its screen has closed.
    MessageManager.addMessage('GAME_UPDATE_BIGLEVEL_MSG', this, this.showModes);
    this.closeBtn.on('click', this.close, this);
    for (const { card, mode } of this.cards) card.on('click', this.choose, this, mode);
  }

  /** Opens the screen of a mode that the player may play. */
  protected abstract start(mode: WordMode): void;

  /** The older maps have these six modes. One without a check opens no other, and shows no star. */
  private get cards(): Card[] {
    const { checkWordStudyPass, checkMeaningLevelPass, checkCopyPass } = GameDataController;
    const { checkGroupLevelPass, checkLevelPassByMonsertId } = GameDataController;
    return [
      { mode: WordMode.Study, card: this.wordStudyBtn, isPassed: checkWordStudyPass },
      {
        mode: WordMode.Meaning,
        card: this.modeBtn1,
        lock: this.lockIcon7,
        star: this.modeStar7,
        isPassed: checkMeaningLevelPass,
      },
      { mode: WordMode.Copy, card: this.modeBtn2, lock: this.lockIcon3, isPassed: checkCopyPass },
      {
        mode: WordMode.Compose,
        card: this.modeBtn3,
        lock: this.lockIcon1,
        star: this.modeStar1,
        isPassed: checkGroupLevelPass,
      },
      { mode: WordMode.Reading, card: this.modeBtn5, lock: this.lockIcon4 },
      {
        mode: WordMode.Dictation,
        card: this.modeBtn4,
        lock: this.lockIcon2,
        star: this.modeStar2,
        isPassed: checkLevelPassByMonsertId,
      },
    ];
  }

  private showMonster(id: number | string) {
    const { name = `无名怪${id}`, ani } = GameDataController.getMonsterNameModule(id) ?? {};
    this.nameTxt.text = name;
    if (ani) this.monster.addChild(new SkeletonBox(`newspine/unlimit/monster/${ani}.sk`, 'idle', 0.9));
    else ImgUtil.getMonsterImg(this.monsterImg, id);
  }

  /** As far as the player has come by now. */
  protected showModes() {
    const passed = this.passed();
    for (const { mode, lock, star } of this.cards) {
      if (lock) lock.visible = !this.isOpen(mode, passed);
      if (star) star.skin = passed.includes(mode) ? 'img/dialog/star.png' : 'img/dialog/star_g.png';
    }
  }

  protected isOpen(mode: WordMode, passed = this.passed()) {
    return isModeOpen(mode, passed);
  }

  protected passed() {
    const { bigId, smallId } = this;
    return this.cards.filter(({ isPassed }) => isPassed?.(bigId, smallId)).map(({ mode }) => mode);
  }

  /** The first modes say what is missing before they ask for stamina, the later ones after it. */
  private choose(mode: WordMode) {
    const isEarly = mode === WordMode.Meaning || mode === WordMode.Copy;
    if (mode !== WordMode.Study && !isEarly && !hasStamina()) return;
    if (!this.isOpen(mode)) return Tool.tip(this.closedText(mode));
    if (isEarly && !hasStamina()) return;
    this.start(mode);
  }

  /** What the player hears as long as the mode isn't open. */
  protected closedText(mode: WordMode) {
    const { openedBy = mode } = wordModes[mode];
    return `请先完成${wordModes[openedBy].name}`;
  }
}
