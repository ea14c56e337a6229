import { GameData } from '../../core/GameData';
import type { PetModule } from '../../core/records/pet';
import { GameDataController } from '../../core/rules/GameDataController';
import { SOURCE_CODE } from '../../core/rules/wordPlay/sources';
import { free, load } from '../../engine/load/load';
import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { WordModeBaseViewUI } from '../../ui/wordAdventure/WordModeBaseViewUI';
import { EffectUtil } from '../../util/EffectUtil';
import { coverStage, designScale } from '../../util/fit';
import { PetSkeleton } from '../../util/PetSkeleton';
import { SoundUtil } from '../../util/SoundUtil';
import { showBlow, throwPower } from './blow';
import { fightSettings } from './fightSettings';
import { Monster } from './Monster';
import { C_MODEL_TIP, type LadderMode } from './modeTips';
import { PowerStones } from './PowerStones';
import { Slide } from './Slide';

type Done = () => void;

const { textbook: TEXTBOOK, reviewSet: REVIEW_SET } = SOURCE_CODE;
const ARENAS = 7;
/** The last level of an island, which its guardian keeps. */
const LAST_LEVEL = 2;
/** From this step of the newbie guide on fights can be skipped. */
const KNOWS_FIGHTS = 11;

const ABOVE = 1300;
const BESIDE = 700;
/** Where pet, monster and book end when the exercise takes more room than the book. */
const STUDY = { monster: 100, book: 330 };
const QUIZ = { monster: 150, book: 670 };

/**
 * The stage of every word mode. A screen makes one, tells it what to show, and drives it: it judges no answer and
 * asks no server. Once it is closed, its moves only run their callbacks.
 */
export class WordModeBaseView extends WordModeBaseViewUI {
  /** An island, or the code of another source of words. */
  bigId = 0;
  isMyWord = false;
  /** For a set of the review tools, `reviewMode` tells which one. */
  isReview = false;
  reviewMode?: number;
  /** The type of the level, when it has one. */
  modeType?: number;
  petModule?: PetModule;
  pet?: PetSkeleton;

  /** The entrance runs: screens hold their input. */
  isAppearAni = false;
  private isAttactAni = false;
  private backCall?: Done;
  private warning = 0;
  private picture = '';

  private readonly stones = new PowerStones(this);
  private readonly monster = new Monster(this, () =>
    this.isMyWord ? 'book' : this.modeType === LAST_LEVEL ? 'guardian' : 'island',
  );
  private readonly content = new Slide(this);
  private readonly petSlide = new Slide(this);
  private readonly monsterSlide = new Slide(this);

  constructor() {
    super();
    this.name = 'WordModeBaseView';
    this.showSettings();
    this.showPower();
    this.closeBtn.on('click', this.back, this);
    this.aniRateSet.on('click', this.changeRate, this);
    this.aniSwitch.on('click', this.switchFights, this);
  }

  // ---- set-up

  /** For a review set, the second value is its review mode. */
  initData(source: number, level?: number) {
    this.bigId = Number(source);
    this.isMyWord = this.bigId === TEXTBOOK;
    this.isReview = this.bigId === REVIEW_SET;
    if (this.isReview) this.reviewMode = level;
    this.petModule = GameData.petModuleList && GameData.getPetModule();
    this.modeType =
      level === undefined ? undefined : GameDataController.getGameModesModule(source, level)?.Type;
    const arena = this.bigId >= 1 && this.bigId <= ARENAS ? this.bigId : 1;
    this.bg.skin = `img/bg/wordGame/bg${arena}.jpg`;
    if (this.bigId >= ARENAS && !this.isMyWord && !this.isReview) this.hideMode();
  }

  setModel(mode: LadderMode) {
    this.modeFlag.y = this[`modeImg${mode}`].y;
    this.aniSetBox.visible = mode !== 0;
    this.setModelTip(this.getModeTip(mode));
  }

  getModeTip(mode: LadderMode) {
    return C_MODEL_TIP[mode];
  }

  setModelTip(text: string) {
    if (text) Object.assign(this.modeTipTxt, { text, visible: true });
  }

  hideMode() {
    this.modeProgressSp.visible = false;
  }

  setBackCall(call: Done) {
    this.backCall = call;
  }

  /** Whether the screen really closes is its own affair. */
  private back() {
    this.backCall?.();
  }

  // ---- top bar

  setTitle(text: string) {
    this.titleTxt.text = text;
  }

