import type { AreaName, RequestPath } from '../../src/net/protocol';
import type { Answer, Answers } from '../socket/handlers';
import * as answered from './areas';

/** Every area of the protocol is answered here, in the file of its name. */
const areas: { [A in AreaName]: Answers<A> } = answered;

/** Operations that only other servers offer have no answer. */
export const handlers: { [P in RequestPath]?: Answer<P> } = Object.assign({}, ...Object.values(areas));
