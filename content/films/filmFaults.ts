/*
 * Checks a film's data before it is told and gathers what is wrong, in Chinese and English. Steps
 * are gone through in order, because whether something may be pointed at depends on what was shown
 * up to then. Faults of the place and the cast come before those of the steps.
 */
import { isDrawn } from '../art/things';
import { pets } from '../skeletons/creatures/pets';
import { type Fault, type Found, faultsIn } from '../slips';
import { effectOf } from '../sounds/scores/effects';
import { clips } from './clips';
import { type Film, namesIn, type Thing } from './Film';
import { isPlace } from './places';

function thingFaults([name, { text, drawn, bare, means, caption }]: [string, Thing]): Fault[] {
  // Both lists hold tuples that start with the name of a drawing; only that name is checked.
  const pieces = [...(drawn ?? []), ...(bare ?? [])].map(([piece]) => piece);
  // Returns early: without text, meaning or pieces there is nothing further to look up.
  if (!text && !means && !pieces.length)
    return [
      [
        `“${name}”什么也没有显示，因为没有“${caption}”这个单词`,
        `"${name}" shows nothing, as no word is "${caption}"`,
      ],
    ];
  return pieces
    .filter((piece) => !isDrawn(piece))
    .map((piece) => [`没有叫“${piece}”的图`, `there is no drawing "${piece}"`]);
}

/** Why a film can't be told: who acts has to be there, and what is pointed at has to be seen. */
export function filmFaults({ place, cast = {}, script }: Film): Fault[] {
  const seen = new Set<string>();
  const faults = script.flatMap(({ who, does, shows = {}, points, plays }, i) => {
    // Names are added before `points` is checked, so a step may point at what it shows itself.
    for (const name of Object.keys(shows)) seen.add(name);
    const found = faultsIn([
      ...namesIn(who).map(
        (name): Found => !cast[name] && [`“${name}”不在角色表里`, `"${name}" is not in the cast`],
      ),
      ...namesIn(points).map(
        (name): Found =>
          !seen.has(name) && [`还没出现就指向了“${name}”`, `"${name}" is pointed at before it is shown`],
      ),
      does && !clips[does] && [`精灵不会“${does}”`, `no pet can "${does}"`],
      plays && !effectOf(plays) && [`没有叫“${plays}”的音效`, `there is no effect "${plays}"`],
      ...Object.entries(shows).flatMap(thingFaults),
    ]);
    // People count steps from 1, so index 0 is told as step 1.
    return found.map(
      ([chinese, english]): Fault => [`第 ${i + 1} 步：${chinese}`, `step ${i + 1}: ${english}`],
    );
  });
  return faultsIn([
    !isPlace(place) && [`没有叫“${place}”的地方`, `there is no place "${place}"`],
    ...Object.values(cast).map(
      (role): Found =>
        'pet' in role && !pets()[role.pet] && [`没有叫“${role.pet}”的精灵`, `there is no pet "${role.pet}"`],
    ),
    ...faults,
  ]);
}
