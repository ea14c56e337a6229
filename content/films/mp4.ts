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
import { assign } from '../../src/engine/assign';
import { PIXELS } from './places';

export const PICTURES_A_SECOND = 12;

/** The colours that `Pixels` writes. Untold, each browser would guess. */
const COLOURS = { primaries: 'bt709', transfer: 'bt709', matrix: 'bt709', fullRange: false } as const;

registerAacEncoder();

export interface Sound {
  samples: Float32Array;
  rate: number;
}

/** A picture that is seen from this second on until the next one comes. */
export interface Picture {
  from: number;
  /** The colours as `Pixels` keeps them. */
  pixels: Uint8Array;
}

/** Puts pictures and their sound into one file that every browser plays. */
export async function writeMp4(pictures: AsyncIterable<Picture>, length: number, { samples, rate }: Sound) {
  const target = new BufferTarget();
  const output = new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target });
  const video = new EncodedVideoPacketSource('avc');
  const audio = new AudioSampleSource({ codec: 'aac', bitrate: 28_000 });
  output.addVideoTrack(video);
  output.addAudioTrack(audio);
  await output.start();

  const { film, times } = await encode(pictures);
  const silent = new Input({ source: new BufferSource(film), formats: [MP4] });
  const track = await silent.getPrimaryVideoTrack();
  if (!track) throw new Error('the film has no pictures');
  const config = await track.getDecoderConfig();
  const decoderConfig = config ? { ...config, colorSpace: COLOURS } : undefined;
  let next = 0;
  // The encoder calls every picture a key picture, and a film would be wound to the rest of another moment.
  const checked = { verifyKeyPackets: true };
  for await (const packet of new EncodedPacketSink(track).packets(undefined, undefined, checked)) {
    const timestamp = times[next++];
    const duration = (times[next] ?? length) - timestamp;
    await video.add(packet.clone({ timestamp, duration }), { decoderConfig });
  }
  const heard = new AudioSample({
    data: samples,
    format: 'f32',
    numberOfChannels: 1,
    sampleRate: rate,
    timestamp: 0,
  });
  await audio.add(heard);
  heard.close();
  await output.finalize();
  return new Uint8Array(target.buffer as ArrayBuffer);
}

let films = 0;

/** A silent film, and when each of its pictures comes. */
async function encode(pictures: AsyncIterable<Picture>) {
  const encoder = await H264.createH264MP4Encoder();
  assign(encoder, {
    ...PIXELS,
    // All encoders write into one folder.
    outputFilename: `${films++}.mp4`,
    frameRate: PICTURES_A_SECOND,
    speed: 10,
    quantizationParameter: 28,
    // A player who winds the film waits for the last key picture before that place.
    groupOfPictures: 5 * PICTURES_A_SECOND,
  });
  encoder.initialize();
  const end = () => {
    encoder.finalize();
    const film = encoder.FS.readFile(encoder.outputFilename);
    encoder.FS.unlink(encoder.outputFilename);
    encoder.delete();
    return film;
  };
  const times: number[] = [];
  try {
    for await (const { from, pixels } of pictures) {
      times.push(from);
      encoder.addFrameYuv(pixels);
    }
  } catch (error) {
    // Nothing stays of a film that was given up.
    end();
    throw error;
  }
  return { film: end(), times };
}
