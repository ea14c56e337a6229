/** The words of a line: tables of names write them side by side, as "Info List". */
export type Words<Line extends string> = Line extends `${infer First} ${infer Rest}`
  ? First | Words<Rest>
  : Line;
