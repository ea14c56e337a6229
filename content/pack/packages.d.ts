// The package's main file can't be imported by name from Node; this one can.
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
