export const root: string;
export function stop(line: string): never;
export function endUnlessPacked(code: number | null): void;
