/*
 * Builds a card from the player's hero, words and a code fetched from the server, and turns it
 * into a picture to send or save. The hero and the code arrive independently, and the buttons stay
 * disabled until both have reported through `came`. A part that fails reports too, so a failure
 * doesn't block sharing for good.
 */
import { fitDialog } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { buildSettings } from '../../core/buildSettings';
import { GameData } from '../../core/GameData';
import { load } from '../../engine/load/load';
import { warn } from '../../engine/log';
import { page } from '../../engine/page';
import { pictureOf } from '../../engine/snapshot';
import { showAvatar } from '../../figures/avatar';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { Wings } from '../../figures/Wings';
import { opensOnlyHere } from '../../net/origin';
import { PbHttp } from '../../net/PbHttp';
import { ShareToFriendDialogUI } from './ShareToFriendDialogUI';

/** A card with the player's hero and words, and a code by which friends join. It is shared as a picture. */
export class ShareToFriendDialog extends ShareToFriendDialogUI {
  /**
   * The layout's buttons exist by now, because fields are set only after the base constructor has
   * run.
   */
  private readonly ways = [this.toFriendBtn, this.timelineBtn, this.saveImgBtn];
  /** Without these there is nothing to share yet. */
  private readonly awaited = new Set(['code', 'hero']);

  constructor() {
    super();
    this.name = 'ShareToFriendDialog';
    this.popupEffect = null;
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.toFriendBtn.on('click', () => this.share(Tool.sendImgToWx), this);
    this.timelineBtn.on('click', () => this.share(Tool.sendImgToTimeline), this);
    this.saveImgBtn.on('click', () => this.share(save), this);
    this.toFriendBtn.visible = this.timelineBtn.visible = Tool.hasNativeShell();
    // Without the native shell the two buttons above are hidden, so this one moves up from 470 to
    // 360.
    if (!Tool.hasNativeShell()) this.saveImgBtn.y = this.timelineBtn.y;
    for (const way of this.ways) way.disabled = true;
    this.showPlayer();
    this.askForCode();
  }

  private showPlayer() {
    const { accountInfoModule: profile, userInfoModule: player, DressUp } = GameData;
    this.uNameTxt.text = profile.realName;
    this.wordsTxt.text = `${profile.StudyWord ?? 0}个单词`;
    showAvatar(this.photoFrame, this.headBox);
    this.wingBox.addChild(new Wings(player.WingId, 0.16));
    const hero = this.roleBox.addChild(new RoleSkeleton(player.roleId, DressUp, 0.72));
    // Both outcomes count as arrival: a hero whose parts are missing must not keep the buttons
    // disabled.
    hero.on('dressed', () => this.came('hero'), this);
    hero.skeleton.on('missing', () => this.came('hero'), this);
  }

  private askForCode() {
    const asked = JSON.stringify({
      url: buildSettings.invitePage,
      inviter_id: GameData.accountInfoModule.accountId,
    });
    const address = `${GameData.BASE_URL}/qrcode/invite_register`;
    // A failed request ends in showCode as well, with an empty answer that holds no code.
    PbHttp.request(
      address,
      'post',
      asked,
      (text) => this.showCode(text),
      () => this.showCode(''),
    );
  }

  private showCode(answer: string) {
    // The answer may come after the dialog was closed; then there is nothing left to fill.
    if (this.isClose) return;
    const { code, url } = invitationIn(answer);
    if (!code) {
      warn('获取二维码失败');
      return this.came('code');
    }
    this.onlyHereTxt.visible = opensOnlyHere(url);
    this.qcodeImg.skin = code;
    // The part counts as there only once the picture is loaded, otherwise the card could be taken
    // with an empty place for the code.
    load(code, { owner: this, done: () => this.came('code') });
  }

  /** The part is there, or can't be had. */
  private came(part: 'code' | 'hero') {
    // Deleting a part twice does no harm, so a repeated event is fine.
    this.awaited.delete(part);
    if (this.awaited.size) return;
    for (const way of this.ways) way.disabled = false;
  }

  /**
   * The picture is taken at the tap, from shareImg alone, and handed to the chosen way. Without a
   * picture nothing is sent.
   */
  private async share(way: (picture: string) => void) {
    const picture = await pictureOf(this.shareImg);
    if (picture) way(picture);
  }
}

/** The picture of the code, and where it leads when the server tells. */
function invitationIn(answer: string): { code?: string; url?: string } {
  // An empty or broken answer makes JSON.parse throw, and an answer of null fails at the
  // destructuring; both end as "no code".
  try {
    const { data, url } = JSON.parse(answer);
    // The server sends the bare base64 of a PNG, which needs this prefix to serve as an image
    // address.
    return typeof data === 'string' && data ? { code: `data:image/png;base64,${data}`, url } : {};
  } catch {
    return {};
  }
}

function save(picture: string) {
  // A browser gets the picture as a file, while the shell puts it into the album and needs a tip
  // to tell so.
  if (!Tool.hasNativeShell()) return page.save('share.png', picture);
  Tool.saveScreenshotToAlbum(picture);
  Tool.tip('图片已保存');
}
