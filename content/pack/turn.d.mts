export function takeTurn(file: string): Promise<{ ended: Promise<void> } | undefined>;
