import { GameData } from '../core/GameData';
import { redact, redactedJson } from './redact';

export const Pb = {
  /** Traces what the connection does, in development only. */
  log(value: unknown) {
    if (GameData.IS_DEVELOP) console.log(typeof value === 'string' ? redact(value) : redactedJson(value));
  },
};
