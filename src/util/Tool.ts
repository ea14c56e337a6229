import { loading } from './tool/loading';
import { messages } from './tool/messages';

/** What every screen uses: one object, so that its fields are the same ones for everybody. */
export const Tool = Object.assign(messages, loading);
