import { wallClock } from '../engine/time/clock';
import { PbSocket } from '../net/PbSocket';
import type { Failed } from './Service';

type Send = (done: () => void, failed: Failed) => void;

interface Letter {
  send: Send;
  triesLeft: number;
}

const TRIES = 5;
/** An answer that the server passes over must not hold up the others. */
const PATIENCE = 10_000;

/**
 * Brings answers to the server one after the other. What gets lost with the connection is sent again: the server
 * counts each word once. It goes on after the exercise was closed.
 */
class AnswerPost {
  private readonly letters: Letter[] = [];

  add(send: Send) {
    this.letters.push({ send, triesLeft: TRIES });
    if (this.letters.length === 1) this.deliver();
  }

  private deliver() {
    const [letter] = this.letters;
    if (!letter) return;
    letter.triesLeft--;
    const onWay = () => this.letters[0] === letter;
    const next = () => {
      if (!onWay()) return;
      wallClock.cancelAll(letter);
      this.letters.shift();
      this.deliver();
    };
    const failed = () => {
      if (onWay() && !PbSocket.getStatus() && letter.triesLeft) this.deliver();
      else next();
    };
    wallClock.after(PATIENCE, next, letter);
    letter.send(next, failed);
  }
}

export const answerPost = new AnswerPost();
