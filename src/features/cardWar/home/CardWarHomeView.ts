import { keepCovered, keepFit } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { traceVisit } from '../../../app/traceVisit';
import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { sequence } from '../../../engine/time/sequence';
import { playersPet } from '../../../figures/playersPet';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { Hero } from '../../../widgets/Hero';
import { leadBack } from '../../../widgets/leadBack';
import { badge } from '../rank/badge';
import { showDan } from '../rank/danBar';
import { CardWarHomeViewUI } from './CardWarHomeViewUI';

const FLOATS = 10;
const MUSIC = 'sound/bgm/card_game.mp3';

/** From here the player goes to fight with cards, against the robot or another player. It stays open beneath the game. */
export class CardWarHomeView extends CardWarHomeViewUI {
  private readonly openOne = oneOver(this);
  /** Who has just come is called to train first. */
  private isNew = true;
  private readonly hand = leadBack(this, this.closeBtn, () => (this.isNew ? this.robotBtn : undefined));

  constructor() {
    super();
    this.name = 'CardWarHomeView';
    traceVisit(this, '进入词牌大作战', '退出词牌大作战');
    keepFit(this);
    keepCovered(this.bg);
    new Hero(this.roleAniBox);
    this.petBox.addChild(playersPet());
    this.showDan();
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('词牌大作战'), this);
    this.robotBtn.on('click', this.match, this, '0', this.robotBtn);
    this.matchBtn.on('click', this.match, this, '1', this.matchBtn);
    this.bookBtn.on('click', () => openScreen('CardBookView'), this);
    for (const way of [this.rankBtn, this.medalBox])
      way.on('click', () => openScreen('CardwarRankDialog'), this);
    this.hand.callOn();
    // The two gates beckon by turns.
    float(this.robotBtn, -FLOATS);
    float(this.matchBtn, FLOATS);
    MessageManager.addMessage('CardGame_End', this, this.showDan);
    stage.on('screens', () => clock.after(0, this.playMusic, this), this);
    // The server leads back to the opponent, whichever gate is taken.
    if (GameData.warId) this.match('1', this.matchBtn);
    else say('sound/aside/cardWar/home.wav', this);
  }

  private showDan() {
    const { CardGameLevel = 0, CardGameScore } = GameData.userInfoModule.extend ?? {};
    this.badgeBox.destroyChildren();
    this.badgeBox.addChild(badge(CardGameLevel, 0.46));
    showDan(this, CardGameScore);
  }

  /** "0" trains with the robot, "1" looks for another player. When the server refuses, it says why, and nothing opens. */
  private match(gameType: '0' | '1', gate: GameNode) {
    this.openOne(async () => {
      GameData.matchData = undefined;
      const asked = patiently(this, PbServiceManager.cardGameService.CardMatch, { GameType: gameType });
      if (!(await lockWhile(gate, asked))) return;
      this.isNew = false;
      this.hand.callOn();
      return openScreen('CardMatchView', gameType);
    });
  }

  /** The screen above may have left silence behind, or the music of the island. */
  private playMusic() {
    const { currSoundChannel: music } = SoundUtil;
    if (screens.cover(this) || (music?.playing && music.path === MUSIC)) return;
    SoundUtil.playLocalMusic(MUSIC);
  }

  override close() {
    if (this.isClose) return;
    super.close();
    SoundUtil.destroyMusic(MUSIC);
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}

function float(gate: GameNode, by: number) {
  const { y } = gate;
  const moves = [y + by, y].map((end) => ({
    target: gate,
    to: { y: end },
    ms: 1_500,
    ease: 'sineInOut' as const,
  }));
  sequence(moves, { times: 0, owner: gate });
}
