import { GameData } from '../../../core/GameData';
import { storage } from '../../../core/storage';
import type { GameNode } from '../../../engine/node';
import { tapHere } from '../../../figures/tapHere';
import { say } from '../../../sound/say';
import type { Turn } from './Scene';

/** Shows each player who does something for the first time how it goes: by a short line, and a hand that taps. */
export class FirstSteps {
  private isFirst = false;
  private hand?: GameNode;

  constructor(private readonly view: GameNode) {}

  begin(what: Turn | 'answer', at?: GameNode) {
    const key = `cardWar_${what}` as const;
    const player = `${GameData.userInfoModule.accountId}`;
    const shownTo = storage.getItem(key)?.split(',') ?? [];
    this.isFirst = !shownTo.includes(player);
    if (!this.isFirst) return;
    storage.setItem(key, [...shownTo, player].join());
    say(`sound/aside/cardWar/${what}.wav`, this.view);
    this.point(at);
  }

  /** The next thing to tap, as long as it is the first time. */
  point(at?: GameNode) {
    this.hand?.destroy();
    this.hand = this.isFirst && at ? tapHere(at) : undefined;
  }

  end() {
    this.isFirst = false;
    this.point();
  }
}
