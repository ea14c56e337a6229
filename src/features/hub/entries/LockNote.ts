import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { BUBBLE } from '../../../kit/speech';
import { say } from '../../../sound/say';
import { NOTE } from '../layout/lockNote';
import type { NewMainViewUI } from '../NewMainViewUI';

const SHOWN_MS = 4000;
const MARGIN = 12;
/** Where the tail is, from the end of the bubble. */
const TAIL = BUBBLE.tail.x;

/** Tells children who read little, at the place that they tapped, that it is closed and opens by growing. */
export class LockNote {
  constructor(private readonly ui: NewMainViewUI) {}

  /** `need`: the level that opens the entry. */
  show(entry: GameNode, need: number) {
    const { lockNote, lockBar, lockLevelTxt } = this.ui;
    const level = GameData.accountInfoModule?.level ?? 0;
    lockLevelTxt.text = `Lv.${level}/${need}`;
    lockBar.width = (NOTE.bar * level) / need;
    this.pointAt(entry);
    assign(lockNote, { visible: true, scale: 0.6 });
    tween(lockNote, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
    clock.after(SHOWN_MS, this.hide, this);
    say('sound/guide/locked.wav', this.ui);
  }

  private hide() {
    this.ui.lockNote.visible = false;
  }

  /** From above, as far as there is room; near the right edge the bubble is mirrored. */
  private pointAt(entry: GameNode) {
    const { lockNote, lockBody, lockBubble } = this.ui;
    const { x: left, y: top, width } = stage.rectIn(this.ui);
    const at = entry.rectIn(this.ui);
    const right = left + width - MARGIN;
    const x = Math.min(Math.max(at.x + at.width / 2, left + MARGIN + TAIL), right - TAIL);
    const isMirrored = x - TAIL + NOTE.width > right;
    assign(lockNote, { x, y: Math.max(at.y + 10, top + NOTE.height + MARGIN) });
    lockBody.x = isMirrored ? TAIL - NOTE.width : -TAIL;
    lockBubble.scaleX = isMirrored ? -1 : 1;
  }
}
