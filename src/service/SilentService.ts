import { Service } from './Service';

/** Holds the place of an area of the server that no screen uses. */
export class SilentService extends Service {
  constructor(name: string) {
    super(name, {});
  }
}
