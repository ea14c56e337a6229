import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { LevelType } from '../../core/rules/levelType';
import { prizeTimes } from '../../core/rules/prize';
import { WordMode, wordModes } from '../../core/rules/wordMode';
import { assign } from '../../engine/assign';
import { tappedOnce } from '../../engine/pointer';
import { ImgUtil } from '../../figures/ImgUtil';
import { playersPet } from '../../figures/playersPet';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { fitText } from '../../kit/runTime/fitText';
import { DebugManager } from '../../net/DebugManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { levelMonster } from '../levelMonster';
import { CARD_ROOM, LevelDetailPanelUI, MONSTER, type ModeCell } from './LevelDetailPanelUI';
import { type ModeRow, modeRows } from './modeRows';
import { rewardItems } from './rewardItems';
import { type BookUnit, type IslandUnit, isOfIsland, type ListedWord, type StudyUnit } from './unit';
import { WordFace } from './WordFace';
import { isWon, reviewOf } from './won';

const UNIT_WIDTH = 230;
/** As much room have all rewards beside each other. */
const REWARDS = 352;

/** More rows than these are drawn smaller. */
const ROWS = 6;
/** Below no more rows than these there is room for the pet. */
const FEW = 2;

/** What is asked in a level that teaches nothing new, and how its card is won. */
const TEXTS: Record<LevelType, { note: string; card: string }> = {
  [LevelType.Ordinary]: { note: '', card: `${wordModes[WordMode.Compose].name}\n通关可获得！` },
  [LevelType.UnitQuiz]: { note: '单元小测会对前面单元关卡所有单词做测试回顾', card: '通关可获得！' },
  [LevelType.FinalReview]: {
    note: '复习关卡会从岛屿总词库\n随机抽取部分做复习测试',
    card: '通关可获得！',
  },
};

/** Shows one unit of an island or a textbook, and the word modes in which it can be played. */
export class LevelDetailPanel extends LevelDetailPanelUI {
  private data?: StudyUnit;
  private rows: ModeRow[] = [];
  private isShowMonster = true;
  private readonly wordFace = new WordFace(this, () => this.data);

  /** `start` hears which mode the player wants. */
  constructor(private readonly start: (wanted: ModeRow['start']) => void) {
    super();
    this.name = 'LevelDetailPanel';
    this.tabBtn.on('click', this.turn, this);
    this.againBtn.on('click', () => this.choose(this.rows[0]), this);
    this.meanList.onCellTap = (index, hit) => this.choose(this.rows[index], hit);
    this.showFace(true);
  }

  /** The panel is seen as far as the box of its host is. */
  override show() {}

  /** The host of the panel hides it, or a word mode comes to lie over it. */
  hide() {
    this.wordFace.forgetLookup();
  }

  setData(unit: StudyUnit) {
    this.data = unit;
    if (!Tool.guideDialog) this.showFace(true);
    this.rows = modeRows(unit);
    this.meanList.repeatY = this.rows.length;
    this.meanList.scale = Math.min(ROWS / this.rows.length, 1);
    const { next } = this;
    this.meanList.show(this.rows, (cell, row) => drawMode(cell, row, row === next));
    this.claimedTag.visible = this.rows.every(({ isPassed }) => isPassed);
    const isReview = isOfIsland(unit) && !!unit.levelData.SmallType;
    this.prizeTxt.text = isReview ? '首次通关奖励' : '各模式首次通关奖励';
    if (isOfIsland(unit)) this.showLevel(unit);
    else this.showBook(unit);
  }

  /** The mode to play next. It stands out, until its level is won: then another one calls. */
  get next() {
    const { data } = this;
    if (data && isOfIsland(data) && isWon(data)) return undefined;
    return this.rows.find(({ isOpen, isPassed }) => isOpen && !isPassed);
  }

  setWords(words: readonly ListedWord[]) {
    this.wordFace.show(words);
  }

  private showLevel(unit: IslandUnit) {
    const { bigId, smallId, MicroId, levelData } = unit;
    const { SmallType, Micros } = levelData;
    const { note, card } = TEXTS[SmallType];
    this.showName(MicroId ? `${smallId}-${MicroId}` : `${smallId}`);
    this.showNote(note);
    const { id, name, figure } = levelMonster(bigId, smallId);
    this.monsterNameTxt.text = name;
    this.showMonster(id, figure, 0.9);
    this.showCardBox(true);
    this.showCard(bigId, smallId);
    this.cardWonImg.visible = reviewOf(Micros, smallId, SmallType).done > 0;
    this.getcardTxt.text = card;
    // Each unit of a quiz pays once, and each mode of a unit.
    const left = this.rows.filter(({ isPassed }) => !isPassed).length;
    const units = SmallType ? left || this.rows.length : 1;
    const times = { all: units * prizeTimes(bigId, smallId), exp: units };
    this.showReward(GameData.displayAward?.WordGameAwards[SmallType], times);
  }

  private showBook({ unit, monsterId }: BookUnit) {
    this.showName(unit);
    this.showNote('');
    this.showCardBox(false);
    this.showReward(GameData.displayAward?.ClassificationAwards, { all: 1, exp: 1 });
    const id = monsterId && GameDataController.transformBookMonsterId(monsterId);
    const names: Record<number, string | undefined> = GameData.monsterIdToName;
    this.monsterNameTxt.text = (id && names[id]) || '';
    this.showMonster('', id ? `newspine/mybook/${id}.sk` : '', 0.4);
  }

