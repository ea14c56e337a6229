/** Shows one screen or dialog with typical content. */
export type Sample = () => unknown;

const files = import.meta.glob<{ samples: Record<string, Sample> }>(['./*.ts', '!./index.ts']);

/** Every screen and dialog that has its picture taken, by name. Each family has a file beside this one. */
export async function allSamples(): Promise<Record<string, Sample>> {
  const found = await Promise.all(Object.values(files).map((read) => read()));
  return Object.assign({}, ...found.map(({ samples }) => samples));
}
