/** A piece of text in a look of its own. */
export interface StyledRun {
  str: string;
  color: string;
  bold?: boolean;
}