  private showName(name: string) {
    this.unitTxt.text = name;
    // Texts are written at twice their size.
    fitText(this.unitTxt, UNIT_WIDTH);
  }

  /** A quiz or review has few rows: below them waits the pet, and who has won plays again. */
  private showNote(note: string) {
    const { desTxt, petBox, againBtn, rows } = this;
    againBtn.visible = !!note && rows.length <= FEW && !this.next;
    assign(desTxt, { visible: !!note, text: note, y: againBtn.visible ? 462 : 540 });
    petBox.destroyChildren();
    petBox.y = desTxt.y - 24;
    if (note && rows.length <= FEW) petBox.addChild(playersPet(rows.length === 1 ? 1.1 : 0.8));
  }

  // ---- monster, reward and card

  /** Where there is no card, the monster gets its place. */
  private showCardBox(visible: boolean) {
    const { cardBox, rewardBox, bossTypeImg, monsterPlace } = this;
    cardBox.visible = visible;
    const room = visible ? 0 : CARD_ROOM;
    rewardBox.y = room;
    bossTypeImg.height = MONSTER.height + room;
    assign(monsterPlace, { y: MONSTER.foot + room * 0.85, scale: visible ? 1 : 1.5 });
  }

  private showMonster(id: string, figure: string | undefined, scale: number) {
    this.monsterAniBox.destroyChildren();
    if (figure) this.monsterAniBox.addChild(new SkeletonBox(figure, 'idle', scale));
    const isStill = !figure && !!id;
    this.monsterImg.skin = isStill ? ImgUtil.getMonsterImgUrl(id) : '';
    // Figures that move bring their own.
    this.monsterShadow.visible = isStill;
  }

  /** The rarer the card of a level, the warmer its panel. */
  private showCard(island: number, level: number) {
    const card = GameDataController.getCardMsgById(100_000 + 1000 * island + level);
    const rarity = GameDataController.tranformCardLevel(card?.Level ?? '') ?? 'R';
    this.cardTypeImg.skin = `img/myword/level_${rarity}.png`;
    this.rewardBg.skin = `img/myword/Bg_${rarity}.png`;
    this.activityBg.skin = `img/myword/Activity_${rarity}.png`;
    this.bossTypeImg.skin = `img/myword/monster_${rarity}.png`;
    this.cardImg.skin = `${GameData.ASSETS_URL}/assets/imgs/newcard/${island}-${level}.png`;
  }

  private showReward(
    award: Parameters<typeof rewardItems>[0] | undefined,
    times: { all: number; exp: number },
  ) {
    const items = award ? rewardItems(award, times) : [];
    const { rewardList } = this;
    rewardList.repeatX = items.length;
    rewardList.scale = Math.min(1, REWARDS / rewardList.width);
    rewardList.show(items, (cell, { icon, text }) => {
      cell.icon.skin = icon;
      cell.countTxt.text = text;
    });
  }

  // ---- what can be tapped

  private choose({ start, isOpen }: ModeRow, hit = '') {
    if (hit === 'rankImg') return this.showRanking();
    SoundUtil.playLocalSound('sound/click.wav');
    if (!isOpen) return Tool.tip('请先解锁前置模式');
    const { data } = this;
    if (data && isOfIsland(data) && data.MicroId) {
      const { bigId, smallId, MicroId } = data;
      DebugManager.addAction(`进入单词大冒险：${[bigId, smallId, MicroId, start.mode].join(' ')}`);
    }
    this.start(start);
  }

  private showRanking() {
    if (!this.data || !isOfIsland(this.data)) return;
    const { bigId, smallId, MicroId } = this.data;
    openScreen('GameRank', bigId, smallId, MicroId);
  }

  private turn() {
    if (Tool.guideDialog) return;
    tappedOnce();
    this.showFace(!this.isShowMonster);
  }

  private showFace(monster: boolean) {
    this.isShowMonster = monster;
    this.monsterBox.visible = monster;
    this.wordBox.visible = !monster;
    this.titleImg.skin = monster ? 'img/myword/cibiao.png' : 'img/myword/guaishou.png';
  }

  dispose() {
    this.tabBtn.off('click', this.turn, this);
    this.meanList.onCellTap = null;
    this.wordFace.dispose();
  }
}

/** The mode to play next stands out. */
function drawMode(
  cell: ModeCell,
  { title, icon, isOpen, isPassed, hasStar, hasRanking }: ModeRow,
  isNext: boolean,
) {
  cell.bg.gray = !isOpen;
  cell.bg.skin = isNext ? 'img/common/comlistBg_s.png' : 'img/common/comlistBg.png';
  assign(cell.icon, { skin: icon ?? '', gray: !isOpen });
  assign(cell.meanTxt, { text: title, x: icon ? 84 : 30 });
  cell.star.visible = hasStar;
  cell.star.skin = isPassed ? 'img/myword/star.png' : 'img/myword/star_g.png';
  cell.passIcon.visible = isOpen && isPassed;
  cell.lockImg.visible = !isOpen;
  cell.goImg.visible = isNext;
  cell.rankImg.visible = hasRanking;
}
