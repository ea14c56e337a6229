import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import type { PetModule } from '../../../core/records/pet';
import { ARENAS, arenaOf } from '../../../core/rules/arena';
import { LevelType } from '../../../core/rules/levelType';
import { SOURCE_CODE } from '../../../core/rules/wordPlay/sources';
import type { GameNode } from '../../../engine/node';
import { Duel } from './Duel';
import { FrameBoard } from './FrameBoard';
import { fightSettings } from './fightSettings';
import { Moves } from './Moves';
import { PowerStones } from './PowerStones';

type Done = () => void;

const { textbook: TEXTBOOK, reviewSet: REVIEW_SET } = SOURCE_CODE;

const nothing = () => {};

/**
 * The stage of every word mode. A screen makes one, tells it what to show, and drives it: it judges no answer and
 * asks no server. Once it is closed, its moves only run their callbacks.
 */
export class WordModeBaseView extends FrameBoard {
  /** An island, or the code of another source of words. */
  bigId = 0;
  isMyWord = false;
  /** For a set of the review tools, `reviewMode` tells which one. */
  isReview = false;
  reviewMode?: number;
  /** The type of the level, when it has one. */
  modeType?: LevelType;
  petModule?: PetModule;

  private backCall?: Done;
  private readonly stones = new PowerStones(this);
  private readonly moves = new Moves(this);
  private readonly duel = new Duel(this, this.stones, () =>
    this.isMyWord ? 'book' : this.modeType === LevelType.FinalReview ? 'guardian' : 'island',
  );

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
    this.modeType = level === undefined ? undefined : GameDataController.levelTypeOf(source, level);
    this.bg.skin = arenaOf(this.bigId);
    if (this.bigId >= ARENAS && !this.isMyWord && !this.isReview) this.hideMode();
  }

  setBackCall(call: Done) {
    this.backCall = call;
  }

  /** The screen itself decides whether it really closes. */
  private back() {
    this.backCall?.();
  }

  // ---- power stones

  showPower(size?: number) {
    this.stones.show(size);
  }
  hidePower() {
    this.powerNode.visible = false;
  }
  addRightPower() {
    if (this.isClose) return;
    this.stones.add(true);
    this.pet?.cheer();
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

  get pet() {
    return this.duel.pet;
  }

  showPet() {
    this.duel.showPet(this.petModule);
  }
  hidePet() {
    this.petBox.visible = false;
  }

  /** -1 stands for any monster of the islands. */
  showMonster(id: number | string) {
    this.duel.showMonster(Number(id));
  }
  hideMonster() {
    this.monsterBox.visible = this.hpBox.visible = false;
  }
  updateHp(hp: number, total: number) {
    this.duel.monster.updateHp(hp, total);
  }

  petAttack(done: Done = nothing) {
    this.unlessClosed(done, () => this.duel.petAttack(done));
  }
  petInjury(done: Done = nothing) {
    this.unlessClosed(done, () => this.duel.petInjury(done));
  }
  monsterAttack(done: Done = nothing) {
    this.unlessClosed(done, () => this.duel.monster.attack(done));
  }
  monsterInjury(done: Done = nothing) {
    const hit = () => {
      done();
      this.duel.endIfBeaten(nothing);
    };
    this.unlessClosed(done, () => this.duel.monster.injury(hit));
  }

  /** The fight that a full set of stones releases. A player who has switched fights off gets only its outcome. */
  powerAttackAni(done?: Done | null, onRight?: Done | null, onWrong?: Done | null) {
    const way = this.isAniOn() ? 'fight' : 'skip';
    this.duel[way](done ?? nothing, onRight ?? nothing, onWrong ?? nothing);
  }

  private unlessClosed(done: Done | undefined, move: Done) {
    if (this.isClose) done?.();
    else move();
  }

  // ---- entrance: for exercises on the book, for guided study, and for the unit quiz

  /** While the entrance runs, screens hold their input. */
  get isAppearAni() {
    return this.moves.isAppearing;
  }

  get isContentMoving() {
    return this.moves.isContentMoving;
  }

  showAni(content: GameNode, done?: Done) {
    this.moves.enter(content, done);
  }
  showAniEx(content: GameNode, done?: Done) {
    this.moves.enterStudy(content, done);
  }
  showAniEx2(content: GameNode, done?: Done) {
    this.moves.enterQuiz(content, done);
  }

  showPetByAni(from: number, to: number, done?: Done, ms?: number) {
    this.unlessClosed(done, () => this.moves.slidePet(from, to, done, ms));
  }
  showMonsterByAni(from: number, to: number, done?: Done, ms?: number) {
    this.unlessClosed(done, () => this.moves.slideMonster(from, to, done, ms));
  }

  // ---- content

  hideMainUIByAni(content: GameNode, done?: Done, instant = !this.isAniOn()) {
    this.unlessClosed(done, () => this.moves.hideAbove(content, done, instant));
  }
  showMainUIByAni(content: GameNode, done?: Done, instant = !this.isAniOn()) {
    this.unlessClosed(done, () => this.moves.showFromAbove(content, done, instant));
  }
  showMainUIByAniX(content: GameNode, done?: Done, instant = false) {
    this.unlessClosed(done, () => this.moves.showFromSide(content, done, instant));
  }

  /** Entrance and fight always show their moves, whatever the switch says. */
  isAniOn() {
    return this.isAppearAni || this.duel.isFighting || fightSettings.on;
  }

  // ---- speed and skipping

  private changeRate() {
    fightSettings.faster();
    this.showSettings();
    this.duel.takeSpeed();
  }

  private switchFights() {
    // New players see the moves first.
    if (GameData.guideStep <= GuideStep.Pet) return;
    fightSettings.switch();
    this.showSettings();
  }

  private showSettings() {
    const { rate, on } = fightSettings;
    this.aniRateSet.skin = `img/wordAdvanture/ratex${rate}.png`;
    this.aniSwitch.skin = `img/wordAdvanture/${on ? 'play' : 'skip'}mode.png`;
  }

  // ---- end

  /** Ends the frame also when its screen takes it away without closing it. */
  override destroy() {
    if (this.destroyed) return;
    this.isClose = true;
    this.stones.land();
    this.hideWaring();
    super.destroy();
  }
}
