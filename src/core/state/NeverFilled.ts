import type { Passed } from './Adventure';

/** Fields that some rules still ask for. This edition has nothing to put there, so they stay empty. */
export class NeverFilled {
  /** Where each piece of a pet's equipment is won. */
  equipDataModule?: { petId: string; level: string; pos: string; smallId: string }[];
  wordExtraData?: Record<string, unknown>;
  wrongPassHistoryArr: Passed[] = [];
}
