import { unused } from './schema';

export const pet = {
  Pet_Create: unused('Pet.Create'),
  Pet_Up: unused('Pet.Up'),
  Pet_AddFriendliness: unused('Pet.AddFriendliness'),
};
