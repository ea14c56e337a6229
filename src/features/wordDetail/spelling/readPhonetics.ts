import type { SoundChunk } from '../../../net/protocol/dictionary';

/** The sounds of a word come as JSON inside JSON. A text that can't be read gives no sounds. */
export function readPhonetics(text = ''): SoundChunk[] {
  try {
    const inner = JSON.parse(text || '[]');
    const chunks = typeof inner === 'string' ? JSON.parse(inner) : inner;
    return Array.isArray(chunks) ? chunks : [];
  } catch {
    return [];
  }
}
