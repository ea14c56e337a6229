/*
 * Shows the player's pet, its six forms and what the next one asks for, and lets it evolve.
 * `showForm` draws the pet and the row of forms, while `showNeeds` fills the tiles and decides
 * whether the button can be used; it runs again when the purse, the bag or the pets change. During
 * an evolution `evolving` keeps the old record and `record` hands it out, so the screen doesn't
 * give away the result. When the film closes, or if there is none, `goOn` drops the old record and
 * shows the new state.
 */
import { keepCovered, keepFit } from '../../app/fit';
import { oneOver } from '../../app/oneOver';
import { openScreen } from '../../app/openScreen';
import { showHelp } from '../../app/showHelp';
import { stayWhile } from '../../app/stayWhile';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import type { PetModule } from '../../core/records/pet';
import { LAST_STAGE } from '../../core/rules/evolution';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { restAtFirst } from '../../engine/pointer';
import type { Label } from '../../engine/text/label';
import { clock } from '../../engine/time/clock';
import { ImgUtil } from '../../figures/ImgUtil';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { MessageManager } from '../../net/MessageManager';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { follow } from '../../widgets/follow';
import { showGuide } from '../../widgets/guide/showGuide';
import { leadBack } from '../../widgets/leadBack';
import { showMoney } from '../../widgets/showMoney';
import { hasFood } from './food';
import { PetInfoDialogUI, WAY, WAY_THERE } from './PetInfoDialogUI';
import { PetLvupDesDialog } from './PetLvupDesDialog';
import { canEvolve, isMet, medalSkin, type Requirement, requirementsOf, type TileName } from './requirements';

/** By its form: a young pet is drawn smaller, and all are to fill the stone. */
const SCALES = [1.65, 1.6, 1.5, 1.25, 1.22, 1.08];
/**
 * Literal numbers let TypeScript check member names such as `nodeImg_3` that are put together in
 * `showForms`.
 */
const FORMS = [1, 2, 3, 4, 5, 6] as const;
const TILES = ['stone', 'city', 'diamond', 'petlove', 'ring', 'risk'] as const;
/** Only these two tiles tell what is needed without what there is. */
const BARE = ['risk', 'diamond'];

const ENOUGH = { color: '#ffffff', strokeColor: '#6b3d12' };
const LACKING = { color: '#ff0000', strokeColor: '#ffffff' };

/** The player's pet: its forms, what the next one asks for, and the way there. */
export class PetInfoDialog extends PetInfoDialogUI {
  /**
   * `showPet` destroys this skeleton and makes a new one, so a reference kept elsewhere goes
   * stale.
   */
  private pet?: PetSkeleton;
  /** The pet as it was before it evolved. It is shown until the film has told what became of it. */
  private evolving?: PetModule;
  /** There is food, and the pet should get closer. */
  private canFeed = false;
  /**
   * Feeding comes before evolving, but only from the step `Coins` on, because `describe` ignores a
   * tap on the tile until then.
   */
  private readonly hand = leadBack(this, this.closeBtn, () => {
    if (this.canFeed && GameData.guideStep >= GuideStep.Coins) return this.petLoveBtn;
    return this.brownBtn.disabled ? undefined : 'callsItself';
  });
  private readonly openFilm = oneOver(this);
  /**
   * Filled from parts that the base constructor has built. Note the fifth tile: `ringImg` is the
   * whole tile that is tapped, and `equip5` is just its icon.
   */
  private readonly tiles: Record<
    TileName,
    [tile: GameNode, value: Label, flag: GameNode, tick: GameNode, way: GameNode]
  > = {
    stone: [this.equip1, this.stoneNeed, this.noTips1, this.met1, this.way1],
    city: [this.equip2, this.cityNeed, this.noTips2, this.met2, this.way2],
    diamond: [this.equip3, this.diamondNeed, this.noTips3, this.met3, this.way3],
    petlove: [this.petLoveBtn, this.loveNeed, this.noTips4, this.met4, this.way4],
    ring: [this.ringImg, this.ringNeed, this.noTips5, this.met5, this.way5],
    risk: [this.equip6, this.riskNeed, this.noTips6, this.met6, this.way6],
  };

  constructor() {
    super();
    this.name = 'PetInfoDialog';
    this.popupEffect = null;
    keepFit(this);
    keepCovered(this.bg);
    this.closeBtn.on('click', this.close, this);
    restAtFirst(this.closeBtn);
    this.helpBtn.on('click', () => showHelp('精灵培养'), this);
    this.brownBtn.on('click', this.evolve, this);
    for (const key of TILES) this.tiles[key][0].on('click', this.describe, this, key);
    MessageManager.addMessage('PET_UP_RESPONSE_MSG', this, this.grown);
    MessageManager.addMessage('MySpace_HouseUp', this, this.showNeeds);
    TestDis.AddNotice('Update_Risk', this, this.showNeeds);
    follow(this, ['purse', 'bag', 'pets'], this.showNeeds);
    showMoney(this);
    this.showForm();
  }

  override popup() {
    super.popup();
    // Only a player who hasn't reached the step `Pet` gets the guide, half a second after the
    // dialog opens.
    if (GameData.guideStep < GuideStep.Pet) clock.after(500, this.guide, this);
  }

  /** The newcomer sees the pet and what it needs, and goes on learning to get it. */
  private guide() {
    const guide = showGuide(this.growBox, GuideStep.Pet, { selfClose: true, speaker: this.pet });
    if (!guide) return;
    // Closing the guide closes this dialog with it. The reference is dropped first, since
    // `describe` does nothing while one is set.
    guide.closeHandler = () => {
      Tool.guideDialog = null;
      this.close();
    };
  }

  // ---- what is shown

