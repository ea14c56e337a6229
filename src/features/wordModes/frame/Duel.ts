/*
 * Plays the blows between pet and monster as a chain of callbacks, each animation starting the
 * next step when it ends. A fight looks at which colours of stones are filled, gives pet and
 * monster their turns, and ends with the check for a beaten monster. Playing speed comes from the
 * shared fight settings.
 */
import { GameData } from '../../../core/GameData';
import type { PetModule } from '../../../core/records/pet';
import { assign } from '../../../engine/assign';
import type { PetSkeleton } from '../../../figures/PetSkeleton';
import { playersPet } from '../../../figures/playersPet';
import { SoundUtil } from '../../../sound/SoundUtil';
import { showBlow, throwPower } from '../../../widgets/playing/blow';
import { Monster, type MonsterKind } from '../../../widgets/playing/Monster';
import { soundOfBlow } from '../../../widgets/playing/petBlow';
import { fightSettings } from './fightSettings';
import type { PowerStones } from './PowerStones';
import type { WordModeBaseViewUI } from './WordModeBaseViewUI';

type Done = () => void;

/** Pet against monster: each full set of stones lets them strike. */
export class Duel {
  pet?: PetSkeleton;
  isFighting = false;
  readonly monster: Monster;

  constructor(
    private readonly frame: InstanceType<typeof WordModeBaseViewUI>,
    private readonly stones: PowerStones,
    monsterKind: () => MonsterKind,
  ) {
    this.monster = new Monster(frame, frame.bg, monsterKind);
  }

  showPet(module?: PetModule) {
    const { petBox } = this.frame;
    petBox.visible = !!module;
    // The pet is made once; later calls only switch its box on or off.
    if (!module || this.pet) return;
    this.pet = playersPet(1, module);
    this.pet.setFrameRate(fightSettings.rate);
    assign(this.pet, { name: 'pet', x: 120, y: 220 });
    petBox.addChild(this.pet, 0);
  }

  showMonster(id: number) {
    this.monster.show(id, fightSettings.rate);
  }

  takeSpeed() {
    this.pet?.setFrameRate(fightSettings.rate);
    this.monster.ani?.setPlayRate(fightSettings.rate);
  }

  petAttack(done: Done) {
    // A missing pet doesn't stall the chain: the callback runs at once.
    if (!this.pet) return done();
    const model = GameData.getPetModule();
    if (model.petModelId) SoundUtil.playLocalSound(soundOfBlow(model));
    throwPower(this.frame, this.pet, this.frame.monsterAniBox, fightSettings.rate);
    this.pet.attack(done);
  }

  petInjury(done: Done) {
    if (!this.pet) return done();
    showBlow(this.pet, this.frame.bg);
    this.pet.underAttack(done);
  }

  /** The blue stones strike first, then the red ones. */
  fight(done: Done, onRight: Done, onWrong: Done) {
    // Read once up front, so callbacks that clear the stones can't change the turns of this fight.
    const { hasRight, hasWrong } = this.stones;
    this.isFighting = true;
    const end = () =>
      this.endIfBeaten(() => {
        // Reset before the callback, which therefore already finds the fight over.
        this.isFighting = false;
        done();
      });
    const monstersTurn = () =>
      this.monster.attack(() => {
        onWrong();
        this.petInjury(end);
      });
    if (!hasRight) return monstersTurn();
    this.petAttack(() => {
      onRight();
      // With blue, red, blue, the pet strikes once, onRight runs, the monster is hurt, then
      // strikes once and onWrong runs. Hit points are checked only after both turns.
      this.monster.injury(hasWrong ? monstersTurn : end);
    });
  }

  /** When the last hit point is gone, that is the victory. */
  endIfBeaten(done: Done) {
    if (!this.monster.isBeaten) return done();
    this.pet?.cheer();
    this.monster.flyAway(done);
  }

  /** Runs only the callbacks of the fight. */
  skip(done: Done, onRight: Done, onWrong: Done) {
    if (this.stones.hasRight) onRight();
    if (this.stones.hasWrong) onWrong();
    done();
  }
}
