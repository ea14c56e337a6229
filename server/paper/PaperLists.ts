import { randomBytes } from 'node:crypto';
import { mkdirSync, readdirSync, statSync } from 'node:fs';
import { readFile, rm, writeFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { join, parse } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { Makers } from '../../content/pack/makers';
import type { Word } from '../../content/words/Word';
import type { ExportJob } from '../../src/net/protocol/bookRecords';
import type { Account, Accounts } from '../Accounts';
import { HttpRefusal, send } from '../http/exchange';
import { logFor } from '../log';
import type { Player } from '../player/Player';
import type { PaperList } from '../rules/paperList';
import { Refusal } from '../socket/Refusal';
import type { WordList } from './print';

const KEPT = 10;
/** In bytes, for the lists of all players: some thousands. Whoever misses an older one has it made anew. */
const MOST = 1 << 30;
/** How fast lists are made on a busy machine. A waiting player sees the file as soon as it is there. */
const WORDS_A_SECOND = 400;
/** In seconds: who makes them may have to begin anew. */
const BEGINS = 5;
/** After this time without work they go, and their memory with them. */
const REST = 60_000;

/** What a saved file is called beside the title of its list. */
const KINDS = ['', '单词卡片', '自测表', '抄写表', '复习表'];

/** A list that waits, or is being made. */
interface Order {
  /** In hand until the list is made, so that it stays theirs when they leave. */
  player: Player;
  list: PaperList;
  words: number;
  done: Promise<void>;
}

/**
 * Has word lists made into files, one after the other, and keeps the last ones of each player, and of all. Who wants a page
 * waits for nobody's books, and a book waits for the pages of others only as long as it takes itself.
 */
export class PaperLists {
  private readonly folder: string;
  private orders: Order[] = [];
  /** How large the file of each list is, the oldest first. */
  private readonly sizes = new Map<string, number>();
  private readonly printers = new Makers<WordList>({
    script: new URL('./print.ts', import.meta.url),
    packages: ['@napi-rs/canvas', 'sharp', 'wawoff2/decompress.js'],
    atMost: 1,
    rest: REST,
  });

  constructor(
    folder: string,
    private readonly accounts: Accounts,
    private readonly now: () => number,
  ) {
    this.folder = join(folder, 'paper');
    mkdirSync(this.folder, { recursive: true });
    const files = readdirSync(this.folder).map((name) => ({ name, ...statSync(join(this.folder, name)) }));
    for (const { name, size } of files.sort((one, other) => one.mtimeMs - other.mtimeMs))
      this.sizes.set(parse(name).name, size);
  }

  isMaking = (list: PaperList) => this.orders.some((order) => order.list === list);

  begin(account: Account, asked: Omit<WordList, 'words'> & { words: readonly Word[] }): ExportJob {
    const { player } = account;
    if (player.paper.some(this.isMaking)) throw new Refusal('上一个词表还在生成中，请稍等一下');
    const list: PaperList = {
      id: (player.paper[0]?.id ?? 0) + 1,
      key: randomBytes(16).toString('base64url'),
      title: asked.title,
      type: asked.CardType,
      time: this.now(),
    };
    const dropped = player.paper.splice(KEPT - 1).map(({ key }) => key);
    player.paper.unshift(list);
    const words = asked.words.map(({ word }) => word);
    const done = this.carryOut(account, list, { ...asked, words })
      .then(() => this.tidy([list.key, ...dropped]))
      .then(() => this.tidy(this.dropOldest()));
    this.orders.push({ player, list, words: words.length, done });
    // Who waits gives up then, so all that was ordered before counts, too.
    const wordsAhead = this.orders.reduce((sum, order) => sum + order.words, 0);
    return { Id: list.id, PredictTime: BEGINS + Math.ceil(wordsAhead / WORDS_A_SECOND) };
  }

  async answer(key: string, response: ServerResponse) {
    const list = this.sizes.has(key) && this.find(key);
    if (!list) throw new HttpRefusal(404, 'There is no such list');
    const name = `${list.title} ${KINDS[list.type]}`.replace(/[^\p{L}\p{N}.-]+/gu, ' ').trim();
    response.setHeader('Content-Disposition', `inline; filename*=UTF-8''${encodeURIComponent(name)}.pdf`);
    response.setHeader('Cache-Control', 'no-store');
    send(response, 200, 'application/pdf', await readFile(this.fileOf(key)));
  }

  private fileOf = (key: string) => join(this.folder, `${key}.pdf`);

  private ownerOf(key: string) {
    for (const { account } of this.accounts.inOrder(`paper ${key}`)) return account;
  }

  private find = (key: string) => this.ownerOf(key)?.player.paper.find((list) => list.key === key);

  /** While the lists of all are too much for the disk, takes the oldest from their players. Gives their keys. */
  private *dropOldest() {
    let size = [...this.sizes.values()].reduce((sum, each) => sum + each, 0);
    for (const [key, each] of this.sizes) {
      if (size <= MOST) return;
      size -= each;
      const owner = this.ownerOf(key);
      if (owner) {
        owner.player.paper = owner.player.paper.filter((list) => list.key !== key);
        // A full disk takes nothing before the file is gone.
        this.accounts.keep(owner);
      }
      yield key;
    }
  }

  /** Removes those of these files that are on no player's list any more. What can't be removed now goes another time. */
  async tidy(keys: Iterable<string>) {
    try {
      for (const key of keys) {
        if (!this.accounts.isOpen) return;
        const isNeeded = this.orders.some(({ list }) => list.key === key) || this.find(key);
        if (!isNeeded) {
          await rm(this.fileOf(key), { force: true });
          this.sizes.delete(key);
        }
        await setImmediate();
      }
    } catch (error) {
      console.error('Old word lists were not removed:', error);
    }
  }

  /** Also what was left behind by a server that ended too soon. */
  tidyAll = () => this.tidy([...this.sizes.keys()]);

  /** Done once nothing is being made any more. */
  settle = () => Promise.all(this.orders.map(({ done }) => done));

  private async carryOut(account: Account, list: PaperList, asked: WordList) {
    // When it would be made if nobody else had ordered anything.
    const place = performance.now() + (1000 * asked.words.length) / WORDS_A_SECOND;
    try {
      const file = await this.printers.make(asked, [{ place }]);
      // The player is told for good that the file is there.
      await writeFile(this.fileOf(list.key), file, { mode: 0o600, flush: true });
      this.sizes.set(list.key, file.length);
      list.isReady = true;
    } catch (error) {
      logFor(`${account.id}`, `A word list of account ${account.id} was not made:`, error);
    }
    await this.accounts.keep(account);
    this.orders = this.orders.filter((order) => order.list !== list);
  }
}
