/** An iPad, an iPhone or an iPod. */
export const onIos = () => /iPad|iPhone|iPod/.test(navigator.userAgent) && !('MSStream' in globalThis);

/** A phone or a tablet: there a text field brings up the keyboard. */
export const onMobile = () =>
  /AppleWebKit.*Mobile|Android|Adr|\(i[^;]+;( U;)? CPU.+Mac OS X/.test(navigator.userAgent);
