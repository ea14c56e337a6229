import { fitScreen } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { assign } from '../../engine/assign';
import { free } from '../../engine/load/load';
import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { PetSkeleton } from '../../figures/PetSkeleton';
import type { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { PbSocket } from '../../net/PbSocket';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { say } from '../../sound/say';
import { RoleQuestion } from './RoleQuestion';
import { ROLE_PLACES, type RoleId, RoleViewUI } from './RoleViewUI';
import { ringAround } from './ring';
import { roleFigure } from './roleFigure';
import { showEgg } from './showEgg';

const ROLES: readonly RoleId[] = [101, 102, 103];
const TURN = 500;
/** The ring rests a moment before it can be turned again. */
const REST = 800;
const AFTER_CONNECTING = 300;
/** After this time a player who has not looked at the other roles may like the first one. */
const LOOK_AROUND = 5000;

/** The light behind a new pet: one series of pictures a role. */
const HALO = 'animate/pethalo.ani';
const HALO_STEPS = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 23];
const HALO_PICTURES = ['g', 'h', 'l'].flatMap((light) =>
  HALO_STEPS.map((step) => `img/role/${light}${step}.png`),
);

/** The choice of a role and its pet: the first one of a new player, or another one for an account. */
export class RoleView extends RoleViewUI {
  /** The role in front. */
  selectRoleId: RoleId = 103;
  private isTweening = false;
  private isConfirming = false;
  /** A first role is being asked for, from the question to the server's answer. */
  private isReqesting = false;
  private readonly figures = new Map<RoleId, SkeletonBox>();
  private readonly pets = new Map<RoleId, PetSkeleton>();
  /** Shows a new player what to tap next. */
  private finger?: SkeletonBox;

  /** With an account, its role is changed. */
  constructor(private readonly accountId?: number) {
    super();
    this.name = 'RoleView';
    ROLES.forEach(this.showRole, this);
    this.initEvent();
    this.onResize();
    if (this.isFirst) this.welcome();
    else this.showCurrent();
  }

  private get isFirst() {
    return this.accountId === undefined;
  }

  private showRole(role: RoleId) {
    const figure = roleFigure(role, 0.7);
    this.figures.set(role, figure);
    this[`role${role}`].child('aniBox')?.addChild(figure);
    this.pets.set(role, this[`petBox${role}`].addChild(new PetSkeleton(role, 1, 1.2, 1, false)));
    this[`role${role}`].on('click', this.choose, this, role);
  }

  private initEvent() {
    stage.on('resize', this.onResize, this);
    this.okBtn.on('click', this.confirm, this);
    this.returnBtn.on('click', this.close, this);
    this.sureBtn.on('click', this.close, this);
  }

  private onResize() {
    fitScreen(this);
    assign(this.selectBg, { width: this.bg.width, height: this.bg.height });
  }

  private welcome() {
    this.returnBtn.visible = false;
    SoundUtil.playLocalSound('sound/enterrolesele.wav');
    say('sound/guide/chooseRole.wav', this);
    storage.setItem('tabIdx', '0');
    // Tells whether the pet is still an egg.
    PbServiceManager.accountService.accountInfoRequest();
    this.finger = tapHere(this.role101);
    clock.after(LOOK_AROUND, this.pointAt, this, this.okBtn);
    Tool.loadWithProgress(HALO_PICTURES, () => {
      this.petHalo.source = HALO;
    });
  }

  /** Only new players are led. */
  private pointAt(button: GameNode) {
    clock.cancel(this.pointAt, this);
    this.finger?.destroy();
    if (this.isFirst) this.finger = tapHere(button);
  }

  private showCurrent() {
    this.okLabel.text = '选择角色';
    this.showPrice();
    const role = GameData.userInfoModule.roleId as RoleId;
    if (!ROLES.includes(role) || role === this.selectRoleId) return;
    this.turnTo(role, 0);
    this.greet();
  }

  /** Only another role is for sale. */
  private showPrice() {
    if (this.isFirst) return;
    this.priceBox.visible = this.selectRoleId !== GameData.userInfoModule.roleId;
    this.okBtn.gray = !this.priceBox.visible;
  }

  // ---- choosing

