import type { GameNode } from '../node';

/** Behaviour attached to a node by a layout. */
export abstract class Script {
  declare owner: GameNode;

  /** The whole layout stands, and references to other nodes are set. */
  onBuilt() {}

  /** The node is on the stage. Only scripts at the root of a scene are told. */
  onEnable() {}
}
