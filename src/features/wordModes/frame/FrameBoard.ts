import { coverStage, designScale } from '../../../app/fit';
import { WordMode } from '../../../core/rules/wordMode';
import { assign } from '../../../engine/assign';
import { stage } from '../../../engine/stage';
import { EffectUtil } from '../../../figures/EffectUtil';
import { fitText } from '../../../kit/runTime/fitText';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { C_MODEL_TIP } from './modeTips';
import { WordModeBaseViewUI } from './WordModeBaseViewUI';

/** What the stage of a word mode tells the player: the texts around the exercise, the book and its picture. */
export class FrameBoard extends WordModeBaseViewUI {
  private readonly picture = new WordPicture(this.wordImg);
  private warning = 0;
  /** The word that was shown last has a picture. */
  hasImg = false;

  // ---- ladder of modes

  setModel(mode: WordMode) {
    this.modeFlag.y = this[`modeImg${mode}`].y;
    this.aniSetBox.visible = mode !== WordMode.Study;
    this.setModelTip(this.getModeTip(mode));
  }

  getModeTip(mode: WordMode) {
    return C_MODEL_TIP[mode];
  }

  setModelTip(text: string) {
    if (text) assign(this.modeTipTxt, { text, visible: true });
  }

  hideMode() {
    this.modeProgressSp.visible = false;
  }

  // ---- top bar

  setTitle(text: string) {
    this.titleTxt.text = text;
  }

  /** The text is never wider than its plate. */
  setSourceTxt(text: string) {
    this.sourceTxt.text = text;
    this.sourcePlate.visible = !!text;
    fitText(this.sourceTxt, 270);
  }

  setProcessTxt(done: number, total: number) {
    this.processTxt.text = `${done}/${total}`;
  }

  setWrongTxt(count: number) {
    this.wrongTxt.text = String(count);
  }

  setClockTime(text: string | number) {
    assign(this.timeTxt, { text: String(text), visible: true });
    this.powerNode.y = 56;
  }

  hideClockTime() {
    this.timeTxt.visible = false;
    this.powerNode.y = 30;
  }

  /** Without clock and stones the two counts stand side by side. */
  joinCounts() {
    assign(this.countPlate, { x: 68, width: 264 });
    this.processBox.x = 138;
    this.wrongBox.x = 262;
  }

  // ---- book

  hideMainUI() {
    this.mainUI.visible = false;
  }
  hideBook() {
    this.plBook.visible = false;
  }
  showBook() {
    this.plBook.visible = true;
  }
  showBookTag() {
    this.imgBookTag.visible = true;
  }
  hideBookTag() {
    this.imgBookTag.visible = false;
  }

  showImg(word: string, next?: string) {
    this.hasImg = this.wordImgBg.visible = this.picture.show(word, next);
  }
  hideImg() {
    this.wordImgBg.visible = false;
  }
  /** The picture has two places: typing modes need room below or beside. */
  showImgPos(first = true) {
    const { wordImgPoint1, wordImgPoint2, wordImgBg } = this;
    const { x, y } = first ? wordImgPoint1 : wordImgPoint2;
    assign(wordImgBg, { x, y });
  }

  // ---- warning

  showWaring() {
    this.hideWaring();
    this.waringImg.visible = true;
    const flashing = {
      props: 'alpha',
      min: 0.3,
      max: 0.7,
      step: 0.05,
      flag: false,
      repeatCount: -1,
    } as const;
    this.warning = EffectUtil.loopAttribute(this.waringImg, flashing);
  }

  hideWaring() {
    this.waringImg.visible = false;
    EffectUtil.removeSpFromId(this.warning);
  }

  // ---- stage

  /** The screen calls this after it has fitted itself. */
  onResize() {
    const scale = designScale();
    const [corner, end] = [this.fromStage(0, 0), this.fromStage(stage.width, 0)];
    coverStage(this.bg);
    for (const cover of [this.sky, this.waringImg])
      assign(cover, { width: stage.width / scale, height: stage.height / scale });
    this.topsp.y = corner.y;
    this.top_left.x = this.modeProgressSp.x = corner.x;
    this.top_right.x = this.aniSetBox.x = end.x;
  }

  override destroy() {
    this.picture.fetchAhead();
    super.destroy();
  }
}
