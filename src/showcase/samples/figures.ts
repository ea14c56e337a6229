/*
 * Makes one gallery sample for each figure family, keyed by its name.
 */
import { FigureGallery } from '../FigureGallery';
import { FIGURE_FAMILIES } from '../figureFamilies';

export const samples = Object.fromEntries(
  FIGURE_FAMILIES.map((family) => [`figures${family.name}`, () => new FigureGallery(family)]),
);
