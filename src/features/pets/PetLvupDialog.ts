import { keepCovered, keepFit } from '../../app/fit';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { evolutionFilm as at } from '../../core/tables/evolutionFilm';
import { assign } from '../../engine/assign';
import { GameNode } from '../../engine/node';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { SoundUtil } from '../../sound/SoundUtil';
import { PetLvupDialogUI } from './PetLvupDialogUI';
import { Whirl } from './Whirl';

const SCALE = 1.2;
/** The figure of each pet's power, and what it does in the film. */
const EFFECTS: Record<number, string> = { 101: 'animation', 102: 'animation2', 103: 'animation3' };
/** All colours become light. */
const LIGHT = [0, 0, 0, 0, 1, 0, 0, 0, 0, 0.98, 0, 0, 0, 0, 0.86, 0, 0, 0, 1, 0];
/** Slow enough for every eye. */
const WAVERING = [900, 800, 700, 640, 580, 520, 480, 440, 420];

/**
 * The film of an evolution: night falls, the power of the pet whirls nearer, its shape glows and wavers, all holds its
 * breath, and the new form steps out of the light. Every step hangs on the clock alone, so it leads on whatever is
 * missing. It asks the server for nothing: its opener has done that.
 */
export class PetLvupDialog extends PetLvupDialogUI {
  private readonly shapes = this.aniBox.addChild(new GameNode());
  private readonly currentPet: PetSkeleton;
  private readonly nextPet: PetSkeleton;
  private readonly glowing: PetSkeleton[];

  /** The pet as it was before. */
  constructor({ petModelId, petLevel } = GameData.getPetModule()) {
    super();
    this.name = 'PetLvupDialog';
    this.popupEffect = null;
    keepFit(this);
    keepCovered(this.bg, this.dark, this.flash);
    this.closeBtn.on('click', this.close, this);
    this.goOnBtn.on('click', this.close, this);
    SoundUtil.stopMusic();
    SoundUtil.playLocalSound('sound/petup.wav');

    this.effect('jinhua_c3', 'animation').zOrder = -2;
    this.currentPet = this.form(petModelId, petLevel);
    this.nextPet = this.form(petModelId, petLevel + 1);
    this.glowing = [petLevel, petLevel + 1].map((level) => this.form(petModelId, level));
    for (const shape of this.glowing) assign(shape, { filters: [LIGHT], alpha: 0, visible: false });
    this.nextPet.visible = false;
    new Whirl(this.aniBox, `img/petInfo/power${petModelId}.png`, at.breath);
    this.effect('jinhua_c1', EFFECTS[petModelId] ?? EFFECTS[101]).zOrder = 2;
    this.nameTxt.text = GameDataController.getMonsterNameModule(`${petModelId}_${petLevel + 1}`)?.name ?? '';
    this.direct();
  }

  private effect(name: string, animation: string) {
    return this.aniBox.addChild(new SkeletonBox(`newspine/unlimit/${name}.sk`, animation, 0.7, false));
  }

  private form(model: number, level: number) {
    return this.shapes.addChild(new PetSkeleton(model, level, SCALE));
  }

  // ---- the film

  private direct() {
    const { night, shapes } = this;
    tween(night, { alpha: 1 }, 2600, { delay: at.dusk });
    clock.after(at.trembles, this.tremble, this);
    clock.after(at.glows, this.glow, this);
    tween(shapes, { scaleX: 1.16, scaleY: 1.16 }, at.falls - at.wavers, { delay: at.wavers, ease: 'quadIn' });
    clock.after(at.wavers, this.waver, this);
    tween(shapes, { scaleX: 0.04, scaleY: 0.04, y: -100 }, at.breath - at.falls, {
      delay: at.falls,
      ease: 'backIn',
      done: () => assign(shapes, { visible: false }),
    });
    tween(this.flash, { alpha: 1 }, 350, { delay: at.burst - 350, ease: 'quadIn' });
    clock.after(at.burst, this.appear, this);
  }

  /** The pet gathers its strength, and can hardly hold it. */
  private tremble(way = 1) {
    const { currentPet } = this;
    tween(currentPet, { x: 3 * way }, 70, { done: () => this.tremble(-way) });
  }

  private glow() {
    const [old] = this.glowing;
    old.visible = true;
    tween(old, { alpha: 1 }, 2400, { done: () => this.currentPet.destroy() });
  }

  /** What will it be? The light takes one shape and the other. */
  private waver(turn = 0) {
    const [old, next] = this.glowing;
    const isNew = turn % 2 === 1;
    assign(old, { visible: !isNew });
    assign(next, { visible: isNew, alpha: 1 });
    if (turn < WAVERING.length) clock.after(WAVERING[turn], this.waver, this, turn + 1);
  }

  private appear() {
    const { shapes, nextPet, nameBox } = this;
    for (const shape of this.glowing) shape.destroy();
    assign(shapes, { y: 0, scale: 0.7, visible: true });
    tween(shapes, { scaleX: 1, scaleY: 1 }, 700, { ease: 'backOut' });
    nextPet.visible = true;
    nextPet.playAction(false);
    this.night.alpha = 0;
    tween(this.flash, { alpha: 0 }, 1100);
    popOut(nameBox, 1100);
    popOut(this.goOnBtn, 2600);
  }

  override close() {
    if (this.isClose) return;
    sounds.stopAll();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
    super.close();
  }
}

function popOut(node: GameNode, delay: number) {
  assign(node, { visible: true, scale: 0 });
  tween(node, { scaleX: 1, scaleY: 1 }, 450, { delay, ease: 'backOut' });
}
