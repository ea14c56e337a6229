import { stampOf } from '../../content/pack/cache';
import { tryOutWords, words } from '../../content/words';

/** The picture and the voices of each word that is taught, in the order in which children meet them. */
export function wordFiles() {
  const names = [...new Set([...tryOutWords, ...words].map(({ word }) => word))];
  return [
    ...names.flatMap((name) => [`imgs/words/${name}.jpg`, `sounds/glossary/words/en/${name}.wav`]),
    // Who wants to hear British has to choose it.
    ...names.map((name) => `sounds/glossary/words/uk/${name}.wav`),
  ];
}

/** Changes whenever they might look or sound different. */
export const stampOfSources = () => stampOf('content', 'server', 'src');
