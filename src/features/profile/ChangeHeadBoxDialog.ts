/*
 * Lets the player try on frames and pictures and save one of them. Two tabs share one list:
 * `choices` holds what each offers, and `tapped` what was picked last on each, so the preview can
 * join a frame from one with a picture from the other. Saving sends only the pick of the open tab.
 * The pictures are known at once, while the frames and the knowledge of which are owned come later
 * from the server.
 */
import { fitDialog } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { PropTypeEnum } from '../../core/PbConst';
import { progress } from '../../core/progress';
import { avatarKeys } from '../../core/rules/avatarKeys';
import { ownPortrait, showAvatar } from '../../figures/avatar';
import { markTab } from '../../kit/tabs';
import { PbServiceManager } from '../../service/PbServiceManager';
import { ChangeHeadBoxDialogUI } from './ChangeHeadBoxDialogUI';

/** A frame, or a picture to put into it. */
interface Choice {
  /**
   * Its presence makes a choice a frame: the checks for worn and locked and the way of saving all
   * go by it.
   */
  AvatarBox?: number;
  /**
   * An empty text stands for the player's own face, and is saved as such.
   */
  HeadPortrait?: string;
  /** Only frames have a name. */
  name?: string;
}

type Tab = 'frames' | 'avatars';

/** The player's picture and the frame around it. */
export class ChangeHeadBoxDialog extends ChangeHeadBoxDialogUI {
  private tab: Tab = 'frames';
  private readonly choices: Record<Tab, Choice[]> = { frames: [], avatars: this.avatars() };
  /** The choice that was tapped last on each tab. */
  private readonly tapped: Partial<Record<Tab, Choice>> = {};
  /**
   * The default frame counts as owned from the start; the server's answer adds the others.
   */
  private readonly owned = new Set<number>([GameData.defautBox]);

  constructor() {
    super();
    this.name = 'ChangeHeadBoxDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.saveBtn.on('click', this.save, this);
    this.headBoxTab.on('click', this.showTab, this, 'frames');
    this.headTab.on('click', this.showTab, this, 'avatars');
    this.itemList.onCellTap = (index) => this.choose(this.choices[this.tab][index]);
    if (this.itemList.scrollBar) this.itemList.scrollBar.barVisible = false;
    this.showTab('frames');
    // Not waited for: the frames tab is empty at first and is shown again when the answer is in.
    this.askForFrames();
  }

  /** The own face is no picture: it follows role and hair. */
  private avatars() {
    const { petModelId: model, petLevel: level } = GameData.getPetModule();
    const { roleId } = GameData.userInfoModule;
    // The key that equals the role's number is the own face and becomes the empty text.
    return avatarKeys({ roleId, pet: { model, level }, place: progress.place }).map((key) => ({
      HeadPortrait: key === `${roleId}` ? '' : key,
    }));
  }

  private async askForFrames() {
    const { propService } = PbServiceManager;
    // A missing answer becomes an empty object, so it ends at the check below like an answer
    // without data.
    const { Data } = (await propService.propMyList(this, { ModuleId: PropTypeEnum.Headbox })) ?? {};
    if (!Data) return;
    for (const { PropID } of Data.MyPropList ?? []) this.owned.add(PropID);
    // Entries without a number are dropped: a frame numbered 0 would be taken for a picture, since
    // the checks ask only whether `AvatarBox` is set.
    this.choices.frames = Data.AllPropList.filter((frame) => frame?.PropId)
      .sort((a, b) => a.PropId - b.PropId)
      .map(({ PropId, PropName }) => ({ AvatarBox: PropId, name: PropName }));
    // Shows the tab that is open now, as the player may have changed it during the wait.
    this.showTab(this.tab);
  }

  private showTab(tab: Tab) {
    this.tab = tab;
    markTab(this.headBoxTab, tab === 'frames');
    markTab(this.headTab, tab === 'avatars');
    this.itemList.show(this.choices[tab], (cell, choice) => {
      // The choice overrides just its own part: a frame is shown around the current picture, and a
      // picture within the current frame.
      showAvatar(cell.faceImg, cell.headBox, { ...ownPortrait(), ...choice });
      // Compared as objects, so the mark depends on `choices` keeping the same ones between
      // refreshes.
      cell.focus.visible = choice === this.tapped[tab];
      cell.usingTip.visible = this.isWorn(choice);
      cell.lockImg.visible = this.isLocked(choice);
    });
    this.showPreview();
  }

  /**
   * A player with no frame set wears the default one. The worn number is converted because the
   * comparison is strict.
   */
  private isWorn({ AvatarBox, HeadPortrait }: Choice) {
    const worn = ownPortrait();
    return AvatarBox
      ? AvatarBox === Number(worn.AvatarBox || GameData.defautBox)
      : HeadPortrait === worn.HeadPortrait;
  }

  private isLocked({ AvatarBox }: Choice) {
    // Pictures are never locked.
    return !!AvatarBox && !this.owned.has(AvatarBox);
  }

  private choose(choice: Choice) {
    this.tapped[this.tab] = choice;
    this.itemList.refresh();
    this.showPreview();
  }

  private showPreview() {
    const { frames, avatars } = this.tapped;
    // Later parts win: first what is worn, then the tapped picture, then the tapped frame,
    // whichever tab is open.
    showAvatar(this.faceImg, this.headBox, { ...ownPortrait(), ...avatars, ...frames });
    // Without a tapped frame the worn one gives the name; before the frames have arrived the name
    // stays empty.
    const frame = frames ?? this.choices.frames.find((each) => this.isWorn(each));
    this.nameTxt.text = frame?.name ?? '';
    const choice = this.tapped[this.tab];
    // A locked frame says so when it is tapped.
    this.saveBtn.gray = !choice || this.isLocked(choice) || this.isWorn(choice);
  }

  private async save() {
    const choice = this.tapped[this.tab];
    if (!choice) return;
    if (this.isLocked(choice)) return Tool.tip('还未拥有该头像!');
    const { propService } = PbServiceManager;
    const { AvatarBox, HeadPortrait = '' } = choice;
    // The request starts here, and its promise is handed to `lockWhile` together with the button.
    const saved = AvatarBox
      ? propService.editAvatarBox(this, { AvatarBox })
      : propService.editAvatar(this, { HeadPortrait });
    // Without a result the pick stays as it is, and no success is announced.
    if (!(await lockWhile(this.saveBtn, saved))) return;
    Tool.tip('修改成功');
    // The cells and the preview ask for the worn portrait anew, so the mark of use and the grey of
    // the button follow it.
    this.itemList.refresh();
    this.showPreview();
  }
}
