/*
 * Drives the signs around the ring: the text box with the light of the side it concerns, the
 * banner, and the clock. `say` sets text and lights together, and `invite`, `explain` and `wait`
 * go through it, while `hush` turns them off. The clock is fed from outside by one `showTime` a
 * second, and a tween fills the gap between two calls. `wait` and `hush` empty the clock, so a new
 * count has to start after them.
 */
import { GameDataController } from '../../../core/controller/GameDataController';
import { assign } from '../../../engine/assign';
import { sequence } from '../../../engine/time/sequence';
import { stopTweens, tween } from '../../../engine/time/tween';
import { fitText } from '../../../kit/runTime/fitText';
import type { Who } from '../CardGameManager';
import { isMagic } from '../cards/cardFace';
import type { CardWarGameViewUI } from './CardWarGameViewUI';
import { wordsAsked } from './handRules';
import type { Turn, Wait } from './Scene';

/**
 * An empty text hides the box in `say`, but the light of the side still shines. Without a banner
 * nothing is announced.
 */
const TURNS: Record<Turn, { text: string; banner?: string }> = {
  // The cards themselves fill the middle, with what to do above them.
  discard: { text: '' },
  monsters: { text: '请出怪物牌', banner: 'chupai' },
  magic: { text: '请出魔法牌', banner: 'mofa' },
};

const WAITS: Record<Wait, string> = {
  discard: '等待对手弃牌...',
  play: '等待对手出牌...',
  magic: '等待对手出牌...',
  answer: '等待对手答题...',
  stuck: '没有可以出的牌，已自动跳过',
};

/**
 * The ring starts at the top, a quarter turn before the zero angle.
 */
const TOP = -90;
const HURRY = 5;
const FRESH = '#6fe04a';
const LATE = '#ff5a4a';
const STAYS = 1100;
const WIDEST = 380;

/** Magic tells its effect in its own words. */
export function effectOf(cards: readonly number[]) {
  // Cards without a record drop out here, so unknown or no cards end in an empty text.
  const records = cards.flatMap((card) => GameDataController.getCardMsgById(card) ?? []);
  if (cards.some(isMagic)) return records.map(({ Remark }) => Remark).join();
  return records.length ? `考对手${wordsAsked(cards)}个单词！` : '';
}

/** Says at any time whose turn it is, what to do, and how long it may take. */
export class TurnSign {
  /**
   * What `explain` falls back to when the chosen cards have no effect to tell, as after the last
   * one is put back.
   */
  private todo = '';

  constructor(private readonly view: CardWarGameViewUI) {
    const { selfLight, otherLight, circleImg } = view;
    // One turn takes 24 seconds, which is 15 degrees a second.
    sequence([{ target: circleImg, to: { rotation: 360 }, ms: 24_000 }], { times: 0, owner: circleImg });
    for (const light of [selfLight, otherLight])
      sequence(
        [
          { target: light, to: { scaleX: 1.12, scaleY: 1.12, alpha: 0.7 }, ms: 700, ease: 'sineInOut' },
          { target: light, to: { scaleX: 1, scaleY: 1, alpha: 1 }, ms: 700, ease: 'sineInOut' },
        ],
        { times: 0, owner: light },
      );
  }

  invite(turn: Turn) {
    const { text, banner } = TURNS[turn];
    this.say('self', text);
    this.todo = text;
    if (banner) this.announce(banner);
  }

  /** What the chosen cards do. */
  explain(cards: readonly number[]) {
    this.say('self', effectOf(cards) || this.todo);
  }

  wait(what: Wait) {
    // `stuck` is about the player, so it appears on their own side; the other waits are for the
    // opponent.
    this.say(what === 'stuck' ? 'self' : 'other', WAITS[what]);
    this.stopTime();
  }

  /** Nobody is waited for: something is shown. */
  hush() {
    const { waitBox, selfLight, otherLight } = this.view;
    waitBox.visible = selfLight.visible = otherLight.visible = false;
    this.stopTime();
  }

  /** The ring runs on between two seconds. */
  showTime(left: number, of: number) {
    const { timePie, timeTxt, clockBox, restImg } = this.view;
    // With 15 of 30 seconds left the ring ends at -90 + 180 = 90 degrees, and the tween then takes
    // it to 78, the angle for 14. Below zero it stays at the top.
    const angle = (seconds: number) => TOP + (360 * Math.max(seconds, 0)) / of;
    const isLate = left <= HURRY;
    restImg.visible = false;
    timeTxt.text = `${left}`;
    assign(timePie, { startAngle: TOP, endAngle: angle(left), fillColor: isLate ? LATE : FRESH });
    if (left > 0) tween(timePie, { endAngle: angle(left - 1) }, 1000);
    // From five seconds on, each call makes the clock jump to 1.25 and settle back.
    if (!isLate) return;
    clockBox.scale = 1.25;
    tween(clockBox, { scaleX: 1, scaleY: 1 }, 400, { ease: 'backOut' });
  }

  private stopTime() {
    const { timePie, timeTxt, restImg } = this.view;
    // Must come first: a tween still running would move `endAngle` away from the top again.
    stopTweens(timePie);
    timePie.endAngle = TOP;
    timeTxt.text = '';
    restImg.visible = true;
  }

  /** What is played now, large and for a moment. */
  announce(banner: string) {
    const { tipsImg } = this.view;
    const gone = () => {
      tipsImg.visible = false;
    };
    assign(tipsImg, { skin: `img/cardWar/game/${banner}.png`, visible: true, alpha: 1, scale: 0.3 });
    tween(tipsImg, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
    // Fading starts at 1100 ms and ends at 1350, long after the growing is done at 300.
    tween(tipsImg, { alpha: 0 }, 250, { delay: STAYS, done: gone });
  }

  say(whose: Who, text: string) {
    const { waitBox, waitBg, waitTip, selfLight, otherLight } = this.view;
    waitBg.skin = `img/cardWar/game/${whose}.png`;
    waitTip.text = text;
    // Needs the new text in place, as the fitting depends on it.
    fitText(waitTip, WIDEST);
    waitBox.visible = !!text;
    selfLight.visible = whose === 'self';
    otherLight.visible = whose === 'other';
  }
}
