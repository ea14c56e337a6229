import { setTimeout } from 'node:timers/promises';
import { type Answer, SCHOOL, Visitor } from './Visitor';

const CHILDREN = 40;
/** In ms: less than any child takes for a word. */
const THINKING = 1000;
/** In ms: so long the game waits for an answer. One that gets lost or is refused counts as if it had come then. */
const LONGEST = 10_000;

const inTime = (answer: Promise<Answer>) => Promise.race([answer, setTimeout<Answer>(LONGEST, {})]);

async function study() {
  const child = await new Visitor(SCHOOL).register();
  const timed = async (asked: Promise<Answer>) => {
    const since = Date.now();
    const answer = await inTime(asked);
    const isAnswered = answer.Code === 200;
    process.send?.({ since, ms: isAnswered ? Date.now() - since : LONGEST });
    if (!isAnswered) await setTimeout(THINKING);
    if (!answer.Code) await inTime(child.play()).catch(() => {});
    return answer;
  };
  for (;;) {
    const unit = { BigId: 1, SmallId: Math.ceil(Math.random() * 8), MicroId: 1, GameMode: 7 };
    const { Data } = await timed(child.tell('WordGame.MicroStatus', unit));
    for (const { word } of (Data as { Words: { word: string }[] } | undefined)?.Words ?? []) {
      await setTimeout(THINKING * (0.5 + Math.random()));
      await timed(child.tell('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: THINKING }));
    }
    await timed(child.ask(`/assets/sounds/glossary/words/en/${['cat', 'dog', 'red'][unit.SmallId % 3]}.wav`));
  }
}

for (let i = 0; i < CHILDREN; i++) study();
