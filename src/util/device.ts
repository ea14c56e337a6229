/** An iPad, an iPhone or an iPod. */
export const onIos = () => /iPad|iPhone|iPod/.test(navigator.userAgent) && !('MSStream' in globalThis);
