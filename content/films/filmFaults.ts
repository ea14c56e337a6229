import { isDrawn } from '../art/things';
import { pets } from '../skeletons/creatures/pets';
import { effectOf } from '../sounds/scores/effects';
import { clips } from './clips';
import { type Film, namesIn, type Thing } from './Film';
import { isPlace } from './places';

function thingFaults([name, { text, drawn, bare, means, caption }]: [string, Thing]) {
  const pieces = [...(drawn ?? []), ...(bare ?? [])].map(([piece]) => piece);
  if (!text && !means && !pieces.length) return [`"${name}" shows nothing, as no word is "${caption}"`];
  return pieces.filter((piece) => !isDrawn(piece)).map((piece) => `there is no drawing "${piece}"`);
}

/** Why a film can't be told: who acts has to be there, and what is pointed at has to be seen. */
export function filmFaults({ place, cast = {}, script }: Film): string[] {
  const seen = new Set<string>();
  const faults = script.flatMap(({ who, does, shows = {}, points, plays }, i) => {
    for (const name of Object.keys(shows)) seen.add(name);
    return [
      ...namesIn(who).flatMap((name) => (cast[name] ? [] : [`"${name}" is not in the cast`])),
      ...namesIn(points).flatMap((name) =>
        seen.has(name) ? [] : [`"${name}" is pointed at before it is shown`],
      ),
      ...(does && !clips[does] ? [`no pet can "${does}"`] : []),
      ...(plays && !effectOf(plays) ? [`there is no effect "${plays}"`] : []),
      ...Object.entries(shows).flatMap(thingFaults),
    ].map((fault) => `step ${i + 1}: ${fault}`);
  });
  const strangers = Object.values(cast).flatMap((role) =>
    'pet' in role && !pets()[role.pet] ? [role.pet] : [],
  );
  return [
    ...(isPlace(place) ? [] : [`there is no place "${place}"`]),
    ...strangers.map((pet) => `there is no pet "${pet}"`),
    ...faults,
  ];
}
