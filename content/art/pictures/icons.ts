import { blow, monsters, PETS, pet, wings } from '../creatures';
import { drawing, group, type Pictures } from '../drawing';

/** Pictures of a hit by pet and stage; the last stage has none. */
const STEPS: Record<string, number[]> = { 101: [6, 7, 6, 6, 6], 102: [6, 5, 6, 6, 6], 103: [8, 6, 5, 6, 6] };

const stages = Object.keys(PETS).flatMap((model) => [1, 2, 3, 4, 5, 6].map((stage) => ({ model, stage })));

export const monsterIcons: Pictures = Object.fromEntries(
  Object.entries(monsters()).map(([id, draw]) => [`${id}.png`, draw]),
);

export const petIcons: Pictures = Object.fromEntries(
  stages.flatMap(({ model, stage }) => [
    [`${model}_${stage}.png`, () => pet(model, stage)],
    [`${model}_${stage}_1.png`, () => pet(model, stage, true)],
  ]),
);

export const petHits: Pictures = Object.fromEntries(
  stages.flatMap(({ model, stage }) =>
    Array.from({ length: STEPS[model][stage - 1] ?? 0 }, (_, i) => [
      `${model}_${stage}_image${i + 1}.png`,
      () => blow(model, stage, i + 1, STEPS[model][stage - 1]),
    ]),
  ),
);

/** The friend that looks on while a child types. */
export const typingPets: Pictures = Object.fromEntries(
  Object.keys(PETS).flatMap((model) => [
    [`correct${model}.png`, () => pet(model, 2)],
    [`error${model}.png`, () => pet(model, 2, true)],
  ]),
);

export const newbieGift: Pictures = {
  'wing2.png': () => drawing(260, 180, group({ x: 130, y: 160 }, wings(6))),
};
