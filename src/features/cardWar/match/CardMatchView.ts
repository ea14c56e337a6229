import { keepCovered, keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import type { CardMatch } from '../../../core/cardRecords';
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { sounds } from '../../../engine/sound/sounds';
import { clock, wallClock } from '../../../engine/time/clock';
import { sequence } from '../../../engine/time/sequence';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { MessageManager } from '../../../net/MessageManager';
import type { CardGame } from '../../../net/protocol/cardWar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { TimeFormat } from '../../../text/TimeFormat';
import { leadBack } from '../../../widgets/leadBack';
import { CardMatchViewUI } from './CardMatchViewUI';
import { type Fighter, FighterCard } from './FighterCard';

const { cardGameService } = PbServiceManager;

const PASS = 2_000;
const SECOND = 1_000;
/** How long the two players look at each other. */
const MEETING = 2_000;
/** The server gives up an opponent who doesn't answer sooner. */
const PATIENCE = 20_000;
/** By then also a slow device, on which the two still meet, tells the server that its player is there. */
const LATEST = 12_000;
const TIP_SECONDS = 6;

const TIPS = [
  '答错一个单词，就会少一点体力',
  '每过一回合，能量就多一点',
  '金色边框的卡牌最厉害',
  '魔法卡能抽牌、能回血，还能让攻击翻倍',
  '去冒险岛闯关，就能得到新的卡牌',
  '费用高的卡牌，会考对手更多的单词',
  '小伙伴还没来？可以先回去和机器人练一练',
];

/** Waits until somebody was found to fight with, shows both players, and leads into the game. */
export class CardMatchView extends CardMatchViewUI {
  private matchTime = 0;
  readonly other = this.otherBox.addChild(new FighterCard(1));
  /** Owns all that waits for this opponent, and goes when the game or another search begins. */
  private readonly search = this.addChild(new GameNode());
  private readonly spin = sequence([{ target: this.rotationBox, to: { rotation: 360 }, ms: PASS }], {
    times: 0,
    pass: () => GameData.matchData && this.found(GameData.matchData),
    owner: this,
  });

  /** "0": against the robot, which is there at once. "1": against another player. */
  constructor(private readonly matchMode: '0' | '1') {
    super();
    this.name = 'CardMatchView';
    keepFit(this);
    keepCovered(this.bg);
    SoundUtil.stopMusic();
    SoundUtil.playLocalSound('sound/cardwar/match.wav');
    this.stateTxt.text = matchMode === '0' ? '训练' : '匹配';
    this.closeBtn.visible = matchMode === '1';
    this.closeBtn.on('click', this.giveUp, this);
    this.selfBox.addChild(new FighterCard(0)).introduce(ownFighter());
    this.showTip();
    wallClock.every(SECOND, this.tick, this);
    leadBack(this, this.closeBtn);
    const { search } = this;
    if (matchMode === '0') wallClock.after(PATIENCE, this.offerWayOut, search);
    MessageManager.addMessage('CardGame_Start', search, this.start, this);
    MessageManager.addMessage('SOCKET_CLOSE_MSG', search, () =>
      wallClock.after(SECOND, this.findOut, search),
    );
    // An opponent may have come and gone before this screen was there.
    if (page.hidden) page.once('visibility', this.findOut, search);
    if (GameData.matchData) this.keepTo({ Game: GameData.matchData });
    else MessageManager.addMessage('CardGame_MatchSuccess', search, this.keepTo, this);
  }

  /** Nobody runs away from an opponent who was found. A war that ends before that is one from before. */
  private keepTo({ Game }: { Game: CardMatch | CardGame }) {
    this.closeBtn.visible = false;
    // The two have met before.
    if ('Process' in Game) return this.start({ Game });
    wallClock.after(LATEST, this.sayHere, this.search);
    MessageManager.addMessage('CardGame_End', this.search, () => this.searchAnew('对手没有来，继续帮你找！'));
  }

  /** Without an opponent there may be no search any more: the server forgets who loses the line. */
  private readonly findOut = () => (GameData.matchData ? this.sayHere() : this.searchAnew());

  /** The war begins when both players are there, and only who sees the page is. */
  private readonly sayHere = async () => {
    if (page.hidden) return page.once('visibility', this.sayHere, this.search);
    const { matchData } = GameData;
    if (matchData && !(await cardGameService.StartSyn(this.search, { GameId: matchData.GameId })))
      this.searchAnew();
  };

  /** Whoever looks away meets nobody until they are back. */
  private readonly searchAnew = async (news = '继续帮你找对手！') => {
    if (page.hidden) return page.once('visibility', this.searchAnew, this.search, news);
    this.search.destroy();
    this.closeBtn.visible = true;
    GameData.matchData = undefined;
    if (await cardGameService.CardMatch(this, { GameType: this.matchMode })) {
      Tool.tip(news);
      await openScreen('CardMatchView', this.matchMode);
    }
    this.close();
  };

  private tick() {
    this.matchTime++;
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, this.matchTime);
    if (this.matchTime % TIP_SECONDS === 0) this.showTip();
  }

  private showTip() {
    this.tipTxt.text = TIPS[(this.matchTime / TIP_SECONDS) % TIPS.length];
  }

  private found({ Players }: CardMatch) {
    this.spin.destroy();
    this.stateTxt.text = '找到啦';
    const { rotationBox: ring } = this;
    tween(ring, { rotation: ring.rotation + 270 }, PASS, {
      ease: 'cubicOut',
      done: () => this.meet(Players),
    });
  }

  /** The opponent's card turns round. */
  private meet(players: CardMatch['Players']) {
    wallClock.cancel(this.tick, this);
    this.rotationBox.visible = this.waitBox.visible = false;
    const own = GameData.accountInfoModule.accountId;
    const opponent = players.find(({ AccountId }) => AccountId !== own);
    const turn = () => {
      if (opponent) this.other.introduce(opponent);
      tween(this.other, { scaleX: 1 }, 160, { ease: 'backOut' });
    };
    tween(this.other, { scaleX: 0 }, 160, { done: turn });
    SoundUtil.playLocalSound('sound/cardwar/vs.wav');
    const versus = this.vsAniBox.addChild(new SkeletonBox('spine/VS.sk', 'Animation1', 0.8, false));
    const part = () => versus.changeAni('Animation3', false, () => this.ready());
    const face = () => {
      versus.changeAni('Animation2');
      clock.after(MEETING, part, this);
    };
    versus.changeAni('Animation1', false, face);
  }

  private ready() {
    this.stateTxt.text = '马上开始！';
    this.timeTxt.visible = false;
    assign(this.waitBox, { visible: true, scale: 0.4 });
    tween(this.waitBox, { scaleX: 1.8, scaleY: 1.8 }, 400, { ease: 'backOut' });
    this.sayHere();
    wallClock.after(PATIENCE, this.offerWayOut, this.search);
  }

  /** A war can be over before its game has loaded: then its result is all that there is to see. */
  private async start({ Game }: { Game: CardGame }) {
    this.search.destroy();
    this.spin.destroy();
    const game = openScreen('CardWarGameView', Game);
    MessageManager.addMessage('CardGame_End', this, async (ending) => {
      (await game)?.close();
      openScreen('CardGameResult', ending);
    });
    await game;
    this.close();
  }

  /** No opponent comes, or the game doesn't begin. */
  private readonly offerWayOut = () => {
    this.closeBtn.visible = true;
    this.tipTxt.text = '对手好像走开了，点左上角回去再试一次吧';
  };

  private giveUp() {
    const { matchData } = GameData;
    if (matchData) cardGameService.CardGameOutGame(cardGameService, { GameId: matchData.GameId });
    else cardGameService.OutMatch(cardGameService, { GameType: 1 });
    this.close();
  }

  override close() {
    if (this.isClose) return;
    sounds.stopAll();
    super.close();
  }
}

/** The player, as the server tells of fighters. */
function ownFighter(): Fighter {
  const { accountInfoModule: profile, userInfoModule: player } = GameData;
  return {
    RealName: profile.realName,
    Level: profile.level,
    Ce: profile.ce,
    HeadPortrait: profile.headPortrait,
    RoleId: player.roleId,
    AvatarBox: player.AvatarBox ?? '',
    CardGameScore: player.extend?.CardGameScore ?? 0,
  };
}
