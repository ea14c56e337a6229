/*
 * Brings the stored pets up to date after evolving or feeding.
 */
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { assign } from '../engine/assign';
import { MessageManager } from '../net/MessageManager';
import { pets } from '../net/protocol/pets';
import { service } from './service';

/** Evolving and feeding pets. */
export class PetService extends service(pets, {
  // The evolved pet takes the first place, whatever stood there: [A, B, C] becomes [D, B, C], and
  // a missing list becomes [D].
  upRequest({ Data }) {
    if (Data)
      GameData.petModuleList = [ModuleFactory.getPet(Data), ...(GameData.petModuleList ?? []).slice(1)];
    // Sent without `Data` too, when the list is unchanged.
    MessageManager.sendMessage('PET_UP_RESPONSE_MSG');
  },
  // The answer doesn't have to name the pet, since `PetId` is read from the request.
  addFriendliness({ Code, Data }, { PetId }) {
    const pet = GameData.petModuleList?.find(({ petId }) => petId === PetId);
    if (Code === 200 && Data && pet)
      assign(pet, { closeness: Data.Closeness, friendliness: Data.Friendliness });
  },
}) {}
