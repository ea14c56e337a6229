const audioSession = (globalThis.navigator as { audioSession?: { type: string } } | undefined)?.audioSession;

let microphones = 0;

/**
 * An iPhone that is switched to silent plays films, but the sounds of a page only when these are said to be what it is
 * about. Such a page gets no microphone: until the last one is closed, the device decides.
 */
export function playAloud() {
  if (audioSession && !microphones) audioSession.type = 'playback';
}

/** Before a microphone is asked for. Returns what tells that it is closed. */
export function makeWayForMicrophone() {
  microphones++;
  if (audioSession) audioSession.type = 'auto';
  return () => {
    microphones--;
    playAloud();
  };
}
