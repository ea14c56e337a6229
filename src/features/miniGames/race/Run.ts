const SLOWEST = 5;
const FASTEST = 20;
/** How long it takes from the slowest speed to the fastest, at 60 steps a second. */
const SPEEDING_UP = 180 * 60;
const FULL = 5000;
const CAN = 750;
const METRE = 50;
/** The way from star to star. */
const STRETCH = 500;

/** With less fuel than this the car calls for more. */
const LOW = 0.25;

/** How fast the car is, how far it has come, and what is left in its tank. */
export class Run {
  speed = SLOWEST;
  distance = 0;
  powerRemain = FULL;

  step() {
    this.speed = Math.min(FASTEST, this.speed + (FASTEST - SLOWEST) / SPEEDING_UP);
    this.distance += this.speed;
    this.powerRemain -= Math.floor(this.speed / 5);
  }

  refuel() {
    this.powerRemain = Math.min(FULL, this.powerRemain + CAN);
  }

  get metres() {
    return Math.ceil(this.distance / METRE);
  }

  /** The star of this stage waits by the road. */
  hasReached(level: number) {
    return this.metres >= level * STRETCH;
  }

  /** The speed as a part of what is possible, from 0 to 1. */
  get pace() {
    return this.speed / FASTEST;
  }
  get fuel() {
    return Math.max(0, this.powerRemain / FULL);
  }
  get isLow() {
    return this.fuel < LOW;
  }
}
