import { GameData } from '../../core/GameData';
import { originOf } from '../origin';

type AddressKind = 'whole' | 'host';

/** One try to connect: by which address, after which wait, and whether the player hears of it. */
export interface Try {
  by: AddressKind;
  wait: number;
  told?: boolean;
}

const CYCLE: Try[] = [
  { by: 'host', wait: 0 },
  { by: 'whole', wait: 3_000 },
  { by: 'host', wait: 5_000, told: true },
  { by: 'whole', wait: 10_000, told: true },
  { by: 'host', wait: 20_000, told: true },
];

/** How long a round waits before it gives up, also after its last try has failed. */
export const WAIT_BEFORE_GIVING_UP = 3_000;

/** The tries of somebody who wants a connection now: both addresses at once, then the waits. */
export const firstTries = (): Try[] => [
  ...(['whole', 'host'] as const).filter(addressBy).map((by) => ({ by, wait: 0 })),
  ...CYCLE,
];

/** The tries after a connection was lost. */
export const triesAgain = () => [...CYCLE];

/** The address of a try, or the other one where that is unknown. */
export const addressOf = ({ by }: Try) => addressBy(by) ?? addressBy('host') ?? addressBy('whole');

/** The login gives a host with a port, or a whole address, or both. A host may come with its scheme. */
function addressBy(kind: AddressKind) {
  const { SOCEKT_URL, SOCKET_PORT: port, SOCKET_WHOLE_URL } = GameData;
  if (kind === 'whole') return SOCKET_WHOLE_URL && withScheme(trimmed(SOCKET_WHOLE_URL));
  return SOCEKT_URL && port ? originOf('ws', SOCEKT_URL, port) : undefined;
}

const HAS_SCHEME = /^wss?:\/\//;
const trimmed = (address: string) => address.replace(/\/+$/, '');
const withScheme = (address: string) => (HAS_SCHEME.test(address) ? address : `wss://${address}`);
