/** When each part of the film of an evolution begins, in milliseconds: for its stage, its figures and its sounds. */
export const evolutionFilm = {
  dusk: 800,
  /** The pet gathers its strength. */
  trembles: 3000,
  /** The pet turns into light. */
  glows: 8000,
  /** The light takes one shape and the other. */
  wavers: 11_000,
  /** All falls into one point. */
  falls: 17_300,
  /** Nothing moves but a small light. */
  breath: 18_700,
  /** The new form is there. */
  burst: 21_000,
  ends: 27_000,
};
