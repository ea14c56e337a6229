import { randomBytes } from 'node:crypto';
import { mkdirSync, openAsBlob } from 'node:fs';
import { readdir, rm, stat, writeFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { join, parse } from 'node:path';
import { setImmediate, setTimeout } from 'node:timers/promises';
import { Makers } from '../../content/pack/makers';
import type { Word } from '../../content/words/Word';
import type { ExportJob } from '../../src/net/protocol/bookRecords';
import type { Account, Accounts } from '../Accounts';
import { sendPart } from '../content/sendPart';
import { HttpRefusal } from '../http/exchange';
import { logFor } from '../log';
import type { Player } from '../player/Player';
import type { PaperList } from '../rules/paperList';
import { Refusal } from '../socket/Refusal';
import { AmongEquals } from '../turns/amongEquals';
import type { WordList } from './print';

const KEPT = 10;
/** In bytes, for the lists of all players: some thousands. Whoever misses an older one has it made anew. */
const MOST = 1 << 30;
/** So much stays then: to look through all takes a moment. */
const ENOUGH = (3 / 4) * MOST;
/** The last lists of all stay: somebody may be about to print them. */
const FRESH = 10;
/** How fast lists are made on a busy machine. A waiting player sees the file as soon as it is there. */
const WORDS_A_SECOND = 400;
/** In ms: the shortest list takes about so long. */
const TAKES = 100;
/** In seconds: who makes them may have to begin anew. */
const BEGINS = 5;
/** After this time without work they go, and their memory with them. */
const REST = 60_000;

/** In ms. While the game begins anew, visitors wait, and proxies let them for half a minute. */
const LONGEST_END = 10_000;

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
  private sizes = new Map<string, number>();
  private tidied = Promise.resolve();
  private readonly readers = new AmongEquals();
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
      .then(() => this.inTurn(() => this.drop()));
    this.orders.push({ player, list, words: words.length, done });
    // Who waits gives up then, so all that was ordered before counts, too.
    const wordsAhead = this.orders.reduce((sum, order) => sum + order.words, 0);
    return { Id: list.id, PredictTime: BEGINS + Math.ceil(wordsAhead / WORDS_A_SECOND) };
  }

  async answer(key: string, response: ServerResponse) {
    const list = this.find(key);
    const open = async () => openAsBlob(this.fileOf(key));
    const file = list && (await open().catch(() => {}));
    if (!file) throw new HttpRefusal(404, 'There is no such list');
    const name = `${list.title} ${KINDS[list.type]}`.replace(/[^\p{L}\p{N}.-]+/gu, ' ').trim();
    response.setHeader('Content-Disposition', `inline; filename*=UTF-8''${encodeURIComponent(name)}.pdf`);
    response.setHeader('Cache-Control', 'no-store');
    await sendPart(response, 'application/pdf', file);
  }

  private fileOf = (key: string) => join(this.folder, `${key}.pdf`);

  private ownerOf(key: string) {
    for (const { account } of this.accounts.inOrder(`paper ${key}`)) return account;
  }

  private find = (key: string) => this.ownerOf(key)?.player.paper.find((list) => list.key === key);

  /**
   * Once the lists of all are too much for the disk, takes some from players who have learnt least, the oldest first: anybody
   * can make up players who order lists.
   */
  private async drop() {
    let size = [...this.sizes.values()].reduce((sum, each) => sum + each, 0);
    if (size <= MOST) return;
    const owners = new Map<string, Account | undefined>();
    for (const key of [...this.sizes.keys()].slice(0, -FRESH)) {
      owners.set(key, this.ownerOf(key));
      await setImmediate();
    }
    const wordsOf = (owner?: Account) => owner?.standing?.words ?? 0;
    for (const [key, owner] of [...owners].sort(([, one], [, other]) => wordsOf(one) - wordsOf(other))) {
      if (size <= ENOUGH || !this.accounts.isOpen) return;
      size -= this.sizes.get(key) ?? 0;
      if (owner) {
        owner.player.paper = owner.player.paper.filter((list) => list.key !== key);
        // Not awaited: a full disk takes it only once the file is gone.
        this.accounts.keep(owner);
      }
      await this.removeUnlisted(key);
    }
  }

  /** Removes those of these files that are on no player's list any more. */
  tidy = (keys: string[]) =>
    this.inTurn(async () => {
      for (const key of keys) await this.removeUnlisted(key);
    });

  /** One after the other, so that each knows what is left. */
  private inTurn(work: () => Promise<void>) {
    this.tidied = this.tidied
      .then(work)
      .catch((error) => console.error('Old word lists were not removed:', error));
    return this.tidied;
  }

  /** What can't be removed now goes another time. */
  private async removeUnlisted(key: string) {
    if (!this.accounts.isOpen) return;
    const isNeeded = this.orders.some(({ list }) => list.key === key) || this.find(key);
    if (!isNeeded)
      await rm(this.fileOf(key), { force: true }).then(
        () => this.sizes.delete(key),
        (error) => console.error('An old word list was not removed:', error),
      );
    await setImmediate();
  }

  /** Also what was left behind by a server that ended too soon. */
  async tidyAll() {
    const names = await readdir(this.folder).catch(() => []);
    const files = await Promise.all(
      names.map(async (name) => {
        const { size, mtimeMs } = await stat(join(this.folder, name)).catch(() => ({ size: 0, mtimeMs: 0 }));
        return { key: parse(name).name, size, mtimeMs };
      }),
    );
    files.sort((one, other) => one.mtimeMs - other.mtimeMs);
    // Some may have been made meanwhile.
    this.sizes = new Map([...files.map(({ key, size }) => [key, size] as const), ...this.sizes]);
    await this.tidy([...this.sizes.keys()]);
  }

  /** Done once nothing is being made any more. What takes too long then has failed. */
  async settle() {
    const all = this.orders.map(({ done }) => done);
    if (all.length) await Promise.race([Promise.all(all), setTimeout(LONGEST_END)]);
  }

  private async carryOut(account: Account, list: PaperList, asked: WordList) {
    // When it would be made if only equals had ordered anything.
    const made = performance.now() + (1000 * asked.words.length) / WORDS_A_SECOND;
    try {
      const file = await this.readers.wait(account, (ahead) =>
        this.printers.make(asked, [{ place: made + ahead * TAKES }]),
      );
      // The player is told for good that the file is there.
      await writeFile(this.fileOf(list.key), file, { mode: 0o600, flush: true });
      this.sizes.set(list.key, file.length);
      list.isReady = true;
    } catch (error) {
      logFor(`${account.id}`, `A word list of account ${account.id} was not made:`, error);
      // A full disk gets its room back.
      await rm(this.fileOf(list.key), { force: true }).catch(() => {});
    }
    await this.accounts.keep(account);
    this.orders = this.orders.filter((order) => order.list !== list);
  }
}
