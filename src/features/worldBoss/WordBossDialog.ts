/*
 * Shows the bosses with their ranks and chests, and carries the player from choosing one through a
 * fight and back. BossInfo gives the week as a whole; showBoss draws the chosen boss from that,
 * and BossGet brings the player's own record, without which neither the fight nor the chest can
 * start. While isFighting is set, choosing, the chest and late replies are shut out, and Fight
 * reports into game and week through counted. Afterwards comeBack restores the stage and asks for
 * both again.
 */
import { keepCovered, keepFit } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import { traceVisit } from '../../app/traceVisit';
import { GameData } from '../../core/GameData';
import type { Reward } from '../../core/reward';
import { TRIES } from '../../core/rules/worldBoss';
import { free, load } from '../../engine/load/load';
import { tween } from '../../engine/time/tween';
import { MovingHand } from '../../figures/MovingHand';
import type { DataOf } from '../../net/protocol';
import type { BossGame, BossRank } from '../../net/protocol/worldBoss';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { rewardItems } from '../../widgets/rewards/rewardCells';
import { showMoney } from '../../widgets/showMoney';
import { BossFigure } from './BossFigure';
import { BOSSES, filesOf, homeOf } from './bosses';
import { Chest } from './Chest';
import { Fight } from './Fight';
import { type Hindrance, Week } from './Week';
import { type BossCell, HEALTH, PLACES, RANKS, type RankCell, WordBossDialogUI } from './WordBossDialogUI';
import { WorldBossResult } from './WorldBossResult';
import { weekIsOver } from './weekIsOver';

const { worldBossService } = PbServiceManager;
const MUSIC = 'sound/bgm/boss_bgm.mp3';
const MOVE = 500;

/**
 * Keyed by every Hindrance, so a new reason without its message won't compile.
 */
const TELL: Record<Hindrance, () => void> = {
  beaten: () => Tool.alert('当前Boss已经被打败，\n请挑战其他未被打败的Boss吧！'),
  weekIsOver,
  noTries: () => Tool.tip('挑战次数已经用完！'),
  locked: () => Tool.tip('请先打败前面的BOSS！'),
};

const NOBODY = {
  here: '还没有人上榜，快来挑战吧！',
  yet: '打败前面的大魔王，就轮到它啦！',
};

/** The nine bosses that all players fight together, and the fight with one of them. */
export class WordBossDialog extends WordBossDialogUI {
  selectBoss = 1;
  /**
   * An empty week counts every boss as beaten, since no words are left; learn replaces it before
   * the first boss is drawn.
   */
  private week = new Week();
  /** Where a chest waits, or else the fight. */
  private next = 1;
  /** How the player stands with the boss on show; nothing until the server has told. */
  private game?: BossGame;
  /**
   * Taken from the latest answer that was counted, not added up here; the result screen shows it.
   */
  private damage = 0;
  private isFighting = false;
  /** Where nothing can be fought, a hand shows what comes next: a chest, another boss, or the way back to learning. */
  private readonly hand = new MovingHand(() => {
    // The chest comes first because a boss whose chest waits is also hindered as beaten. For a
    // beaten or locked boss the hand goes to the open one: with 1 and 2 beaten that is boss 3, at
    // cell index 2. The fields chest and maxCount are set up after this one, so they can be read
    // only once the callback runs.
    const { week, game } = this;
    if (!game) return;
    if (this.chest.waits(game)) return this.rewardBox;
    const hindrance = week.hindrance(game, this.maxCount);
    if (hindrance === 'noTries' || hindrance === 'weekIsOver') return this.closeBtn;
    return hindrance && this.bossList.cellAt(week.open - 1);
  });
  private readonly boss = new BossFigure(this.bossAniBox);
  private readonly chest = new Chest(this);
  private readonly fight = new Fight(this, this.boss, this.counted.bind(this), this.showHealth.bind(this));
  /** A tester has one try more. */
  private readonly maxCount = TRIES + (GameData.IS_DEBUG ? 1 : 0);

