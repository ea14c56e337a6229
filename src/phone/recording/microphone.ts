import { assign } from '../../engine/assign';
import { makeWayForMicrophone } from '../../engine/sound/session';

/** An open microphone. It hears nothing before `start`, and is free for others after `close`. */
export interface Microphone {
  /** Samples a second. */
  rate: number;
  start(hear: (samples: Float32Array) => void): void;
  close(): void;
}

/** Runs beside the page and hands over what the microphone hears. */
const LISTENER = `registerProcessor('listener', class extends AudioWorkletProcessor {
  process([[samples]]) {
    if (samples) this.port.postMessage(samples.slice());
    return true;
  }
})`;

/** Pages that didn't come by a safe connection have no microphone at all. */
export const UNSAFE_PAGE = 'UnsafePage';

async function openInBrowser(): Promise<Microphone> {
  if (!isSecureContext) throw assign(new Error('No microphone without https'), { name: UNSAFE_PAGE });
  const closed = makeWayForMicrophone();
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true }).catch((error) => {
    closed();
    throw error;
  });
  const context = new AudioContext();
  const close = () => {
    for (const track of stream.getTracks()) track.stop();
    context.close();
    closed();
  };
  try {
    const listener = URL.createObjectURL(new Blob([LISTENER], { type: 'text/javascript' }));
    await context.audioWorklet.addModule(listener).finally(() => URL.revokeObjectURL(listener));
    const node = new AudioWorkletNode(context, 'listener', { numberOfOutputs: 0 });
    return {
      rate: context.sampleRate,
      start(hear) {
        node.port.onmessage = ({ data }) => hear(data);
        context.createMediaStreamSource(stream).connect(node);
        context.resume();
      },
      close() {
        // The browser keeps the node for the whole run, and all that was heard with it.
        node.port.onmessage = null;
        close();
      },
    };
  } catch (error) {
    close();
    throw error;
  }
}

/** Whether the player has allowed the microphone before. Without an answer the browser may be asking just now. */
export async function isAllowed() {
  const name = 'microphone';
  const permission = await globalThis.navigator?.permissions?.query({ name }).catch(() => undefined);
  return permission?.state === 'granted';
}

export let openMicrophone = openInBrowser;

/** Tests hand in their own. */
export function setMicrophone(open: () => Promise<Microphone>) {
  openMicrophone = open;
}
