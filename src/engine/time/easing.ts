/*
 * Gives the curves of tween.js short names, so that a movement can choose its easing by a string
 * that the compiler checks.
 */
import { Easing } from '@tweenjs/tween.js';

/** How a movement speeds up and slows down. */
const curves = {
  linear: Easing.Linear.None,
  sineInOut: Easing.Sinusoidal.InOut,
  quadIn: Easing.Quadratic.In,
  quadOut: Easing.Quadratic.Out,
  cubicOut: Easing.Cubic.Out,
  quintIn: Easing.Quintic.In,
  quintOut: Easing.Quintic.Out,
  quintInOut: Easing.Quintic.InOut,
  circIn: Easing.Circular.In,
  circOut: Easing.Circular.Out,
  backIn: Easing.Back.In,
  backOut: Easing.Back.Out,
  backInOut: Easing.Back.InOut,
  elasticOut: Easing.Elastic.Out,
  bounceOut: Easing.Bounce.Out,
};

export type Ease = keyof typeof curves;

/**
 * A name that gets past the types and isn't listed moves evenly.
 */
export const curve = (ease: Ease = 'linear') => curves[ease] ?? curves.linear;
