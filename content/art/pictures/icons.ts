/*
 * Names and draws the icons of monsters and pets, and the single steps of a pet's blow, for six
 * stages of each pet model.
 */
import { petAnimationSteps } from '../../../src/core/tables/petAnimationSteps';
import { blow, monsters, PETS, pet } from '../creatures';
import type { Pictures } from '../drawing';

const stages = Object.keys(PETS).flatMap((model) => [1, 2, 3, 4, 5, 6].map((stage) => ({ model, stage })));

export const monsterIcons: Pictures = Object.fromEntries(
  Object.entries(monsters()).map(([id, draw]) => [`${id}.png`, draw]),
);

export const petIcons: Pictures = Object.fromEntries(
  stages.flatMap(({ model, stage }) => [
    [`${model}_${stage}.png`, () => pet(model, stage)],
    [`${model}_${stage}_1.png`, () => pet(model, stage, 'glad')],
  ]),
);

export const petHits: Pictures = Object.fromEntries(
  stages.flatMap(({ model, stage }) => {
    // Read on loading, not on drawing: a model without a row in this table makes the import throw.
    // With 3 steps the names run from image1 to image3.
    const steps = petAnimationSteps[Number(model)][stage];
    return Array.from({ length: steps }, (_, i) => [
      `${model}_${stage}_image${i + 1}.png`,
      () => ({ ...blow(model, stage, i + 1, steps), alone: true }),
    ]);
  }),
);
