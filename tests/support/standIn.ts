import type { WordMode } from '../../src/core/rules/wordMode';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';

/** Stands for a screen that others open, and knows what it was made with. */
class StandIn extends Dialog {
  readonly given: unknown[];
  /** What the openers of word modes ask of them. */
  goesOnWith?: WordMode;
  source = '';

  constructor(
    readonly standsFor: string,
    ...given: unknown[]
  ) {
    super();
    this.name = 'StandIn';
    this.given = given;
    this.closeEffect = null;
  }

  setSourceTxt(source: string) {
    this.source = source;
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
