import { keepCovered, keepFit } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import type { Reward } from '../../core/reward';
import { arenaOf } from '../../core/rules/arena';
import { wayToNextLevel } from '../../core/rules/experience';
import type { GameNode } from '../../engine/node';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import type { PetSkeleton } from '../../figures/PetSkeleton';
import { playersPet } from '../../figures/playersPet';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { writeMessage } from '../../kit/message';
import { TestDis } from '../../net/TestDis';
import { SoundUtil } from '../../sound/SoundUtil';
import { showGuide } from '../guide/showGuide';
import { type RewardItem, rewardItems, showRewardRow } from '../rewards/rewardCells';
import { StuffTipsView } from '../rewards/StuffTipsView';
import type { MywordResultUI } from './MywordResultUI';
import type { NewResultDialogUI } from './NewResultDialogUI';
import { EXP_LENGTH, type Outlook } from './resultParts';

/** What a game brought. Experience comes under either name. */
export interface GamePrize extends Reward {
  AddExp?: number;
  addExp?: number;
}

/** What both result dialogs have. */
export type Summary = MywordResultUI | NewResultDialogUI;

const FIGURE = 'newspine/unlimit/uieffect_tubiao.sk';
const COMFORT = '别灰心，失败乃成功之母，再试一次，你一定可以的！';
/** So many rewards stand side by side in their full size. */
const ROOM = 5;
const LEVEL_UP_AFTER = 200;
/** The newbie guide waits until the rewards were seen: its bubble would hide them. */
export const REWARDS_SEEN = 2_000;

/** One to three stars, a plain win that goes on by itself, or a loss. */
export type Outcome = 'sta' | 'sta2' | 'sta3' | 'vic' | 'def';

export const starsOf = (count: number): Outcome => (['sta', 'sta2'] as const)[count - 1] ?? 'sta3';

export function showOutcome(view: Outlook, outcome: Outcome, comfort = COMFORT) {
  const { winBox, winAniBox, winPetBox, loseBox, loseAniBox, losePetBox } = view;
  const isLost = outcome === 'def';
  winBox.visible = !isLost;
  loseBox.visible = isLost;
  SoundUtil.playLocalSound(`sound/new/${isLost ? 'fail' : 'succ'}.wav`);
  const figure = new SkeletonBox(FIGURE, outcome, outcome.startsWith('sta') ? 0.4 : 0.45);
  (isLost ? loseAniBox : winAniBox).addChild(figure);
  if (outcome === 'vic') popIn(figure);
  else figure.changeAni(outcome, false, () => figure.changeAni(`${outcome}_idle`));
  const pet = (isLost ? losePetBox : winPetBox).addChild(playersPet());
  if (isLost) speak(view, pet, comfort);
  else pet.cheer(true);
}

/** The pet has got over it already, and says so. */
function speak({ comfortBox, comfortTxt }: Outlook, pet: PetSkeleton, comfort: string) {
  writeMessage(comfortTxt, comfort, 40);
  comfortBox.scale = 0;
  tween(comfortBox, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut', delay: 700, done: () => pet.cheer() });
}

/** The result covers the stage with the place where the words were fought for. */
export function layGround(view: Outlook, source?: number) {
  view.bg.skin = arenaOf(source);
  keepFit(view);
  keepCovered(view.bg);
}

/** The bar grows to where the player stands now. */
export function showExperience(view: Summary, gained = 0) {
  const { level = 1, exp = 0 } = GameData.accountInfoModule ?? {};
  const now = wayToNextLevel(level, exp);
  view.addExpTxt.text = gained ? `+${gained}` : '';
  view.levelTxt.text = `${now.level}`;
  const width = EXP_LENGTH * now.share;
  const grow = (to: number, delay = 0, done?: () => void) =>
    tween(view.expMask, { width: to }, 700, { ease: 'quadOut', delay, owner: view, done });
  view.expMask.width = 0;
  if (gained <= exp) return void grow(width, 200);
  // A level was filled on the way.
  grow(EXP_LENGTH, 200, () => {
    view.expMask.width = 0;
    grow(width);
  });
}

/** Coins, diamonds, tickets, stones, then things. A tap on a thing tells what it is. */
export function showRewards(
  view: Summary,
  { Coin, Diamond, Raffle, Stone, Props, PassedNum = 1 }: GamePrize,
  more: RewardItem[] = [],
) {
  const { expBox, propBox, propList } = view;
  if (PassedNum > 1) tell(view, `第${PassedNum}次通关，越练越熟！去学新单词，奖励更多哦~`);
  // Without a line beneath them, they stand in the middle.
  if (!view.tipsTxt.visible) for (const part of [expBox, propBox]) part.y += 18;
  const items = [...rewardItems({ Coin, Diamond, Raffle, Stone, Props }), ...more];
  propBox.visible = items.length > 0;
  // Without rewards, the experience has the panel to itself.
  if (!items.length) expBox.y = 390;
  if (items.length > ROOM) propList.scale = (propList.scaleX * ROOM) / items.length;
  showRewardRow(propList, items, 0);
  for (const [order, cell] of propList.shownCells.entries()) popIn(cell, 350 + order * 100);
  const tips = view.addChild(new StuffTipsView());
  propList.onCellTap = (index) => {
    const { propId } = items[index];
    const tapped = propList.cellAt(index);
    if (propId && tapped) tips.setData({ propId }, tapped);
    else tips.onClose();
  };
}

/** Says it beneath the rewards. */
export function tell({ tipsTxt }: Summary, text: string) {
  tipsTxt.text = text;
  tipsTxt.visible = true;
}

function popIn(node: GameNode, delay = 0) {
  node.scale = 0;
  tween(node, { scaleX: 1, scaleY: 1 }, 320, { ease: 'backOut', delay });
}

/** A level that rose during the game is celebrated now, also when the result was closed at once. */
export function celebrateLevelUp(result: GameNode) {
  clock.after(LEVEL_UP_AFTER, celebrate, stage);
  // On a slow line the new level comes later than the result.
  TestDis.AddNotice('levelUpWaits', result, celebrate);
}

function celebrate() {
  const { lvUpDialog, addCeData } = GameData;
  if (!lvUpDialog || lvUpDialog.parent) return;
  lvUpDialog.popup();
  if (addCeData?.AddCe) Tool.tip(`战力+${addCeData.AddCe}`, 2);
}

/** Runs when the level-up that is being celebrated has closed; at once where there is none. */
export function whenCelebrated(next: () => void, owner: GameNode) {
  if (GameData.lvUpDialog) GameData.lvUpDialog.once('removed', next, owner);
  else next();
}

/** The last step of the newbie guide here: the way out leads home, and everything between here and there closes. */
export function guideHome(result: { close(): void }, wayOut: GameNode, others: GameNode[]) {
  const guide = showGuide(wayOut, GuideStep.Rewards, { selfClose: true, mask: 3 });
  if (!guide) return;
  guide.closeHandler = () => goHome(result);
  for (const other of others) other.disabled = true;
  // The button does what the bubble does.
  wayOut.offAll('click');
  wayOut.on('click', guide.close, guide);
}

function goHome(result: { close(): void }) {
  GameData.MeanDialog?.close();
  result.close();
  GameData.worldIsland?.close();
  for (const way of ['SmallLevelView', 'WorldMapView', 'WorldMap', 'StudyEntryDialog'])
    screens.find(way)?.close();
  TestDis.Emit('showTutorial');
}
