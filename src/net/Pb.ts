import { GameData } from '../core/GameData';
import { redact, redactedJson } from './redact';

export const Pb = {
  /** Traces what the connection does, in development only. */
  log(value: unknown) {
    if (!GameData.IS_DEVELOP) return;
    const text = value instanceof Error ? value.stack : value;
    console.log(typeof text === 'string' ? redact(text) : redactedJson(text));
  },
};
