/** Lengths of the line in design units: at rest, and at the bottom of the sea. */
export const REST = 100;
const DEEPEST = 440;
/** Units a step while it is cast and comes back. */
const SINKS = 5;
/** A fish pulls harder and harder, up to a point; each pull of the player's counts against it. */
const FIGHT = { begins: 5, tires: 0.1, strongest: -7, pull: 2.6 };

/** What a step has brought: the line came back empty, or with the fish. */
export type Ending = 'empty' | 'landed' | undefined;

/** The fishing line, moved in equal steps, 60 a second. */
export class Line {
  length = REST;
  state: 'rests' | 'sinks' | 'returns' | 'fights' = 'rests';
  private strength = 0;

  cast() {
    if (this.state === 'rests') this.state = 'sinks';
  }

  /** A fish has bitten: now it is pulled up, or pulls down. */
  bite() {
    this.state = 'fights';
    this.strength = FIGHT.begins;
  }

  pull() {
    if (this.state === 'fights') this.strength += FIGHT.pull;
  }

  step(): Ending {
    if (this.state === 'rests') return;
    if (this.state === 'sinks' && this.length >= DEEPEST) this.state = 'returns';
    if (this.state === 'fights') this.strength = Math.max(this.strength - FIGHT.tires, FIGHT.strongest);
    const change = { sinks: SINKS, returns: -SINKS, fights: -this.strength / 2 }[this.state];
    this.length = Math.min(this.length + change, DEEPEST);
    if (this.length > REST) return;
    const isCaught = this.state === 'fights';
    this.state = 'rests';
    this.length = REST;
    return isCaught ? 'landed' : 'empty';
  }
}
