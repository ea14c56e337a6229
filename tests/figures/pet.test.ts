/*
 * Builds pets from the player's data in GameData and watches their pictures follow it. The data is
 * changed first and the message sent afterwards, because the message is what makes a pet look at
 * the data again. New pieces of equipment can be held back by number until they are shown.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import { startingPet } from '../../src/core/startingPet';
import { GameNode } from '../../src/engine/node';
import { Pet } from '../../src/figures/Pet';
import { MessageManager } from '../../src/net/MessageManager';
import { step, useFiles } from '../support/engine';

/** The player's pet at this stage, with the pieces that these levels award. */
function wear(PetLevel: number, awards: Record<string, string>) {
  GameData.petModuleList = [ModuleFactory.getPet({ ...startingPet(102), PetLevel, ...awards })];
}

const skins = ({ petImg, equipImg1, equipImg2 }: Pet) => [petImg.skin, equipImg1.skin, equipImg2.skin];

beforeEach(() => {
  useFiles({});
  wear(2, { Equipment1: '205' });
});

it('wears what the player has won, and grows with the pet', () => {
  const box = new GameNode();
  const pet = box.addChild(new Pet(102, 2));
  pet.name = 'pet';
  // The picture's number is not the award's own: '205' in the first place is drawn as 201 at level
  // 2, and at level 3 '306' and '312' become 301 and 302.
  expect(skins(pet)).toEqual(['img/icon/pet/102_2.png', 'img/icon/equip/102_201.png', '']);
  wear(3, { Equipment1: '306', Equipment2: '312' });
  MessageManager.sendMessage('PET_UP_RESPONSE_MSG');
  expect(skins(pet)).toEqual([
    'img/icon/pet/102_3.png',
    'img/icon/equip/102_301.png',
    'img/icon/equip/102_302.png',
  ]);
  const { petModule } = pet;
  box.removeChild(pet);
  // Once out of its box the pet no longer follows the message: it keeps the module it had, though
  // the list now holds another.
  wear(4, {});
  MessageManager.sendMessage('PET_UP_RESPONSE_MSG');
  expect(pet.petModule).toBe(petModule);
});

it('keeps a new piece hidden until it is shown', async () => {
  const pet = new Pet(102, 2);
  pet.hideEquip('201');
  // An update of the equipment must not reveal the hidden piece early, nor must the showing of a
  // different number.
  MessageManager.sendMessage('EQUIP_UPATE_MSG');
  expect(pet.equipImg1.visible).toBe(false);
  pet.showNewEquip('999');
  expect(pet.equipImg1.visible).toBe(false);
  pet.showNewEquip('201');
  // The piece appears at 0.3 and has faded in fully 700 ms later.
  expect([pet.equipImg1.visible, pet.equipImg1.alpha]).toEqual([true, 0.3]);
  await step(700);
  expect(pet.equipImg1.alpha).toBe(1);
});

it.each([
  [5, 'img/icon/pet/101_5_1.png'],
  [6, 'img/icon/pet/101_6.png'],
])('closes its eyes up to the fifth stage: %i', (level, file) => {
  const pet = new Pet(101, level, 0, 200, true);
  expect([pet.petImg.skin, pet.petImg.height]).toEqual([file, 243]);
  pet.blinkEyes(false);
  expect(pet.petImg.skin).toBe(`img/icon/pet/101_${level}.png`);
});
