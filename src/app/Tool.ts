import { onIos, onMobile } from '../engine/device';
import { operations } from '../phone/operations';
import { loading } from './loading/loading';
import { maintenance } from './maintenance/maintenance';
import { messages } from './messages';

/** What every screen uses. The fields of `messages` are set from outside, so they stay those of this one object. */
export const Tool = Object.assign(messages, { ...loading, ...operations, ...maintenance, onIos, onMobile });
