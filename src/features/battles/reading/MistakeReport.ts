/*
 * Opens and closes a box of mistakes and sends the tapped one to the server with the word now
 * asked. The list's cell index travels from onCellTap to send(), and the box closes when the
 * report is taken.
 */
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import { ImgUtil } from '../../../figures/ImgUtil';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { wordVoice } from '../../../sound/voicePaths';
import { MISTAKES, type ReadingBattleUI } from './ReadingBattleUI';

/** The player tells the operators what is wrong with a word. */
export class MistakeReport {
  /**
   * asked is a function because the word changes during the game, while place stays the same for
   * all reports.
   */
  constructor(
    private readonly ui: ReadingBattleUI,
    private readonly place: string,
    private readonly asked: () => StudyWord | undefined,
  ) {
    ui.wrongBoxBtn.on('click', this.toggle, this);
    ui.bugList.show(MISTAKES, (cell, mistake) => {
      cell.bugTxt.text = mistake;
    });
    ui.bugList.onCellTap = (index) => this.send(index);
  }

  private toggle() {
    this.show(!this.ui.wrongBox.visible);
  }

  /** The monster's name and strength make room, as they would look out from behind the box. */
  private show(isOpen: boolean) {
    this.ui.wrongBox.visible = isOpen;
    // Only the opacity changes, so hpBox keeps its own visible flag.
    this.ui.hpBox.alpha = isOpen ? 0 : 1;
  }

  private async send(mistake: number) {
    const { ui } = this;
    // Read at the moment of the tap. Between words there may be none, and then nothing is sent.
    const word = this.asked();
    if (!word) return;
    const { accountService } = PbServiceManager;
    const taken = await accountService.moniteBugUpRequest(ui, {
      AccountId: GameData.userInfoModule.accountId,
      ModuleName: '单词大冒险',
      Info: this.place,
      WordCn: word.meaning,
      WordEn: word.word,
      Pic: ImgUtil.getWordImgUrl(word.word),
      Sound: GameData.ASSETS_URL + wordVoice(word.word.toLowerCase(), true),
      Remarks: String(mistake),
    });
    // After a failure the box stays open, and the player can tap again.
    if (!taken) return;
    this.show(false);
    Tool.tip('提交成功');
  }
}