  /** Never wider than its plate. */
  setSourceTxt(text: string) {
    this.sourceTxt.text = text;
    this.sourceTxt.scale = 0.5 * Math.min(1, 540 / this.sourceTxt.width);
  }

  setProcessTxt(done: number, total: number) {
    this.processTxt.text = `${done}/${total}`;
  }

  setWrongTxt(count: number) {
    this.wrongTxt.text = String(count);
  }

  setClockTime(text: string | number) {
    Object.assign(this.timeTxt, { text: String(text), visible: true });
    this.powerNode.y = 56;
  }

  hideClockTime() {
    this.timeTxt.visible = false;
    this.powerNode.y = 30;
  }

  // ---- power stones

  showPower(size?: number) {
    this.stones.show(size);
  }
  hidePower() {
    this.powerNode.visible = false;
  }
  addRightPower() {
    if (!this.isClose) this.stones.add(true);
  }
  addWrongPower() {
    if (!this.isClose) this.stones.add(false);
  }
  /** A screen ends with the stones that it has by `showPower(getPowerCount())`. */
  isPowerFull() {
    return this.stones.isFull;
  }
  getPowerCount() {
    return this.stones.count;
  }
  clearPower() {
    this.stones.clear();
  }

  // ---- pet and monster

  showPet() {
    this.petBox.visible = !!this.petModule;
    if (!this.petModule || this.pet) return;
    const { petModelId, petLevel } = this.petModule;
    this.pet = new PetSkeleton(petModelId, petLevel, 1, fightSettings.rate);
    Object.assign(this.pet, { name: 'pet', x: 120, y: 220 });
    this.petBox.addChild(this.pet, 0);
  }

  hidePet() {
    this.petBox.visible = false;
  }

  showMonster(id: number | string) {
    this.monster.show(Number(id), fightSettings.rate);
  }

  hideMonster() {
    this.monsterBox.visible = this.hpBox.visible = false;
  }

  updateHp(hp: number, total: number) {
    this.monster.updateHp(hp, total);
  }

  petAttack(done: Done = () => {}) {
    if (this.isClose || !this.pet) return done();
    const { petModelId, petLevel } = GameData.getPetModule();
    if (petModelId) SoundUtil.playLocalSound(`sound/new/hit_${petModelId}_${petLevel < 4 ? 1 : 2}.wav`);
    throwPower(this, this.pet, this.monsterAniBox, fightSettings.rate);
    this.pet.attack(done);
  }

  petInjury(done: Done = () => {}) {
    if (this.isClose || !this.pet) return done();
    showBlow(this.pet);
    this.pet.underAttack(done);
  }

  monsterAttack(done: Done = () => {}) {
    if (this.isClose) return done();
    this.monster.attack(done);
  }

  monsterInjury(done: Done = () => {}) {
    if (this.isClose) return done();
    this.monster.injury(done);
  }

  /** The fight that a full set of stones releases: the blue ones strike first, then the red ones. */
  powerAttackAni(done?: Done | null, onRight?: Done | null, onWrong?: Done | null) {
    const { hasRight, hasWrong } = this.stones;
    if (!this.isAniOn()) {
      if (hasRight) onRight?.();
      if (hasWrong) onWrong?.();
      return done?.();
    }
    this.isAttactAni = true;
    const end = () => {
      this.isAttactAni = false;
      done?.();
    };
    const monstersTurn = () =>
      this.monsterAttack(() => {
        onWrong?.();
        this.petInjury(end);
      });
    if (!hasRight) return monstersTurn();
    this.petAttack(() => {
      onRight?.();
      this.monsterInjury(hasWrong ? monstersTurn : end);
    });
  }

  // ---- entrance

  /** Pet and monster come from both sides, then the book drops between them. */
  showAni(content: GameNode, done?: Done) {
    this.enter([content, this.plBook], { y: -ABOVE }, () => this.showMainUIByAni(content, done));
  }

  /** The pet leaves again and the monster takes its place, so that the content has more room. */
  showAniEx(content: GameNode, done?: Done) {
    this.enterBeside(content, STUDY, done);
  }

  /** The same with the book as a page behind two grids of cards. */
  showAniEx2(content: GameNode, done?: Done) {
    this.enterBeside(content, QUIZ, done);
  }

  private enterBeside(content: GameNode, { monster, book }: typeof STUDY, done?: Done) {
    this.plBook.x = book;
    this.enter([content, this.plBook], { x: BESIDE }, () => {
      const { petBox, monsterBox } = this;
      this.showPetByAni(petBox.x, petBox.x - BESIDE);
      this.showMonsterByAni(monsterBox.x, monster);
      this.showMainUIByAniX(content, done);
    });
  }

