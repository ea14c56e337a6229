/** Questions of a vocabulary test, and the answers that each offers. */
export const vocabularyTest = { questions: 40, options: 4 };
