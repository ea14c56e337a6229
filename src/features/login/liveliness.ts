import type { GameNode } from '../../engine/node';
import type { Skeleton } from '../../engine/skeleton/skeleton';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import type { LoginViewUI } from './LoginViewUI';

const CLOUD_SPEED = [0.5, 0.28, 0.36, 0.44];
const BOAT_SPEED = 0.7;
/** Room outside of the picture, so that nothing appears or goes before the player's eyes. */
const MARGIN = 260;

/** Clouds and boat travel, isles rock, and the friends breathe. */
export function enliven(view: LoginViewUI) {
  const { isles, pets, roleImg, logo, boat } = view;
  const rocking = [...isles.children, boat].map((node, i) => rock(node as GameNode, 4, 3600 + 700 * i));
  const moves = [
    ...rocking,
    rock(logo, 5, 4200),
    (now: number) => {
      roleImg.scaleY = 1 + 0.012 * wave(now, 2600);
    },
  ];
  for (const pet of pets.children) (pet as Skeleton).play('idle', { loop: true });
  clock.everyFrames(
    1,
    () => {
      const now = clock.now();
      for (const move of moves) move(now);
      for (const [i, cloud] of view.clouds.children.entries())
        travel(view, cloud as GameNode, CLOUD_SPEED[i]);
      travel(view, boat, -BOAT_SPEED);
    },
    view,
  );
}

const wave = (now: number, ms: number) => Math.sin((2 * Math.PI * now) / ms);

function rock(node: GameNode, height: number, ms: number) {
  const { y } = node;
  return (now: number) => {
    node.y = y + height * wave(now, ms);
  };
}

/** A node that leaves at one edge of the stage comes back at the other. */
function travel(view: GameNode, node: GameNode, speed: number) {
  const left = view.fromStage(0, 0).x - MARGIN;
  const right = view.fromStage(stage.width, 0).x + MARGIN;
  node.x += speed;
  if (node.x > right) node.x = left;
  if (node.x < left) node.x = right;
}
