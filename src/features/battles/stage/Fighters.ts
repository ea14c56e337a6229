import { GameData } from '../../../core/GameData';
import { petAnimationSteps } from '../../../core/tables/petAnimationSteps';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { Animation } from '../../../engine/skeleton/frameAnimation';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { SoundUtil } from '../../../sound/SoundUtil';
import { showBlow } from '../../../widgets/playing/blow';
import { MONSTER, type MonsterPlace, PET } from '../../../widgets/playing/fighters';
import { Monster, type MonsterKind } from '../../../widgets/playing/Monster';
import { soundOfBlow } from '../../../widgets/playing/petBlow';

type Done = () => void;

interface Traits {
  kind?: MonsterKind;
  /** Where words are spoken at the same time, blows make no sound. */
  hearsThrows?: boolean;
  hearsHits?: boolean;
}

const WAY_IN = 500;
const TILT = { rotation: 8 };
const TILTING = 250;
const FLIGHT = 400;
/** Figures stand on their own place; this is their middle. */
const MIDDLE = -80;
const PLACE = { name: 'pet', x: 120, y: 220 };

const nothing = () => {};

/** Pet and monster of a battle: for a right word the pet throws its power at the monster. */
export class Fighters {
  readonly monster: Monster;
  readonly pet = playersPet();
  private readonly model = GameData.getPetModule();
  private readonly thrown: Animation;
  private readonly burst?: Animation;

  constructor(
    private readonly place: MonsterPlace & { petBox: GameNode; bgImg: GameNode },
    private readonly traits: Traits = {},
  ) {
    const { kind = 'island' } = traits;
    const { petModelId, petLevel } = this.model;
    this.monster = new Monster(place, place.bgImg, () => kind, 0.01);
    place.petBox.addChild(assign(this.pet, PLACE), 0);
    this.thrown = prepare(place, `throw${petModelId}`);
    if (petAnimationSteps[petModelId]?.[petLevel])
      this.burst = prepare(place.monsterAniBox, `hit${petModelId}_${petLevel}`);
  }

  /** Both come in from their sides. */
  enter() {
    const { petBox, monsterBox } = this.place;
    for (const [box, way] of [
      [petBox, -WAY_IN],
      [monsterBox, WAY_IN],
    ] as const) {
      const { x } = box;
      box.x = x + way;
      tween(box, { x }, 700, { ease: 'backOut', owner: this.place });
    }
  }

  makeRoom(withKeys: boolean) {
    const { petBox, monsterAniBox } = this.place;
    assign(petBox, withKeys ? PET.besideKeys : PET.alone);
    assign(monsterAniBox, withKeys ? MONSTER.besideTools : MONSTER.alone);
  }

  /** `landed` runs when the monster is hit, `done` when it stands again. */
  attack(landed: Done = nothing, done: Done = nothing) {
    this.throw(() => {
      landed();
      this.strike(done);
    });
  }

  /** Throws the pet's power. The caller shows the blow itself. */
  throw(landed: Done) {
    const { pet, place } = this;
    const upright = () => {
      pet.rotation = 0;
    };
    tween(pet, TILT, TILTING, { done: upright });
    clock.after(TILTING, () => this.fly(), place);
    clock.after(TILTING + FLIGHT, landed, place);
  }

  private fly() {
    const { pet, place, thrown, traits, model } = this;
    if (traits.hearsThrows ?? true) SoundUtil.playLocalSound(soundOfBlow(model));
    assign(thrown, { ...pet.pointIn(place, 60, MIDDLE), visible: true });
    thrown.play(thrown.name, false);
    const arrived = () => {
      thrown.visible = false;
    };
    tween(thrown, place.monsterAniBox.pointIn(place, 0, MIDDLE), FLIGHT, { done: arrived });
  }

  strike(done: Done = nothing) {
    this.showBurst();
    this.monster.injury(done, this.traits.hearsHits ?? true);
  }

  /** The guardian roars, and the pet feels it. */
  strikeBack() {
    const { monster, pet, place } = this;
    monster.ani?.changeAni('skill', false, () => monster.ani?.changeAni('idle'));
    showBlow(pet, place.bgImg);
    pet.underAttack();
  }

  showBurst() {
    const { burst } = this;
    if (!burst) return;
    const fade = () => {
      burst.visible = false;
    };
    burst.visible = true;
    burst.play(burst.name, false);
    burst.once('end', fade, burst);
  }
}

/** Plays once out of sight, so that its pictures are there when they are needed. */
function prepare(parent: GameNode, clip: string) {
  const look = { name: clip, anchorX: 0.5, anchorY: 0.5, y: MIDDLE, visible: false };
  const animation = parent.addChild(assign(new Animation(), look));
  animation.source = 'animate/petAttack.ani';
  animation.play(clip, false);
  return animation;
}
