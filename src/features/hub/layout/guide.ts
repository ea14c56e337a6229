import { box } from '../../../kit/panels';

/** Keeps every tap from the hub until the pet has greeted a new player. */
export const guideCover = box({
  var: 'opearateMask',
  x: 650,
  y: 350,
  anchorX: 0.5,
  anchorY: 0.5,
  mouseEnabled: true,
  visible: false,
});
