type Environment = 'web' | 'ios' | 'android';

interface Exercise {
  /** Apostrophes, hyphens and the like are typed; else they stand there from the start. */
  typesSigns: boolean;
  /** Where the game sets the case itself: phones make it hard to type. */
  forgivesCaseOn: Environment[];
  /** Enter shows the word, to be typed over. Else a clock gives it up. */
  showsAnswer: boolean;
  /** For so long, in ms, a second Enter doesn't count. */
  enterPause: number;
  /** The cursor can be put on empty cells too. */
  tapsEmptyCells: boolean;
  /** Where the key on the screen empties the cell that the cursor leaves; elsewhere it only moves. */
  screenKeyErasesOn: Environment[];
}

/** How the exercises differ in which words are spelled into a row of cells. */
const EXERCISES = {
  battle: {
    typesSigns: false,
    forgivesCaseOn: ['android', 'ios'],
    showsAnswer: true,
    enterPause: 1000,
    tapsEmptyCells: false,
    screenKeyErasesOn: [],
  },
  boss: {
    typesSigns: true,
    forgivesCaseOn: ['android'],
    showsAnswer: false,
    enterPause: 1000,
    tapsEmptyCells: true,
    screenKeyErasesOn: ['web', 'ios'],
  },
  textbook: {
    typesSigns: true,
    forgivesCaseOn: ['android'],
    showsAnswer: true,
    enterPause: 0,
    tapsEmptyCells: true,
    screenKeyErasesOn: [],
  },
} satisfies Record<string, Exercise>;

export type SpellingExercise = keyof typeof EXERCISES;

export type SpellingRules = ReturnType<typeof spellingRules>;

/** The rules of an exercise on the device that it is played on. */
export function spellingRules(name: SpellingExercise, environment: Environment) {
  const { forgivesCaseOn, screenKeyErasesOn, ...rules }: Exercise = EXERCISES[name];
  return {
    ...rules,
    forgivesCase: forgivesCaseOn.includes(environment),
    screenKeyErases: screenKeyErasesOn.includes(environment),
    /** Whether the key of a real keyboard empties the cell too. */
    keyErases: environment !== 'android',
  };
}
