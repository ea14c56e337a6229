import { GameDataController } from '../../../core/controller/GameDataController';
import { LevelType } from '../../../core/rules/levelType';
import { isUnitClosed, passedModes } from '../../../core/rules/wordMode';
import { isTestAccount } from '../../../core/testAccount';
import { assign } from '../../../engine/assign';
import { tappedOnce } from '../../../engine/pointer';
import { ImgUtil } from '../../../figures/ImgUtil';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import type { LevelPart, LevelStatus } from '../../../net/protocol/adventure';
import { FLOORS, MOST_TILES, TILE_PLACES } from './floors';
import { MircoLevelItem } from './MircoLevelItem';
import { unitState } from './tileState';
import { WorldIslandViewUI } from './WorldIslandViewUI';

const TYPE_NAMES: Record<LevelType, string> = {
  [LevelType.Ordinary]: '',
  [LevelType.UnitQuiz]: '单元小测',
  [LevelType.FinalReview]: '总复习模式',
};
/** Where the pole of a level's number stands in the ground. */
const GRASS = 275;
/** How much higher a sign is that also names the kind of its level. */
const KIND = 45;

/** One level in the chain. It is filled anew when the chain is dragged on. */
export class WorldIslandView extends WorldIslandViewUI {
  floorKey = '';
  tiles: MircoLevelItem[] = [];
  private status!: LevelStatus;
  private island = 0;
  private page = 0;

  /** `turned` runs when other units of the level have come into view. */
  constructor(private readonly turned: (view: WorldIslandView) => void) {
    super();
    this.preBtn.on('click', () => this.turn(this.page - 1), this);
    this.nextBtn.on('click', () => this.turn(this.page + 1), this);
  }

  get smallId() {
    return this.status.SmallId;
  }

  setData(island: number, status: LevelStatus, floorKey: string, monsterId = '') {
    this.island = island;
    this.status = status;
    this.floorKey = floorKey;
    const { width, height, number } = FLOORS[floorKey];
    assign(this.floorImg, { skin: `img/worldMap/island${floorKey}.png`, width, height });
    const [x, y] = number;
    this.smallIdTxt.text = `${status.SmallId}`;
    for (const sign of [this.smallIdTxt, this.numberImg]) assign(sign, { x, y });
    assign(this.poleImg, { x: x - 4, y, height: GRASS - y });
    assign(this.typeTxt, { x, y: y - 64, text: TYPE_NAMES[status.SmallType] });
    this.typeTxt.visible = status.SmallType !== LevelType.Ordinary;
    this.showMonster(monsterId);
    this.page = this.pageWith(({ GameModes }) => !isUnitClosed(passedModes(GameModes), status.SmallType));
    this.updateView();
  }

  /** Guardians move; all other monsters are pictures. */
  private showMonster(id: string) {
    this.bossAni.destroyChildren();
    const guardian = GameDataController.getGuardian(id);
    this.monsterImg.skin = id && !guardian ? ImgUtil.getMonsterImgUrl(id) : '';
    if (guardian) this.bossAni.addChild(new SkeletonBox(`newspine/unlimit/${guardian}.sk`, 'idle', 0.35));
  }

  /** All units of a level, evenly on as many pages as they need. */
  private get pages() {
    const units = this.status.Micros.sort((one, other) => one.MicroId - other.MicroId);
    const count = Math.max(Math.ceil(units.length / MOST_TILES), 1);
    const first = (page: number) => Math.ceil((page * units.length) / count);
    return Array.from({ length: count }, (_, page) => units.slice(first(page), first(page + 1)));
  }

  private pageWith(isMeant: (unit: LevelPart) => boolean) {
    return Math.max(
      this.pages.findIndex((units) => units.some(isMeant)),
      0,
    );
  }

  private turn(page: number) {
    tappedOnce();
    this.page = page;
    this.updateView();
    this.turned(this);
  }

  /** The units as they stand now. A player who has won them all has chased the monster away. */
  updateView() {
    for (const tile of this.tiles) tile.dispose();
    const { page, pages } = this;
    const { SmallType, Micros } = this.status;
    const units: (LevelPart | LevelPart[])[] = SmallType ? [Micros] : pages[page];
    this.tiles = units.map((data, i) => {
      const tile = this.tileBox.addChild(new MircoLevelItem(this.island, this.smallId, data, SmallType));
      [tile.x, tile.y] = TILE_PLACES[units.length][i];
      return tile;
    });
    this.preBtn.visible = page > 0;
    this.nextBtn.visible = page < pages.length - 1;
    const states = SmallType ? this.tiles.map(({ act }) => act) : Micros.map(unitState);
    const isBeaten = states.every((state) => state === 5);
    const isNearlyBeaten = states.every((state) => state >= 4);
    this.bossAni.visible = !isBeaten;
    this.monsterImg.visible = !isBeaten && (!isNearlyBeaten || isTestAccount());
  }

  /** Turns to the page of this unit. */
  turnTo(unit?: number) {
    const page = this.pageWith(({ MicroId }) => MicroId === unit);
    if (page !== this.page) this.turn(page);
  }

  /** As if the player had tapped the tile of this unit. */
  autoClickItem(unit: number) {
    this.turnTo(unit);
    this.tiles.find((tile) => tile.unit === unit)?.onClick();
  }

  /** A sign is seen only where all of it is, below what the player owns: a part alone would stick out there. */
  fadeSign() {
    const corner = this.fromStage(0, 0);
    const { x, y } = this.numberImg;
    const below = y - (this.typeTxt.visible ? KIND : 0) - corner.y;
    const inside = Math.min(below - 70, x - corner.x - 20);
    this.signBox.alpha = Math.min(Math.max(inside / 40, 0), 1);
  }

  dispose() {
    this.destroy();
  }
}
