import { vi } from 'vitest';
import { type SocketResponse, takeIn } from '../../../src/net/answers';
import { PbSocket } from '../../../src/net/PbSocket';
import type { Asked } from '../../../src/net/SocketData';
import { setShell } from '../../../src/net/shell';
import '../../../src/service/PbServiceManager';
import { Tool } from '../../../src/app/Tool';

export type Reply = Record<string, unknown>;

/** What the server says, by path. `undefined`: it stays silent. Tests change it. */
export const server: Record<string, Reply | undefined> = {};
export const asked: Reply[] = [];
/** What the player reads, of the game or of the server. */
export const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
setShell({ tip: (text) => Tool.tip(text) });

vi.spyOn(PbSocket, 'request').mockImplementation((record, end) => {
  const request = record.getData();
  asked.push(request);
  const reply = server[request.Path];
  if (reply) queueMicrotask(() => end?.(tell(request.Path, reply, request)));
});

/** A message of the server, asked for or not. */
export const tell = (Path: string, frame: Reply = {}, request?: Asked) =>
  takeIn({ Path, Code: 200, ...frame } as SocketResponse, request);

export const sent = (path: string) => asked.filter(({ Path }) => Path === path);
