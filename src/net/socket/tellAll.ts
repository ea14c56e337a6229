import { errorText } from './errorText';

/** Runs all callbacks, also when one fails. */
export function tellAll(callbacks: (() => void)[]) {
  for (const callback of callbacks)
    try {
      callback();
    } catch (error) {
      console.error(errorText(error));
    }
}
