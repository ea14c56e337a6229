import { Emitter, type Method } from '../engine/events';
import type { Owner } from '../engine/owner';

const notices = new Emitter();

/** Notices between screens and the scripts on their nodes. They end with their owner. */
export const TestDis = {
  Emit(name: string, value?: unknown) {
    notices.emit(name, value);
  },

  AddNotice(name: string, owner: Owner, handler: Method) {
    notices.on(name, handler, owner);
  },

  OffNotice(name: string, owner: Owner, handler: Method) {
    notices.off(name, handler, owner);
  },
};
