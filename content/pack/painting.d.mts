/*
 * Types the works of the painters, from which `paintApart` derives each craft's arguments.
 */
import type { OverlayOptions } from 'sharp';

/**
 * Sizes are before scaling: 100 by 50 at scale 2 gives 200 by 100 pixels.
 */
export function paint(svg: string, width: number, height: number, scale?: number): Promise<Buffer>;
export function single(png: Uint8Array, quality: number): Promise<Buffer>;
export function page(width: number, height: number, pictures: OverlayOptions[]): Promise<Buffer>;
