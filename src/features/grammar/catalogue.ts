import type { GrammarLesson, GrammarStep } from '../../core/grammarRecords';
import { SECTIONS, type SectionId } from '../../core/tables/grammarSections';

const indexOf = (id: SectionId) => SECTIONS.findIndex((section) => section.id === id);

export const sectionName = (id: SectionId) => SECTIONS[indexOf(id)].name;

/** The ground on which a section stands. */
export const placeSkin = (id: SectionId) => `img/grammarTrain/place${indexOf(id) + 1}.png`;

/** Of all chapters the hardest one: it comes up in junior school. */
export const isPerfect = (name: string) => name === '现在完成时';

/** How well something is known: a grey, a green, a blue, or a rainbow lamp. */
export type Lamp = 1 | 2 | 3 | 4;

const STEPS: GrammarStep[] = [0, 25, 50, 100];
export const lampOfStep = (step: GrammarStep = 0) => (STEPS.indexOf(step) + 1) as Lamp;

export const lampOfScore = (score: number): Lamp => (score <= 0 ? 1 : score < 50 ? 2 : score < 90 ? 3 : 4);

/** Pages without questions have no lamp. */
export const lampOfLesson = ({ SubFlag, Difficulty }: Partial<GrammarLesson>) =>
  SubFlag ? undefined : lampOfStep(Difficulty);

/** What a player learns next: what is new, then the harder questions about the rest. Nothing when all is known. */
export function leastKnown<Each>(all: readonly Each[], lampOf: (each: Each) => Lamp | undefined) {
  const lamps = all.map((each) => lampOf(each) ?? 4);
  const least = Math.min(...lamps);
  return least < 4 ? all[lamps.indexOf(least as Lamp)] : undefined;
}

export const lampSkin = (lamp: Lamp, size: 's' | 'b' = 's') => `img/grammarTrain/light${lamp}_${size}.png`;
