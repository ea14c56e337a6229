import { Refusal } from '../socket/Refusal';

/** Stands for what a client names and nobody knows: `lessons.find(isMeant) ?? refuse('...')`. */
export function refuse(message: string): never {
  throw new Refusal(message);
}
