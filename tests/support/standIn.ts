import { beforeEach } from 'vitest';
import type { WordMode } from '../../src/core/rules/wordMode';
import { GameNode } from '../../src/engine/node';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';

/** What this test has opened, by name, with what it was made with; then the source that it was told. */
export const openings: unknown[][] = [];
beforeEach(() => {
  openings.length = 0;
});

/** Stands for a screen that others open, and knows what it was made with. */
class StandIn extends Dialog {
  readonly given: unknown[];
  /** What the openers of word modes ask of them. */
  goesOnWith?: WordMode;
  source = '';
  /** Who is led to a dialog only to pass by is called to its way out. */
  readonly closeBtn = this.addChild(new GameNode());

  constructor(
    readonly standsFor: string,
    ...given: unknown[]
  ) {
    super();
    this.name = 'StandIn';
    this.given = given;
    this.closeEffect = null;
    openings.push([standsFor, ...given]);
  }

  setSourceTxt(source: string) {
    this.source = source;
    openings.push([source]);
  }
}

/** `setScreens(standIns('RewardDialog', 'ListenAndPick'))` */
export const standIns = (...names: string[]) =>
  Object.fromEntries(
    names.map((name) => {
      const load = async () =>
        class extends StandIn {
          constructor(...given: unknown[]) {
            super(name, ...given);
          }
        };
      return [name, { load }];
    }),
  );

/** The one on top. */
export const opened = () =>
  screens.screens.findLast((screen): screen is StandIn => screen instanceof StandIn);
