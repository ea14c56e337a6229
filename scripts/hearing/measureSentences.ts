/**
 * Measures how well the server tells what was said of a sentence, with speakers that it doesn't know. `measure.ts`
 * names the packages that bring them.
 */
import { scenesToDub } from '../../content/films/dubbing';
import { type SentenceReading, scoreSentence } from '../../server/speech/scoreSentence';
import { writeWav } from '../../server/speech/wav';
import { GOOD_ENOUGH, isSpokenWell } from '../../src/core/rules/spokenWell';
import { chance } from '../../tests/support/chance';
import { anySpeed, recorded } from './disturb';
import { noises } from './noises';
import { read } from './speakers';

const SPEAKERS = ['awb', 'slt', 'ked_diphone', 'cmu_us_slt_arctic_hts'];

/**
 * Lines of a scene in which nothing is said are dropped.
 */
const texts = scenesToDub.flatMap(({ scene }) => scene.script.flatMap(({ says }) => says ?? []));
const random = chance(7);
const tally: Record<string, boolean[]> = {};
const note = (kind: string, right: boolean) => {
  tally[kind] ??= [];
  tally[kind].push(right);
};
/**
 * Undefined where `scoreSentence` gives no result, which `passes` takes for a refusal.
 */
const judge = async (file: Buffer, text: string) => (await scoreSentence(file, text))?.reading;
const passes = (reading?: SentenceReading) => !!reading && isSpokenWell(reading);

for (const speaker of SPEAKERS) {
  // Recorded over 7 seconds, as `recorded` cuts off what goes beyond its time, and a sentence may
  // not fit in the 3 of a word.
  const say = (lines: string[]) =>
    read(
      speaker,
      lines.map((text) => ({ text, slowness: Math.round(90 + 50 * random()) / 100 })),
    ).map((voice) => writeWav(recorded(voice, anySpeed(random), random, 7)));
  // The first half of the words, rounded up: of 7 words, 4 are said.
  const halves = texts.map((text) => text.split(' ').slice(0, Math.ceil(text.split(' ').length / 2)));
  // Both lists must keep the order of `texts`, since the loop finds voice, text and half by the
  // same number.
  const [whole, begun] = [say(texts), say(halves.map((words) => words.join(' ')))];
  for (const [i, text] of texts.entries()) {
    const reading = await judge(whole[i], text);
    note('a sentence passes', passes(reading));
    for (const word of reading?.Words ?? [])
      note('  its words are shown as said', word.PronAccuracy >= GOOD_ENOUGH);
    // With two texts or more, this never lands on the same one: of 10 texts, number 7 and a draw
    // of 0.5 give 12, which wraps to 2.
    const another = texts[(i + 1 + Math.floor(random() * (texts.length - 1))) % texts.length];
    note('another one is refused', !passes(await judge(whole[i], another)));
    const half = await judge(begun[i], text);
    note('half of it is refused', !passes(half));
    for (const [at, word] of (half?.Words ?? []).entries()) {
      // Words are told apart by place: of 7 words, 0 to 3 were said and should reach GOOD_ENOUGH,
      // 4 to 6 should stay below. The reading must list them in the order of the text.
      const isSaid = at < halves[i].length;
      note(
        `  its ${isSaid ? 'said' : 'missing'} words are shown so`,
        word.PronAccuracy >= GOOD_ENOUGH === isSaid,
      );
    }
  }
}
for (const [kind, results] of Object.entries(tally)) {
  const share = results.filter(Boolean).length / results.length;
  console.log(`${kind.padEnd(34)} ${(100 * share).toFixed(1)} % of ${results.length}`);
}

console.log('\nnobody speaks: sentences that pass all the same');
for (const [name, noise] of Object.entries(noises(random))) {
  const passed: string[] = [];
  for (const text of texts) if (passes(await judge(writeWav(noise), text))) passed.push(text);
  console.log(`${name.padEnd(34)} ${passed.join(', ') || 'none'}`);
}
