import type { Drawn } from './shelf';

/** Pictures that had to make room, as small as files: the browser unpacks one beside the page, in less time than it takes to
 *  paint it. */
const ROOM = 16_000_000;

export class Packs {
  /** the least recently used first; nothing where this browser can't make one */
  private kept = new Map<string, Promise<Blob | null>>();
  private bytes = 0;
  private packer?: Worker;
  private count = 0;
  private awaited = new Map<number, (file: Blob | null) => void>();

  /** ends when the picture is free */
  async put(key: string, drawn: Drawn) {
    if (this.kept.has(key)) return;
    const id = ++this.count;
    this.kept.set(key, new Promise(done => this.awaited.set(id, done)));
    this.packer ??= this.employ();
    const picture = await createImageBitmap(drawn);
    this.packer.postMessage([id, picture], [picture]);
  }
  /** undefined for what was never packed; then, or if it ends with nothing, it has to be painted */
  take(key: string): Promise<ImageBitmap | null> | undefined {
    const file = this.kept.get(key);
    if (!file) return;
    this.kept.delete(key);
    this.kept.set(key, file);
    return file.then(it => it && createImageBitmap(it)).catch(() => null);
  }

  private employ() {
    const packer = new Worker(new URL('./packer.ts', import.meta.url), { type: 'module' });
    packer.onmessage = ({ data: [id, file] }: MessageEvent<[number, Blob | null]>) => this.receive(id, file);
    packer.onerror = () => {
      for (const id of this.awaited.keys()) this.receive(id, null);
    };
    return packer;
  }
  private receive(id: number, file: Blob | null) {
    this.awaited.get(id)!(file);
    this.awaited.delete(id);
    this.bytes += file?.size ?? 0;
    void this.trim();
  }
  private async trim() {
    for (const [oldest, file] of this.kept) {
      if (this.bytes <= ROOM) return;
      this.kept.delete(oldest);
      this.bytes -= (await file)?.size ?? 0;
    }
  }
}
