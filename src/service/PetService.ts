import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageEvent } from '../net/MessageEvent';
import { pet } from '../net/protocol/pet';
import { type Failed, GRANTED, raise, refuse, Service } from './Service';

/** Evolving and feeding pets. */
export class PetService extends Service<typeof pet> {
  constructor() {
    super('PetService', pet);
    this.answer('Pet_Up', (reply) => {
      if (reply.Code !== GRANTED) refuse(reply);
      const evolved = reply.Data?.PetId ? ModuleFactory.getPet(reply.Data) : undefined;
      if (evolved) GameData.petModuleList = [evolved, ...(GameData.petModuleList ?? []).slice(1)];
      raise(MessageEvent.PET_UP_RESPONSE_MSG);
      raise(MessageEvent.HOME_PET_UP_RESPONSE_MSG);
    });
  }

  upRequest(PetId: number, failed?: Failed) {
    this.request('Pet_Up', { PetId }, failed);
  }

  /** Feeds a pet with a food prop. */
  addFriendliness(PetId: number, PropId: number, failed?: Failed) {
    this.request('Pet_AddFriendliness', { PetId, PropId }, failed);
  }
}