  private get record() {
    // While the list of pets isn't loaded this is empty, and `showNeeds`, `describe` and `evolve`
    // then return at once.
    return this.evolving ?? (GameData.petModuleList && GameData.getPetModule());
  }

  private showForm() {
    // A list that isn't there yet is passed over in silence, but an empty one is told to the
    // player as a failure.
    if (!GameData.petModuleList) return;
    if (!GameData.petModuleList.length) return Tool.alert('获取精灵信息失败');
    this.showPet();
    this.showForms();
  }

  private grown() {
    // The response can arrive while the film is still to come. Drawing the new pet now would spoil
    // it, and nothing is lost: `goOn` calls this method again once `evolving` is cleared.
    if (this.evolving) return;
    this.showForm();
    this.pet?.cheer();
  }

  private showPet() {
    const { petModelId, petLevel } = GameData.getPetModule();
    this.pet?.destroy();
    this.pet = this.petBox.addChild(new PetSkeleton(petModelId, petLevel));
    // Levels count from 1, so level 1 takes 1.65 and level 6 takes 1.08; a level outside the table
    // is drawn at 1.
    this.petBox.scale = SCALES[petLevel - 1] ?? 1;
    this.pet.name = 'pet';
    this.nameTxt.text = GameDataController.getMonsterNameModule(`${petModelId}_${petLevel}`)?.name ?? '';
  }

  private showNeeds() {
    const pet = this.record;
    if (!pet) return;
    this.medalImg.skin = medalSkin(pet.closeness);
    const needs = requirementsOf(pet);
    for (const key of TILES) this.showNeed(key, needs[key]);
    this.riskImg.skin = needs.risk?.skin ?? '';
    const { upNeedProp } = pet;
    // True only if closeness is asked for, isn't reached yet, and there is something to feed.
    this.canFeed = hasFood() && !!needs.petlove && !isMet(needs.petlove);
    for (const each of [this.need1, this.need2, this.need3, this.need4, this.need5, this.need6])
      each.visible = !!upNeedProp;
    this.medalImg.visible = this.riskImg.visible = this.priceBox.visible = !!upNeedProp;
    this.needGoldTxt.text = `${upNeedProp?.Coin ?? ''}`;
    this.equipBox.visible = pet.petLevel < LAST_STAGE;
    // Reads `evolving`, so whoever clears that field has to call this method to free the button
    // again.
    this.brownBtn.disabled = !!this.evolving || !canEvolve(pet);
    // Has to come last: the hand chooses its target by `canFeed` and by the state of the button,
    // both set above.
    this.hand.callOn();
  }

  private showNeed(key: TileName, need?: Requirement) {
    if (!need) return;
    const [, value, flag, tick, way] = this.tiles[key];
    value.text = BARE.includes(key) ? `${need.needNum}` : `${need.num}/${need.needNum}`;
    assign(value, isMet(need) ? ENOUGH : LACKING);
    tick.visible = isMet(need);
    // Tick and flag share one place on the tile, so exactly one of them may be seen.
    flag.visible = !tick.visible;
    // 3 of 4 fill 165 of the 220 units, and a surplus stops at 220. A need of 0 is divided as 1,
    // since 0 / 0 would give no number.
    way.width = WAY_THERE.width * Math.min(1, need.num / Math.max(1, need.needNum));
  }

  private showForms() {
    const { petModelId, petLevel } = GameData.getPetModule();
    for (const nr of FORMS) {
      const image = this[`nodeImg_${nr}`];
      ImgUtil.getPetImg(image, petModelId, nr);
      // Forms still to come are grey, and so is the first one as long as `eggState` isn't -1.
      image.gray = nr > petLevel || (nr === 1 && GameData.eggState !== -1);
      this[`plate_${nr}`].skin = `img/petInfo/${nr === petLevel ? 'plateNow' : 'plate'}.png`;
    }
    // Level 1 leaves the bar empty and `LAST_STAGE` fills all 781 units; higher levels are held
    // there.
    this.processMask.width = (WAY * (Math.min(petLevel, LAST_STAGE) - 1)) / (LAST_STAGE - 1);
  }

  // ---- taps

  private describe(key: TileName) {
    const pet = this.record;
    if (!pet || Tool.guideDialog || GameData.guideStep < GuideStep.Coins) return;
    // Worked out at the tap, so the description has the amounts of this moment.
    const need = requirementsOf(pet)[key];
    if (need) new PetLvupDesDialog(need).popup();
  }

  /** The film tells of what has happened: the pet has evolved by then, however the player leaves. */
  private async evolve() {
    const before = this.record;
    if (!before || before.petLevel > LAST_STAGE || this.evolving) return;
    // Set before the first `await`: a second tap returns above, and a response that comes early
    // finds it in `grown`.
    this.evolving = before;
    const { petService } = PbServiceManager;
    // Without a result no film is opened, and `goOn` only frees the button and shows the needs.
    const evolved = await stayWhile(this.brownBtn, petService.upRequest(this, { PetId: before.petId }));
    const film = evolved && (await this.openFilm(() => openScreen('PetLvupDialog', before)));
    // Each way out of the evolution has to end here, or the button would stay disabled and `grown`
    // would ignore later messages. `evolving` is cleared first because `showNeeds` and `grown`
    // both depend on it. A dialog closed in the meantime isn't drawn again.
    const goOn = () => {
      this.evolving = undefined;
      if (this.isClose) return;
      this.showNeeds();
      if (evolved) this.grown();
    };
    // With no film to wait for, the new state is shown right away; otherwise it waits until the
    // film is closed.
    if (!film) return goOn();
    film.closeHandler = goOn;
    SoundUtil.playSound(SoundUtil.SoundEnum.Pet_Evo);
  }
}
