type Callback = (value: string) => void;

/** What the app is asked and answers later. */
type Question = 'start' | 'deviceId' | 'store' | 'weChat' | 'phoneNumber' | 'binding';

const waiting = new Map<Question, Callback>();

/** Only the latest caller with the same question is answered. */
export function waitFor(question: Question, callback?: Callback) {
  if (callback) waiting.set(question, callback);
  else waiting.delete(question);
}

/** Runs the callback once; a second answer to the same question is dropped. */
export function answer(question: Question, value = '') {
  const callback = waiting.get(question);
  waiting.delete(question);
  callback?.(value);
}
