import { speak } from '../../content/sounds/speaker';
import { writeWav } from '../../server/speech/wav';

/** A word as the game's own voice says it into a microphone that has just opened. */
export async function spoken(word: string) {
  const { rate, samples } = await speak(word, 'en-us');
  const heard = new Int16Array(3 * rate);
  heard.set(
    samples.map((sample) => sample * 32767),
    rate / 2,
  );
  return writeWav({ rate, samples: heard });
}
