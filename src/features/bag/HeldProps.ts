/*
 * Lists the held props of the given kinds and lets the player use, wear or take off the chosen
 * one. A tap in the grid comes back as an index into the list made by show, and the rules in uses
 * decide the button's text, the question asked first and what is told afterwards. Requests go
 * through asked, which locks the grid and the button meanwhile.
 */
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import type { PropModule } from '../../core/records/prop';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import type { BagDialogUI } from './BagDialogUI';
import type { BagTab } from './BagTab';
import type { Card } from './Card';
import type { PropGrid } from './PropGrid';
import { actionOf, hasBadge, isFind, needsTeacher, outcomeOf, questionOf } from './uses';

/** This prop belongs to another game, and can't be used in the bag. */
const NEVER_LISTED = 'boss挑战卡';

/** What the player holds of some kinds, to be used, worn and taken off. */
export class HeldProps implements BagTab {
  /**
   * In the order of the grid's cells, since pick finds the prop by its index.
   */
  private listed: PropModule[] = [];
  private chosen?: PropModule;

  /** Without kinds everything is listed. */
  constructor(
    private readonly ui: BagDialogUI,
    private readonly grid: PropGrid,
    private readonly card: Card,
    private readonly kinds: readonly number[],
  ) {}

  show() {
    const { kinds, chosen } = this;
    // A prop without a kind counts as kind 0, so it is listed if there are no kinds or if they
    // include 0.
    this.listed = (GameData.propModuleList ?? []).filter(
      ({ total, propName, moudleId = 0 }) =>
        total > 0 && propName !== NEVER_LISTED && (!kinds.length || kinds.includes(Number(moudleId))),
    );
    // Comes before the grid is drawn. If the choice is still held it stays, and the offer below is
    // worked out anew, as a prop may have been put on or taken off since.
    if (chosen && !this.listed.some(({ propId }) => propId === chosen.propId)) this.clear();
    this.grid.show(this.listed.map((prop) => ({ ...prop, isWorn: hasBadge(prop) })));
    this.card.invite(!this.listed.length);
    if (this.chosen) this.offer(this.chosen);
  }

  leave() {
    this.chosen = undefined;
  }

  /** The chosen prop was the last of its kind. */
  private clear() {
    this.chosen = undefined;
    this.grid.choose(0);
    this.card.clear();
  }

  pick(index: number) {
    const prop = this.listed[index];
    this.chosen = prop;
    this.grid.choose(prop.propId);
    this.card.show(prop);
    // Without a description the card tells the name, and without a name an empty text.
    this.card.tell(GameDataController.getPropMsgById(prop.propId)?.Info ?? prop.propName ?? '', prop);
    this.offer(prop);
    if (needsTeacher(prop))
      Tool.confirm(`兑换【${prop.propName}】前需请老师过来确认。老师是否已确认？`, () => this.use(prop));
  }

  act() {
    const prop = this.chosen;
    if (!prop) return;
    // The button's text decides here, so it must stay the same as the one actionOf returns for
    // worn things.
    if (actionOf(prop) === '卸下') return this.takeOff(prop);
    const question = questionOf(prop);
    if (question) return Tool.confirm(question, () => this.use(prop));
    if (isFind(prop)) SoundUtil.playLocalSound('sound/new/open_gold_egg.wav');
    this.use(prop);
  }

  private offer(prop: PropModule) {
    this.card.offer({ action: actionOf(prop), hasSources: true });
  }

  private async use({ propId: PropId }: PropModule) {
    const used = await this.asked(PbServiceManager.propService.useRequest(this.ui, { PropId }));
    // Without an answer, or without data in it, nothing is told.
    if (typeof used?.Data !== 'object') return;
    const outcome = outcomeOf(Number(used.Data.PropId), used.Data.Switch);
    // A reward opens its dialog, a text becomes a tip, and an undefined outcome shows nothing.
    if (typeof outcome === 'object') openScreen('RewardDialog', outcome);
    else if (outcome) Tool.tip(outcome);
  }

  private async takeOff({ propId: PropId }: PropModule) {
    if (await this.asked(PbServiceManager.propService.TakeOff(this.ui, { PropId })))
      Tool.tip('装饰卸下成功!');
  }

  /**
   * While the request runs, the grid takes no taps, so the choice can't change under it. The
   * answer is passed on as it came, and the callers check it.
   */
  private async asked<Answer>(request: Promise<Answer>) {
    this.grid.isLocked = true;
    const answer = await lockWhile(this.ui.useBtn, request);
    this.grid.isLocked = false;
    return answer;
  }
}
