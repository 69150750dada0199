// Small texts that stay on the device, by key. Writes reach the device together a moment later, and what it refuses
// is still there until the page closes. Without a device, as in tests, everything stays in memory.

export type Device = Pick<globalThis.Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

class Storage {
  device?: Device;
  /** what this run has written; undefined for a key that was removed */
  #written = new Map<string, string | undefined>();
  #waiting = new Set<string>();

  get(key: string): string | undefined {
    if (this.#written.has(key)) return this.#written.get(key);
    return this.#try(device => device.getItem(key)) ?? undefined;
  }
  set(key: string, text: string | undefined) {
    this.#written.set(key, text === undefined ? undefined : String(text));
    if (!this.#waiting.size) setTimeout(() => this.flush(), 0);
    this.#waiting.add(key);
  }
  remove(key: string) {
    this.set(key, undefined);
  }
  clear() {
    this.#written.clear();
    this.#waiting.clear();
    this.#try(device => device.clear());
  }
  /** writes at once what still waits; the page calls it before it goes away */
  flush() {
    for (const key of this.#waiting) {
      const text = this.#written.get(key);
      this.#try(device => (text === undefined ? device.removeItem(key) : device.setItem(key, text)));
    }
    this.#waiting.clear();
  }
  /** a full or forbidden store is no reason to stop the game */
  #try<T>(use: (device: Device) => T): T | undefined {
    try {
      return this.device && use(this.device);
    } catch (error) {
      console.warn('storage:', error);
    }
  }
}

export const storage = new Storage();