  private enter(parts: GameNode[], { x = 0, y = 0 }, bringContent: Done) {
    this.isAppearAni = true;
    for (const part of parts) Object.assign(part, { x: part.x + x, y: part.y + y });
    const { petBox, monsterBox } = this;
    this.showPetByAni(petBox.x - BESIDE, petBox.x, undefined, 1000);
    const arrived = () => {
      bringContent();
      this.isAppearAni = false;
    };
    this.showMonsterByAni(monsterBox.x + BESIDE, monsterBox.x, arrived, 1000);
  }

  showPetByAni(from: number, to: number, done?: Done, ms = 500) {
    if (!this.pet) return done?.();
    this.slide(this.petSlide, this.petBox, from, to, ms, done);
  }

  /** Nobody waits for a monster that isn't there. */
  showMonsterByAni(from: number, to: number, done?: Done, ms = 500) {
    this.slide(this.monsterSlide, this.monsterBox, from, to, this.monsterBox.visible ? ms : 0, done);
  }

  private slide(slide: Slide, node: GameNode, from: number, to: number, ms: number, done?: Done) {
    if (this.isClose || slide.busy) return done?.();
    node.x = from;
    slide.by([node], { x: to - from, ms }, done);
  }

  // ---- content

  hideMainUIByAni(content: GameNode, done?: Done, instant = !this.isAniOn()) {
    this.moveContent(content, { y: -ABOVE, ease: 'backIn', ms: instant ? 0 : 500 }, done);
  }

  showMainUIByAni(content: GameNode, done?: Done, instant = !this.isAniOn()) {
    this.moveContent(content, { y: ABOVE, ms: instant ? 0 : 500 }, done);
  }

  showMainUIByAniX(content: GameNode, done?: Done, instant = false) {
    this.moveContent(content, { x: -BESIDE, ms: instant ? 0 : 500 }, done);
  }

  private moveContent(content: GameNode, way: Parameters<Slide['by']>[1], done?: Done) {
    if (this.isClose) return done?.();
    this.content.by([content, this.plBook], way, done);
  }

  /** Entrance and fight always show their moves, whatever the switch says. */
  isAniOn() {
    return this.isAppearAni || this.isAttactAni || fightSettings.on;
  }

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

  // ---- word picture

  showImg(word: string) {
    const path = `${GameData.ASSETS_URL}/assets/imgs/words/${word}.jpg`;
    this.picture = path;
    this.wordImgBg.visible = true;
    this.wordImg.skin = '';
    load(path, {
      done: (found) => {
        if (this.picture === path) this.wordImg.skin = found ? path : 'img/wordGame/img_placeholder.png';
        free(path);
      },
    });
  }

  hideImg() {
    this.wordImgBg.visible = false;
  }

  showImgPos(first = true) {
    const { x, y } = first ? this.wordImgPoint1 : this.wordImgPoint2;
    Object.assign(this.wordImgBg, { x, y });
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

  // ---- speed and skipping

  private changeRate() {
    fightSettings.faster();
    this.showSettings();
    this.pet?.setFrameRate(fightSettings.rate);
    this.monster.ani?.setPlayRate(fightSettings.rate);
  }

  private switchFights() {
    if (GameData.guideStep < KNOWS_FIGHTS) return;
    fightSettings.switch();
    this.showSettings();
  }

  private showSettings() {
    const { rate, on } = fightSettings;
    this.aniRateSet.skin = `img/wordAdvanture/ratex${rate}.png`;
    this.aniSwitch.skin = `img/wordAdvanture/${on ? 'play' : 'skip'}mode.png`;
  }

  // ---- stage

  /** The screen calls this after it has fitted itself. */
  onResize() {
    const scale = designScale();
    const [corner, end] = [this.fromStage(0, 0), this.fromStage(stage.width, 0)];
    coverStage(this.bg);
    Object.assign(this.waringImg, { width: stage.width / scale, height: stage.height / scale });
    this.topsp.y = corner.y;
    this.top_left.x = this.modeProgressSp.x = corner.x;
    this.top_right.x = this.aniSetBox.x = end.x;
  }

  /** Also when its screen takes it away without closing it. */
  override destroy() {
    if (this.destroyed) return;
    this.isClose = true;
    this.stones.land();
    this.hideWaring();
    super.destroy();
  }
}