  constructor() {
    super();
    this.name = 'WordBossDialog';
    // Nothing of a fight goes on while it closes.
    this.popupEffect = this.closeEffect = null;
    traceVisit(this, '进入挑战BOSS界面', '退出挑战BOSS界面');
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('挑战BOSS'), this);
    this.startBtn.on('click', this.start, this);
    this.rewardBox.on('click', this.openChest, this);
    this.bossList.onCellTap = (index) => this.choose(index + 1);
    keepFit(this);
    keepCovered(this.groundImg);
    showMoney(this);
    SoundUtil.playMusic(MUSIC);
    this.enter();
  }

  private async enter() {
    const answer = await patiently(this, worldBossService.BossInfo, {});
    if (!answer) return this.close();
    this.learn(answer.Data);
    const { next } = this;
    this.bring(filesOf(next), () => {
      this.stageBox.visible = true;
      this.showBoss(next);
    });
  }

  private learn({ TotalWordNums, BossStatus, ChestAt }: DataOf<'WorldBoss.Info'>) {
    this.week = new Week(TotalWordNums, BossStatus);
    this.next = ChestAt ?? this.week.open;
  }

  /** The figures on show keep their files by themselves. */
  private bring(files: string[], then: () => void) {
    // The callback runs before the files are freed, so what it puts on show can take hold of them
    // first. A closed screen skips it but still frees them.
    const done = () => {
      if (!this.isClose) then();
      for (const file of files) free(file);
    };
    load({ url: files }, { done });
  }

  // ---- choosing

  private choose(boss: number) {
    if (this.isFighting || boss === this.selectBoss) return;
    this.showBoss(boss);
    if (!this.week.isBeaten(boss)) this.boss.does('attack');
  }

  /**
   * Draws at once what the week already knows, then ask fills in the rest. Clearing game first
   * keeps the former boss's words and chest from being used while the reply is on its way.
   */
  private showBoss(boss: number) {
    this.selectBoss = boss;
    this.game = undefined;
    const home = homeOf(boss);
    this.bring([home], () => {
      // Backgrounds may load out of order: after a tap on 4 and then 6, a late picture of 4 is
      // left aside.
      if (boss === this.selectBoss) this.groundImg.skin = home;
    });
    this.bossName.text = BOSSES[boss - 1].name;
    const isBeaten = this.week.isBeaten(boss);
    this.boss.show(boss, isBeaten);
    this.boss.cry(isBeaten ? 'spn' : 'atk');
    this.showHealth();
    this.showRow();
    this.ask();
  }

  private showRow() {
    const { week, selectBoss } = this;
    this.bossList.show(BOSSES, (cell: BossCell, _, index) => {
      const boss = index + 1;
      cell.faceImg.skin = `img/worldBoss/b${boss}.png`;
      cell.glow.visible = boss === selectBoss;
      cell.indexTxt.text = `${boss}`;
      cell.passedBox.visible = week.isBeaten(boss);
      cell.indexTxt.visible = !week.isBeaten(boss);
      cell.lockIcon.visible = cell.faceImg.gray = week.isLocked(boss);
    });
  }

  private showHealth() {
    const { week, selectBoss } = this;
    const left = week.wordsLeft(selectBoss);
    this.remainWord.text = `剩余单词量:${left}`;
    this.togetherTxt.text = `大家一起打败了${week.total(selectBoss) - left}个单词`;
    // With 50 of 200 words left the mask becomes 1 + 320 * 50 / 200 = 81 wide. A total of 0 is
    // replaced by 1, so nothing is divided by zero.
    tween(this.hpMask, { width: 1 + (HEALTH * left) / (week.total(selectBoss) || 1) }, 300);
  }

  /** The server's answer about a boss that isn't on show any more is no use. */
  private async ask() {
    const boss = this.selectBoss;
    const answer = await worldBossService.BossGet(this, { BossNo: boss });
    // A reply that comes during a fight is dropped too, since counted brings the numbers then.
    if (!answer || answer.Data.Game.BossNo !== this.selectBoss || this.isFighting) return;
    const { Game, RankList, JoinAwards } = answer.Data;
    this.game = Game;
    // The week goes first: the health, the row and the hindrance below all read from it.
    this.week.update(Game);
    this.showHealth();
    this.showRow();
    // Grey is a look and not the check; start asks for the hindrance again and tells the reason.
    this.startBtn.gray = !!this.week.hindrance(Game, this.maxCount);
    this.showTries();
    this.chest.show(Game);
    this.hand.callOn();
    this.rankList.show(RankList, drawRank);
    this.emptyTxt.visible = !RankList.length;
    this.emptyTxt.text = this.startBtn.gray ? NOBODY.yet : NOBODY.here;
    this.showGains(JoinAwards);
  }

  private showGains(awards: Reward) {
    const { rewardList } = this;
    const items = rewardItems(awards);
    rewardList.repeatX = items.length;
    rewardList.show(items, (cell, { icon, text }) => {
      cell.icon.skin = icon;
      cell.countTxt.text = text;
    });
    // A row 232 wide starts at (354 - 232) / 2 = 61, so repeatX and the items have to be set
    // before the width is read.
    rewardList.x = (RANKS.width - rewardList.width) / 2;
  }

  private showTries() {
    this.remainTxt.text = `剩余挑战次数：${Math.max(this.maxCount - (this.game?.SubmitNum ?? 0), 0)}`;
  }

  /** After the chest, the next boss waits. */
  private async openChest() {
    const { game, rewardBox } = this;
    if (!game || this.isFighting) return;
    if (game.LastNum > 0) return Tool.tip('击败BOSS后才能领取奖励哦~');
    const answer = await lockWhile(rewardBox, worldBossService.RecAwards(this, { BossNo: game.BossNo }));
    if (!answer) return;
    // Noted on the record itself even if another boss is on show by now; only the redrawing needs
    // this one to be still current.
    game.RecFlag = 1;
    if (game === this.game) {
      this.chest.show(game);
      this.hand.callOn();
    }
    const dialog = await openScreen('RewardDialog', answer.Data.Awards);
    if (dialog) dialog.closeHandler = () => this.goOn();
  }

  private async goOn() {
    const { selectBoss } = this;
    await this.renew();
    // The player may have gone on meanwhile.
    if (!this.isClose && this.selectBoss === selectBoss) this.choose(this.next);
  }

  // ---- the fight

  private async start() {
    const { game, isFighting } = this;
    if (isFighting) return;
    if (!game) return void this.ask();
    const hindrance = this.week.hindrance(game, this.maxCount);
    if (hindrance) return TELL[hindrance]();
    if (!game.Words?.length) return;
    // Sets isFighting before anything is awaited, so a second tap can't start another fight.
    this.arrange(true);
    const outcome = await this.fight.run(game);
    if (outcome !== 'beaten') return this.comeBack();
    const result = new WorldBossResult(BOSSES[this.selectBoss - 1].name, this.damage);
    result.closeHandler = () => this.comeBack();
    result.popup();
  }

  private counted(game: BossGame, damage: number) {
    this.game = game;
    this.damage = damage;
    this.week.update(game);
    this.showTries();
  }

  private comeBack() {
    if (this.isClose) return;
    // The fight has to be marked as over before showBoss asks again, because ask drops replies
    // while isFighting is on.
    this.arrange(false);
    this.renew();
    this.showBoss(this.selectBoss);
  }

  /** Monday may have brought new bosses. Asked before the boss on show, this is known when that one is drawn. */
  private async renew() {
    const answer = await worldBossService.BossInfo(this, {});
    if (answer) this.learn(answer.Data);
  }

  /** Nobody disturbs a fight. */
  private arrange(fighting: boolean) {
    this.isFighting = GameData.inBattle = fighting;
    this.top_right.visible = !fighting;
    // The box only fades to alpha 0 and stays in its place, so its clicks are turned off
    // separately.
    this.rewardBox.mouseEnabled = !fighting;
    const { boss, pet, ranks, row } = PLACES;
    tween(this.bossBox, { x: fighting ? boss.fighting : boss.choosing }, MOVE, { ease: 'quadOut' });
    tween(this.petBox, { x: fighting ? pet.fighting : pet.away }, MOVE, { ease: 'quadOut' });
    tween(this.rankBox, { x: fighting ? ranks.away : ranks.shown }, MOVE, { ease: 'quadOut' });
    tween(this.rowBox, { y: fighting ? row.away : row.shown }, MOVE, { ease: 'quadOut' });
    tween(this.rewardBox, { alpha: fighting ? 0 : 1 }, MOVE);
  }

  override close() {
    if (this.isClose) return;
    // Closing may cut a fight short, before arrange(false) could reset this.
    GameData.inBattle = false;
    super.close();
    SoundUtil.destroyMusic(MUSIC);
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}

function drawRank(cell: RankCell, { Rid, RealName, Num }: BossRank) {
  // Places 1 to 3 get a picture and an empty text, so a cell that showed place 4 before doesn't
  // keep its number.
  const isTop = Rid <= 3;
  cell.topImg.visible = isTop;
  if (isTop) cell.topImg.skin = `img/worldBoss/top${Rid}.png`;
  cell.placeTxt.text = isTop ? '' : `${Rid}`;
  cell.nameTxt.text = RealName;
  cell.damageTxt.text = `${Num}`;
}
