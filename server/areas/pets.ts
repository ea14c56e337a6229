/*
 * Raises a player's pet in two ways: one entry lifts its level for props and money, the other uses
 * up one prop to bring it closer. Both look for the pet among the player's own and refuse before
 * anything is taken. Once the pet has changed, both also clear startsOver.
 */
import { CLOSEST } from '../../src/core/rules/closeness';
import { evolutionNeeds } from '../../src/core/rules/evolution';
import { changeMoney, changeProps, requireProps, tellPower } from '../player/gains';
import type { Player } from '../player/Player';
import { feed, lackOfGrowth, nourishment, petAsTold } from '../rules/pets';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { refuse } from './refuse';

const petOf = ({ pets }: Player, id: number) =>
  pets.find(({ PetId }) => PetId === id) ?? refuse('没有找到这只精灵');

/** A player who wished to start over and then goes on raising the pet keeps it. */
const keepPet = (player: Player) => {
  player.startsOver = false;
};

/** Feeding pets and letting them evolve. */
export const pets = {
  'Pet.Up'(session, { PetId }) {
    const { player } = session;
    const pet = petOf(player, PetId);
    const needs = evolutionNeeds[pet.PetLevel];
    // A level without a row in the table can't evolve further, so the missing row itself marks the
    // end.
    if (!needs) throw new Refusal('精灵已经是究极体啦！');
    const lack = lackOfGrowth(player, pet);
    if (lack) throw new Refusal(`${lack}不达要求`);
    const rings = needs.NeedProps.map(({ PropId, Num }) => ({ PropID: PropId, Change: -Num }));
    // Checked before the money is charged, although the rings are taken only afterwards: a refusal
    // here must not cost the player coins.
    requireProps(player, rings);
    changeMoney(session, -needs.Coin, -needs.Diamond, -needs.Stone);
    changeProps(session, rings);
    pet.PetLevel++;
    keepPet(player);
    tellPower(session);
    return { Data: petAsTold(pet) };
  },

  'Pet.AddFriendliness'(session, { PetId, PropId }) {
    const pet = petOf(session.player, PetId);
    const points = nourishment(PropId);
    if (!points) throw new Refusal('精灵不吃这个哦~');
    // A pet without a stored Closeness counts as 1. The check stands before changeProps, so no
    // food is used up on a pet that is already at the top.
    if ((pet.Closeness ?? 1) >= CLOSEST) throw new Refusal('你们已经亲密无间啦！');
    changeProps(session, [{ PropID: PropId, Change: -1 }]);
    const UpgradeLevel = feed(pet, points);
    keepPet(session.player);
    // Read after feed, so the answer tells the state that feeding has left.
    const { Closeness = 1, Friendliness = 0 } = pet;
    return { Data: { Closeness, Friendliness, UpgradeLevel } };
  },
} satisfies Answers<'pets'>;
