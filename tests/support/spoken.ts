import { speak } from '../../content/sounds/speaker';
import { writeWav } from '../../server/speech/wav';

/**
 * A word or a sentence as the game's own voice says it into a microphone that has just opened. A busy page listens only some
 * time later, so that a word comes near the end of its three seconds.
 */
export async function spoken(word: string) {
  const { rate, samples } = await speak(word, 'en-us');
  const heard = new Int16Array(Math.max(3 * rate, rate + samples.length));
  heard.set(
    samples.map((sample) => sample * 32767),
    heard.length - samples.length - rate / 2,
  );
  return writeWav({ rate, samples: heard });
}
