import { type Description, node, type Own } from '../engine/layout/description';
import type { Circle } from '../engine/shapes';

/** Says that something new waits. Code finds the dot by its name, "newFlag", in the node that it sits on. */
export const redDot = <const V extends string | undefined = undefined>(x: number, y: number, name?: V) =>
  node('Circle', {
    var: name,
    name: 'newFlag',
    x,
    y,
    radius: 11,
    fillColor: '#ff3b3b',
    lineColor: '#ffffff',
    lineWidth: 3,
    visible: false,
  }) as Description<Own<V, Circle>>;

/** Says that something isn't open yet. Code finds the lock by its name, "lockIcon". */
export const lockSign = (x: number, y: number, visible = true) =>
  node('Image', {
    name: 'lockIcon',
    skin: 'img/mainview/lock.png',
    x,
    y,
    anchorX: 0.5,
    anchorY: 0.5,
    visible,
  });
