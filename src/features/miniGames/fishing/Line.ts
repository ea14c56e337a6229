/** Lengths of the line in design units: at rest, and at the bottom of the sea. */
export const REST = 56;
const DEEPEST = 296;
/** How many units the line moves in a step while it is cast and comes back. */
const SINKS = 5;
const RETURNS = 7;
/** How many steps the line waits at the bottom for a fish. */
const WAITS = 30;
/** What a pull of the player adds, and how fast it wears off. */
const PULL = 4.2;
const TIRES = 0.03;

/** News of a step: nothing bit and the line turns back, it is up without a fish, or with one. */
export type News = 'turns' | 'empty' | 'landed' | undefined;

/** The fishing line, moved in equal steps, 60 a second. */
export class Line {
  length = REST;
  /** `shows`: the catch is looked at, until somebody lets the line rest. */
  state: 'rests' | 'sinks' | 'returns' | 'fights' | 'shows' = 'rests';
  private strength = 0;
  private waited = 0;

  /** The heavier the fish, the faster one has to pull. */
  constructor(private readonly weight = 3) {}

  rest() {
    this.state = 'rests';
  }

  cast() {
    if (this.state !== 'rests') return;
    this.state = 'sinks';
    this.waited = 0;
  }

  /** A fish has bitten: now it is pulled up, or pulls down. */
  bite() {
    this.state = 'fights';
    this.strength = 0;
  }

  pull() {
    if (this.state === 'fights') this.strength += PULL;
  }

  step(): News {
    if (this.state === 'rests' || this.state === 'shows') return;
    if (this.state === 'fights') this.strength -= (this.strength + this.weight) * TIRES;
    const change = { sinks: SINKS, returns: -RETURNS, fights: -this.strength / 2 }[this.state];
    this.length = Math.min(this.length + change, DEEPEST);
    if (this.state === 'sinks' && this.length === DEEPEST && ++this.waited > WAITS) {
      this.state = 'returns';
      return 'turns';
    }
    if (this.length > REST) return;
    const isCaught = this.state === 'fights';
    this.state = 'shows';
    this.length = REST;
    return isCaught ? 'landed' : 'empty';
  }
}
