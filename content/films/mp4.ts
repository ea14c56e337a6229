import { registerAacEncoder } from '@mediabunny/aac-encoder';
import H264 from 'h264-mp4-encoder';
import {
  AudioSample,
  AudioSampleSource,
  BufferSource,
  BufferTarget,
  EncodedPacketSink,
  EncodedVideoPacketSource,
  Input,
  MP4,
  Mp4OutputFormat,
  Output,
} from 'mediabunny';
import { HIGH, WIDE } from './places';

export const PICTURES_A_SECOND = 12;

registerAacEncoder();

export interface Sound {
  samples: Float32Array;
  rate: number;
}

/** Puts pictures, as `Pixels` keeps them, and their sound into one file that every browser plays. */
export async function writeMp4(pictures: Iterable<Uint8Array>, { samples, rate }: Sound) {
  const target = new BufferTarget();
  const output = new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target });
  const video = new EncodedVideoPacketSource('avc');
  const audio = new AudioSampleSource({ codec: 'aac', bitrate: 28_000 });
  output.addVideoTrack(video, { frameRate: PICTURES_A_SECOND });
  output.addAudioTrack(audio);
  await output.start();

  const silent = new Input({ source: new BufferSource(await encode(pictures)), formats: [MP4] });
  const track = await silent.getPrimaryVideoTrack();
  if (!track) throw new Error('the film has no pictures');
  const decoderConfig = (await track.getDecoderConfig()) ?? undefined;
  // The encoder calls every picture one that stands alone, and a film would be wound to the rest of another moment.
  const checked = { verifyKeyPackets: true };
  for await (const packet of new EncodedPacketSink(track).packets(undefined, undefined, checked))
    await video.add(packet, { decoderConfig });
  const heard = new AudioSample({
    ...{ data: samples, format: 'f32', numberOfChannels: 1, sampleRate: rate, timestamp: 0 },
  });
  await audio.add(heard);
  heard.close();
  await output.finalize();
  return new Uint8Array(target.buffer as ArrayBuffer);
}

/** A silent film. */
async function encode(pictures: Iterable<Uint8Array>) {
  const encoder = await H264.createH264MP4Encoder();
  Object.assign(encoder, {
    ...{ width: WIDE, height: HIGH, frameRate: PICTURES_A_SECOND },
    speed: 10,
    quantizationParameter: 36,
    // Whoever winds the film waits for the picture that stands alone before.
    groupOfPictures: 8 * PICTURES_A_SECOND,
  });
  encoder.initialize();
  for (const picture of pictures) encoder.addFrameYuv(picture);
  encoder.finalize();
  const film = encoder.FS.readFile(encoder.outputFilename);
  encoder.delete();
  return film;
}
