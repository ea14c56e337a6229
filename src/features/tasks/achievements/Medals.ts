/*
 * Draws the medals and lets the player pick up to five owned ones for show. `show` has to run
 * first: it takes the owned ids, sorts the table and reads the saved choice, and before that
 * nothing can be picked or saved. Picks change only the local `chosen` until the button sends them
 * to the server.
 */
import { lockWhile } from '../../../app/lockWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { Medal } from '../../../core/state/LoadedTables';
import { tappedOnce } from '../../../engine/pointer';
import { ImgUtil } from '../../../figures/ImgUtil';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { AchievementsUI } from './parts';

const MOST = 5;
/** The medal that can't be put on show. */
const POWER_MEDAL = 11601;

/** The medals of the player, up to five of which others see. */
export class Medals {
  private owned = new Set<number>();
  /** Nothing can be saved before the server has told what is on show. */
  private chosen?: string[];
  /**
   * In the order of the cells, since a tap is an index into it.
   */
  private medals: Medal[] = [];

  constructor(private readonly ui: AchievementsUI) {
    ui.allMedalList.onCellTap = (index) => this.choose(this.medals[index]);
    ui.sureMedalBtn.on('click', this.save, this);
  }

  /**
   * Each call reads the saved choice anew, so picks that were not saved are dropped.
   */
  show(owned: Iterable<number>) {
    this.owned = new Set(owned);
    const has = ({ MedalId }: Medal) => this.owned.has(MedalId);
    const all = (GameData.medalConfig ?? []).filter(({ MedalId }) => MedalId !== POWER_MEDAL);
    // Owned medals first; within both groups the order of the table is kept.
    this.medals = [...all.filter(has), ...all.filter((medal) => !has(medal))];
    // `filter(Number)` drops blank parts, so '12,,15' gives ['12', '15']. The ids stay strings,
    // which is why the other methods compare them as text.
    this.chosen = (GameData.userInfoModule.extend?.MedalSet ?? '').split(',').filter(Number);
    this.draw();
  }

  private draw() {
    this.ui.allMedalList.show(this.medals, (cell, { MedalId, Info }) => {
      cell.icon.skin = ImgUtil.getAchieveImgUrl(MedalId);
      cell.icon.gray = !this.owned.has(MedalId);
      cell.nameTxt.text = Info;
      cell.selectIcon.visible = !!this.chosen?.includes(`${MedalId}`);
    });
  }

  /**
   * A tap on a chosen medal takes it off. With five chosen, a sixth brings only the tip, and one
   * must be taken off first.
   */
  private choose({ MedalId }: Medal) {
    const id = `${MedalId}`;
    if (!this.chosen || !this.owned.has(MedalId)) return;
    if (this.chosen.includes(id)) this.chosen = this.chosen.filter((other) => other !== id);
    else if (this.chosen.length >= MOST) return Tool.tip('最多只能展示5枚勋章!');
    else this.chosen.push(id);
    tappedOnce();
    this.draw();
  }

  private async save() {
    if (!this.chosen) return;
    const { accountService } = PbServiceManager;
    const asked = accountService.UpdateMedalSet(this.ui, { MedalSet: this.chosen.join() });
    if (await lockWhile(this.ui.sureMedalBtn, asked)) Tool.tip('设置成功');
  }
}
