import { onIos, onMobile } from './device';
import { operations } from './native/operations';
import { loading } from './tool/loading';
import { maintenance } from './tool/maintenance';
import { messages } from './tool/messages';

/** What every screen uses. The fields of `messages` are set from outside, so they stay those of this one object. */
export const Tool = Object.assign(messages, { ...loading, ...operations, ...maintenance, onIos, onMobile });
