import { pieceOf, SLOTS, type Slot, slotOfAward } from '../rules/equipment';
import type { Pet } from '../serverRecords';
import { derived, int, received, record } from './record';

/** The piece in a slot. The server names all pieces by the levels that awarded them, in any order. */
const piece = (slot: Slot) =>
  derived<string | undefined>((pet) => {
    const awards = SLOTS.map((nr) => pet[`Equipment${nr}`]);
    const worn = awards.some((award) => slotOfAward(String(award)) === slot);
    return worn ? pieceOf(pet.PetLevel as number, slot) : undefined;
  }, '');

export class PetModule extends record({
  petId: int('PetId'),
  petModelId: int('PetModelId'),
  /** The stage of its growth, from 1. */
  petLevel: received<number>('PetLevel', 0),
  equipment1: piece(1),
  equipment2: piece(2),
  equipment3: piece(3),
  equipment4: piece(4),
  equipment5: piece(5),
  equipment6: piece(6),
  createTime: received<string | number>('CreateTime', ''),
  closeness: derived((pet) => (pet.Closeness as number) || 1),
  friendliness: derived((pet) => (pet.Friendliness as number) || 0),
  /** What the next stage asks for. */
  upNeedProp: received<Pet['UpNeedProp']>('UpNeedProp'),
}) {}
