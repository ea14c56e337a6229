/*
 * Shows the ShowcaseView as a sample of its own, named kit.
 */
import { ShowcaseView } from '../ShowcaseView';

export const samples = {
  kit: () => new ShowcaseView().show(),
};
