/**
 * Types for a turn that one process has at a time; `takeTurn` gives nothing once it is ours.
 */
export function takeTurn(file: string): Promise<{ ended: Promise<void> } | undefined>;
export function waitForTurn(file: string, waits?: () => void): Promise<void>;
export function isTaken(file: string): Promise<boolean>;
