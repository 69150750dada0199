/**
 * Adds up self sizes from a heap snapshot's JSON text, in megabytes.
 */
export function keptIn(snapshot: string): number;
