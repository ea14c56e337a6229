import { operations } from './native/operations';
import { loading } from './tool/loading';
import { maintenance } from './tool/maintenance';
import { messages } from './tool/messages';

/** What every screen uses: one object, so that its fields are the same ones for everybody. */
export const Tool = Object.assign(messages, loading, operations, maintenance);
