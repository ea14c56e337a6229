import { guarded } from './errors';
import type { GameNode } from './node';
import { onStep } from './time/clock';

/** Something that moves a node by itself: a timeline, a skeleton, a frame animation, particles. */
export interface Player {
  /** The player ends with this node. */
  readonly node: GameNode;
  move(ms: number): void;
  /** Called right before each picture: for work that need not be done in between, or while nobody sees the node. */
  catchUp?(): unknown;
}

const players = new Set<Player>();

onStep('animations', (ms) => {
  // A player that starts again at its end has its first step in the next round.
  for (const player of [...players]) {
    if (player.node.destroyed) players.delete(player);
    else if (players.has(player)) guarded(() => player.move(ms));
  }
});

export function startPlayer(player: Player) {
  players.add(player);
}

export function stopPlayer(player: Player) {
  players.delete(player);
}

export function catchUpPlayers() {
  for (const player of players) if (!player.node.destroyed) guarded(() => player.catchUp?.());
}
