/** What one tab of the bag does. */
export interface BagTab {
  /** When it is opened, and again when the player holds something else. */
  show(): void;
  /** A thing in the grid was tapped. */
  pick?(index: number): void;
  /** The action button was tapped. */
  act?(): void;
  /** Another tab comes, and nothing stays chosen. */
  leave(): void;
}
