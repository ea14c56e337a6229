/**
 * Types for drawing each emoji of an SVG apart and putting it back as a picture.
 */
export function stampForLarge(svg: string, pixels: number): Promise<string>;
export function stampQuickly(svg: string, height: number): Promise<string>;
