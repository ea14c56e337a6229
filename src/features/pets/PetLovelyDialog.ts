/*
 * Lets the player feed the pet and shows how close the two are. A tap leads to `feed`, which sends
 * one food to the server and on success lets a bite fly to the pet's mouth. The message
 * `Pet_AddFriendliness` goes to `fed`, which plays the sound and celebrates a new level. Neither
 * changes the numbers on the screen: `showFood` follows the bag and `showCloseness` follows the
 * pets.
 */
import { keepCovered, keepFit } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { CLOSEST, closenessMedal, FOODS, pointsToNext } from '../../core/rules/closeness';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { ImgUtil } from '../../figures/ImgUtil';
import { playersPet } from '../../figures/playersPet';
import { MessageManager } from '../../net/MessageManager';
import type { Reply } from '../../net/protocol';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { follow } from '../../widgets/follow';
import { leadBack, type Next } from '../../widgets/leadBack';
import { showMoney } from '../../widgets/showMoney';
import { firstFood, hasFood } from './food';
import { FULL, PetLovelyDialogUI } from './PetLovelyDialogUI';
import { medalSkin } from './requirements';

/** Where the mouth of the pet is, from its feet. */
const MOUTH = { x: 4, y: -110 };

/** The player feeds the pet, and they become closer. */
export class PetLovelyDialog extends PetLovelyDialogUI {
  private readonly pet = this.petBox.addChild(playersPet(1.25));
  private readonly hand = leadBack(this, this.closeBtn, () => this.next());

  constructor() {
    super();
    this.name = 'PetLovelyDialog';
    this.popupEffect = this.closeEffect = null;
    this.pet.name = 'pet';
    this.levelUpAni.source = 'animate/petLevelUp.ani';
    keepFit(this);
    keepCovered(this.bg);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('精灵培养'), this);
    MessageManager.addMessage('Pet_AddFriendliness', this, this.fed);
    // The index of a cell is also the index in `FOODS`, because `showFood` lists them in that
    // order.
    this.foodList.onCellTap = (index) => this.feed(index);
    showMoney(this);
    follow(this, ['bag'], this.showFood);
    follow(this, ['pets'], this.showCloseness);
  }

  /** A player who has never fed the pet sees a hand tap on the first food that there is. */
  private next(): Next {
    if (!hasFood()) return;
    const { closeness, friendliness } = GameData.getPetModule();
    // Both values are needed to tell that the pet was never fed: at closeness 2 with 0 points it
    // has been, at closeness 1 with 0 points it hasn't.
    return closeness > 1 || friendliness ? 'callsItself' : this.foodList.cellAt(firstFood());
  }

  private showFood() {
    this.foodList.show(FOODS, (cell, food, index) => {
      const count = GameDataController.getPropCountById(food);
      cell.bg.skin = `img/common/itemBg${index + 1}.png`;
      cell.foodIcon.skin = ImgUtil.getPropImgUrl(food);
      cell.countTxt.text = `${count}`;
      // Food that has run out keeps its cell and can be tapped; `feed` then tells where to get
      // more.
      cell.addIcon.visible = count <= 0;
    });
    // Called after the cells are filled, since `next` may point at one of them.
    this.hand.callOn();
  }

  private showCloseness() {
    const { closeness, friendliness } = GameData.getPetModule();
    const need = pointsToNext(closeness);
    // At the highest closeness the bar is simply full. Below it, 30 of 120 points give 0.25, and
    // points beyond the need stop at 1.
    const part = closeness < CLOSEST ? Math.min(friendliness / need, 1) : 1;
    this.levelTxt.text = `亲密度:Lv${closeness}`;
    this.expTxt.text = `${friendliness}`;
    this.totalExp.text = `${need}`;
    // The flag moves with the end of the bar. The added 1 keeps the mask from having no width at 0
    // points.
    this.expMask.width = this.posFlag.x = 1 + FULL * part;
    const medal = closenessMedal(closeness);
    this.medalIcon.skin = medalSkin(closeness);
    // Below the first medal its picture is grey, and the name beneath already speaks of level 1 as
    // the one to earn.
    this.medalIcon.gray = medal < 1;
    this.medalNameTxt.text = `${Math.max(medal, 1)}级培养勋章`;
  }

  private async feed(index: number) {
    const cell = this.foodList.cellAt(index);
    if (!cell || cell.disabled) return;
    const PropId = FOODS[index];
    // With none left, no request is sent.
    if (!GameDataController.getPropCountById(PropId)) return Tool.alert('获取途径:单词大冒险随机掉落。');
    const { petService } = PbServiceManager;
    const asked = petService.addFriendliness(this, { PetId: GameData.getPetModule().petId, PropId });
    const answer = await lockWhile(cell, asked);
    if (answer?.Code === 200) this.flyToPet(cell.foodIcon);
  }

  private flyToPet(food: Image) {
    // The bite becomes a child of the dialog, so the middle of the icon is converted to the
    // dialog's coordinates; the anchors of 0.5 make it start right over the icon.
    const from = food.pointIn(this, food.width / 2, food.height / 2);
    const look = { skin: food.skin, width: 84, height: 84, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };
    const bite = this.addChild(assign(new Image(), { ...look, ...from }));
    // `MOUTH` is measured in `petBox` and has to be converted as well. On the way the bite shrinks
    // from 84 to about 34 units.
    const to = { ...this.petBox.pointIn(this, MOUTH.x, MOUTH.y), scaleX: 0.4, scaleY: 0.4 };
    tween(bite, to, 420, { ease: 'quadIn', done: () => this.munch(bite) });
  }

  private munch(bite: Image) {
    bite.destroy();
    const { pet } = this;
    // Starts only when the pet has been pressed down to 0.92, so the two tweens don't pull at
    // `scaleY` together. `backOut` overshoots a little before it settles at 1.
    const swallow = () => tween(pet, { scaleY: 1 }, 260, { ease: 'backOut' });
    tween(pet, { scaleY: 0.92 }, 90, { done: swallow });
  }

  private fed({ Code, Msg, Data }: Reply<'Pet.AddFriendliness'>) {
    // A refusal ends here with the server's message as a tip, without sound or movement.
    if (Code !== 200 || !Data) return void Tool.tip(Msg ?? '');
    // A first meal can change what `next` answers, so the hand is called again.
    this.hand.callOn();
    if (Data.UpgradeLevel >= 1) this.celebrate(Data.Closeness);
    SoundUtil.playLocalSound('sound/new/pet_lovly_up.wav');
    this.pet.playAction(false);
  }

  private celebrate(closeness: number) {
    Tool.tip(`亲密度升到了${closeness}级！`);
    const { levelUpAni } = this;
    levelUpAni.visible = true;
    levelUpAni.play();
    // A second new level within the two seconds starts the time afresh. With levels at 0 and 1.5
    // seconds the party ends at 3.5; without the cancel, the first timer would end it at 2.
    clock.cancel(this.endParty, this);
    clock.after(2000, this.endParty, this);
  }

  private endParty() {
    this.levelUpAni.stop();
    this.levelUpAni.visible = false;
  }
}
