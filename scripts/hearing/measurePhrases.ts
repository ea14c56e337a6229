/**
 * Measures how well the server hears phrases, said at once and word by word, with speakers that it doesn't know.
 * `measure.ts` names the packages that bring them.
 */
import { words } from '../../content/words';
import { listenToSentence } from '../../server/speech/hear';
import { isPhrase } from '../../server/speech/spoken';
import { voiceIn } from '../../server/speech/voiceIn';
import type { Sound } from '../../server/speech/wav';
import { chance } from '../../tests/support/chance';
import { recorded } from './disturb';
import { noises } from './noises';
import { passing } from './passing';
import { read } from './speakers';

const SPEAKERS = ['awb', 'slt'];
/** Seconds between the words. */
const PAUSES = [0, 0.35];
const SAMPLE = 20;

const phrases = words.filter(isPhrase);
/**
 * At most 20: of 50 phrases each third is taken, 17 in all.
 */
const sample = phrases.filter((_, i) => i % Math.ceil(phrases.length / SAMPLE) === 0);
const random = chance(7);

/**
 * Without a pause the speaker reads the phrase in one go. With one, each word is a reading of its
 * own, and a rest follows it, the last one too.
 */
function say(speaker: string, said: string[], pause: number): Sound {
  const lines = pause ? said : [said.join(' ')];
  const voices = read(
    speaker,
    lines.map((text) => ({ text, slowness: 1 })),
  ).flatMap((voice) => {
    // A reading in which no speech is found adds nothing to the phrase.
    const speech = listenToSentence(voice);
    return speech ? voiceIn(voice, speech) : [];
  });
  // The first voice gives the rate for the whole, so at least one must be left, and all must share
  // it.
  const [{ rate }] = voices;
  // At 16000 samples a second, 0.35 s are 5600 zeros; without a pause the list is empty.
  const rest = new Array<number>(Math.round(pause * rate)).fill(0);
  return { rate, samples: Int16Array.from(voices.flatMap(({ samples }) => [...samples, ...rest])) };
}

for (const pause of PAUSES) {
  const tally: Record<string, boolean[]> = { right: [], 'another phrase': [], 'without a word': [] };
  for (const speaker of SPEAKERS)
    for (const phrase of sample) {
      const said = phrase.word.split(' ');
      // Speed 1 keeps the voice of the speaker: here nobody is raised to a child.
      const passes = passing(recorded(say(speaker, said, pause), 1, random));
      tally.right.push(await passes(phrase));
      const others = phrases.filter((other) => other !== phrase);
      tally['another phrase'].push(await passes(others[Math.floor(random() * others.length)]));
      // One word is left out by chance, and what remains should not pass for the whole phrase. Of
      // three words, a draw of 0.5 drops the second.
      const gone = Math.floor(random() * said.length);
      const part = say(
        speaker,
        said.filter((_, i) => i !== gone),
        pause,
      );
      tally['without a word'].push(await passing(recorded(part, 1, random))(phrase));
    }
  console.log(`\n${pause} s between the words`);
  for (const [kind, passed] of Object.entries(tally))
    console.log(`${kind.padEnd(16)} ${passed.filter(Boolean).length} of ${passed.length} pass`);
}

console.log('\nnobody reads: phrases that pass all the same');
for (const [name, noise] of Object.entries(noises(random))) {
  const passes = passing(noise);
  const passed: string[] = [];
  for (const phrase of phrases) if (await passes(phrase)) passed.push(phrase.word);
  if (passed.length) console.log(`${name}: ${passed.join(', ')}`);
}
