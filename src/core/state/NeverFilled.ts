import type { Passed } from './Adventure';

/** Some rules still ask for these, but this edition has nothing to put there. They find them empty. */
export class NeverFilled {
  /** Where each piece of a pet's equipment is won. */
  equipDataModule?: { petId: string; level: string; pos: string; smallId: string }[];
  wordExtraData?: Record<string, unknown>;
  wrongPassHistoryArr: Passed[] = [];
}
