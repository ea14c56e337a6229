import { GameData } from '../GameData';
import { levelOfSlot, type Slot } from '../rules/equipment';

export const petEquipment = {
  /** Puts a piece on the pet: "203" goes to slot 3. */
  updatePetEquipmentModule(piece: string) {
    const slot = Number(String(piece)[2]);
    if (slot >= 1 && slot <= 6) GameData.getPetModule()[`equipment${slot as Slot}`] = piece;
  },

  /** Where the piece of a slot is won. */
  getEquipMessageModule(petModelId: number | string, island: number, slot: number) {
    const row = GameData.equipDataModule?.find(
      ({ petId, level, pos }) =>
        Number(petId) === Number(petModelId) && Number(level) === island && Number(pos) === slot,
    );
    return row && { ...row, smallId: String(levelOfSlot(island, slot)) };
  },
};
