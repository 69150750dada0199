/** why the game doesn't start, in words for whoever starts it */
export class Hindrance extends Error {
  running?: string;
}
/** takes a folder of saves for this process, or throws a hindrance */
export function claimSaves(folder: string, address: string): void;