  private choose(role: RoleId) {
    if (this.isTweening || this.isConfirming || role === this.selectRoleId) return;
    this.isTweening = true;
    this.finger?.destroy();
    SoundUtil.playLocalSound('sound/changeRole.wav');
    this.turnTo(role, TURN);
    clock.after(REST, this.greet, this);
  }

  private turnTo(role: RoleId, ms: number) {
    this.selectRoleId = role;
    this.showPrice();
    ringAround(role).forEach((each, place) => {
      const node = this[`role${each}`];
      if (ms) tween(node, ROLE_PLACES[place], ms, { ease: 'quadOut' });
      else assign(node, ROLE_PLACES[place]);
    });
    this[`role${role}`].toTop();
  }

  /** The ring has come to rest: the role in front shows what there is to learn. */
  private greet() {
    this.isTweening = false;
    this.pointAt(this.okBtn);
    const front = this.selectRoleId;
    for (const [role, figure] of this.figures) figure.changeAni(role === front ? 'book' : 'idle');
    dance(this.pets.get(front));
  }

  // ---- asking the server

  /** Until the server is asked, the role that was confirmed stays in front. */
  private confirm() {
    if (this.isConfirming) return;
    this.isConfirming = true;
    PbSocket.ensureConnected(
      () => clock.after(AFTER_CONNECTING, this.confirmed, this),
      () => this.refused('网络连接异常，请检查网络后重试'),
    );
  }

  private confirmed() {
    this.isConfirming = false;
    if (this.isFirst) this.askToCreate();
    else this.change();
  }

  private askToCreate() {
    // The answer to an earlier request was lost, but the server has told of the role since.
    if (GameData.userInfoModule.roleId) return this.showPet();
    if (this.isReqesting) return;
    this.isReqesting = true;
    const thinkAgain = () => {
      this.isReqesting = false;
    };
    new RoleQuestion(this.selectRoleId, () => this.create(), thinkAgain).popup();
  }

  private async create() {
    const role = { RoleId: this.selectRoleId };
    const answer = await PbServiceManager.accountService.accountRoleRequest(this, role);
    this.isReqesting = false;
    if (answer) this.showPet();
  }

  private refused(reason: string) {
    this.isConfirming = this.isReqesting = false;
    Tool.tip(reason);
  }

  private async change() {
    if (this.isReqesting || this.accountId === undefined) return;
    if (GameData.userInfoModule.roleId === this.selectRoleId) return Tool.tip('已选角色,无需更换');
    this.isReqesting = true;
    const role = { AccountId: this.accountId, RoleId: this.selectRoleId };
    const answer = await PbServiceManager.accountService.accountChangeRoleRequest(this, role);
    this.isReqesting = false;
    if (!answer) return;
    this.close();
    PbServiceManager.accountService.accountInfoRequest();
  }

  // ---- the new pet

  showPet() {
    if (this.showPetBox.visible) return;
    clock.cancel(this.pointAt, this);
    const role = GameData.userInfoModule.roleId as RoleId;
    this.showPetBox.visible = true;
    this.titleImg.visible = this.okBtn.visible = false;
    this[`petBox${role}`].visible = false;
    // The role behind the egg would shine through its light.
    tween(this[`role${this.selectRoleId}`], { alpha: 0 }, 300);
    SoundUtil.playLocalSound('sound/getPet.wav');
    this.petHalo.play(`pet${role}`);
    const shown = () => this.pointAt(this.sureBtn);
    if (GameData.eggState >= 0) {
      say('sound/guide/egg.wav', this);
      return showEgg(this.selectPetBox, role, shown);
    }
    const pet = this.selectPetBox.addChild(new PetSkeleton(role, 1, 1.2, 1, false));
    pet.scale = 0;
    tween(pet, { scaleX: 1.5, scaleY: 1.5 }, 700, { ease: 'backOut', done: () => dance(pet, shown) });
  }

  override close() {
    if (this.isClose) return;
    super.close();
    if (this.isFirst) HALO_PICTURES.forEach(free);
  }
}

/** A pet that is glad to be chosen. */
function dance(pet?: PetSkeleton, then?: () => void) {
  pet?.figure.changeAni('action', false, () => {
    pet.figure.changeAni('idle');
    then?.();
  });
}
