import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageEvent } from '../net/MessageEvent';
import { GRANTED, raise, Service, tipRefusal } from './Service';

/** Evolving and feeding pets. */
export class PetService extends Service {
  constructor() {
    super('PetService');
    this.answer('Pet_Up', (reply) => {
      if (reply.Code !== GRANTED) tipRefusal(reply);
      const pet = reply.Data?.PetId ? ModuleFactory.getPet(reply.Data) : undefined;
      if (pet) GameData.petModuleList = [pet, ...(GameData.petModuleList ?? []).slice(1)];
      raise(MessageEvent.PET_UP_RESPONSE_MSG);
      raise(MessageEvent.HOME_PET_UP_RESPONSE_MSG);
    });
    this.raise('Pet_AddFriendliness');
  }

  upRequest(PetId: number) {
    this.call('Pet_Up', { PetId });
  }

  /** Feeds a pet with a food prop. */
  addFriendliness(PetId: number, PropId: number) {
    this.call('Pet_AddFriendliness', { PetId, PropId });
  }
}
