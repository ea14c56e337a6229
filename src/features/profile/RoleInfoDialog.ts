/*
 * Fills the player's card from GameData when it opens, and leads on to the other screens from its
 * buttons. The avatar is the one part drawn again later, through two messages that share
 * showPicture with the constructor. The rest is written once and stays as it was until the card is
 * opened anew.
 */
import { fitDialog } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { showHelp } from '../../app/showHelp';
import { GameData } from '../../core/GameData';
import { showAvatar } from '../../figures/avatar';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { changeRole } from '../../widgets/changeRole';
import { playerFacts } from '../../widgets/playerFacts';
import { VideoDialog } from '../../widgets/video/VideoDialog';
import { EXP_BAR, RoleInfoDialogUI } from './RoleInfoDialogUI';

const FILM = 'common/mp4/202106041.mp4';

/** The player's card: who they are, and how far they have come. */
export class RoleInfoDialog extends RoleInfoDialogUI {
  constructor() {
    super();
    this.name = 'RoleInfoDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.addEvents();
    this.showPlayer();
    this.showFigures();
    this.showExp();
    this.showPicture();
    PbServiceManager.propService.propShowRequest(this);
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    this.changeHeadBtn.on('click', () => openScreen('ChangeHeadBoxDialog'), this);
    // Without WordNums the argument is undefined rather than an error.
    this.updateInfoBtn.on('click', () => openScreen('MyTableDialog', GameData.WordNums?.GameMode1Num), this);
    this.showStoryBtn.on('click', this.showStory, this);
    this.changeBtn.on('click', () => changeRole(this), this);
    this.helpBtn.on('click', () => showHelp('当前词汇量说明'), this);
    this.videoBtn.on('click', this.showFilm, this);
    // Both the frame and the portrait can change while the card is open, and either message draws
    // the whole avatar again.
    MessageManager.addMessage('Account_EditAvatarBox', this, this.showPicture);
    MessageManager.addMessage('Account_EditHeadPortrait', this, this.showPicture);
  }

  private showPlayer() {
    const { accountInfoModule: profile } = GameData;
    this.accountNameTxt.text = profile.realName;
    // Ten characters keep the day and drop the hour: "2021-06-04 10:30:00" becomes "2021-06-04".
    this.createTimeTxt.text = `冒险开始时间:${profile.createTime.slice(0, 10)}`;
    this.IdTxt.text = `${profile.accountId}`;
    this.levelTxt.text = `${profile.level}`;
  }

  private showFigures() {
    // The default covers a player for whom no boss floor has been set yet, so the label reads 0
    // and not "undefined".
    const { accountInfoModule: profile, userInfoModule: player, CurrentlyWorldBoss = 0 } = GameData;
    const facts = playerFacts();
    this.titleTxt.text = facts.title;
    this.wordLevelTxt.text = facts.progress;
    this.monsterRateTxt.text = facts.cards;
    this.studyTimeTxt.text = facts.studied;
    this.wordNumTxt.text = `${profile.StudyWord ?? 0}`;
    this.rankTxt.text = `${profile.Rank ?? 0}`;
    this.topDanTxt.text = `${player.extend?.CardGameLevel ?? 0}`;
    this.bossLevelTxt.text = `${CurrentlyWorldBoss}`;
    this.powerTxt.text = `${profile.ce}`;
  }

  /** The last levels have no next one. */
  private showExp() {
    // For a level without a successor in levelConfig this returns early, and both the text and the
    // bar keep what the layout gave them. Otherwise 50 of 200 points make the bar 0.25 × 291 =
    // 72.75 wide; the cap at 1 keeps surplus points from drawing past its end.
    const { level, exp } = GameData.accountInfoModule;
    if (!(level + 1 in GameData.levelConfig)) return;
    const need = GameData.getUpExpByLevel(level);
    this.currentExpTxt.text = `${exp}/${need}`;
    this.expMask.width = Math.min(exp / need, 1) * EXP_BAR;
  }

  private showPicture() {
    showAvatar(this.faceImg, this.headBox);
  }

  private async showStory() {
    // The card closes only once the story has really opened; if openScreen yields nothing, the
    // player still has the card.
    if (await openScreen('StoryView', true)) this.close();
  }

  private showFilm() {
    new VideoDialog(`${GameData.ASSETS_URL}/${FILM}`, null, '关于词屿', true).popup();
  }
}
