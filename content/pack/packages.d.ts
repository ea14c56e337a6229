// The package's main file can't be imported by name from Node; this one can.
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
declare module 'wawoff2/decompress.js' {
  /** The font lies in memory that the next one takes over. */
  export default function unpack(font: Uint8Array): Promise<Uint8Array>;
}
