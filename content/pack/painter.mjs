// A process of `painters.ts`.
import { page, paint, single } from './painting.mjs';

const crafts = { page, paint, single };

process.on('message', async ({ craft, given }) => {
  try {
    process.send({ content: await crafts[craft](...given) });
  } catch (error) {
    process.send({ problem: error.message });
  }
});
// The packer has let this painter go, or has ended.
process.once('disconnect', () => process.exit());
// The keys that end the game reach this process, too, while the packer still counts on it.
process.on('SIGINT', () => {});
