import { type Box, overlap, type Place, union } from '../../engine/place';

/** How far from its end a button is tapped, as a part of its height: there its words are over. */
const END = 0.35;
/** How far from its upper or lower rim a button is tapped. */
const RIM = 10;
/** The hand lies in a square of this size, whose middle is so far from the fingertip. */
const HAND = { size: 80, away: 50 };

export interface Hand extends Place {
  rotation: number;
}

/**
 * Where a finger taps on something, and from which side its hand comes, so that all of it is on the stage and the words
 * stay readable: from the right, else from below, from above, or from the left.
 */
export function handOn({ x, y, width, height }: Box, room: Box, words?: Box): Hand {
  const middle = { x: x + width / 2, y: y + height / 2 };
  const end = Math.min(END * height, width / 2);
  const hands = [
    { x: x + width - end, y: middle.y, rotation: -90 },
    { x: middle.x, y: y + height - RIM, rotation: 0 },
    { x: middle.x, y: y + RIM, rotation: 180 },
    { x: x + end, y: middle.y, rotation: 90 },
  ];
  const fits = (hand: Hand) => {
    const place = placeOf(hand);
    const isOnStage =
      place.x >= room.x &&
      place.y >= room.y &&
      place.x + place.width <= room.x + room.width &&
      place.y + place.height <= room.y + room.height;
    return isOnStage && !(words && overlap(place, words));
  };
  return hands.find(fits) ?? hands[0];
}

function placeOf({ x, y, rotation }: Hand): Box {
  const { size, away } = HAND;
  const angle = (rotation * Math.PI) / 180;
  return {
    x: x - away * Math.sin(angle) - size / 2,
    y: y + away * Math.cos(angle) - size / 2,
    width: size,
    height: size,
  };
}

/** What is tapped together with the hand on it. */
export const withHand = (node: Box, hand: Hand) => union(node, placeOf(hand));
