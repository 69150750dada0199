// What requests have changed since the files of players and world were last written. A line is on the disk before the reply
// leaves: when the server is killed, its next start goes on from there, and nobody loses what he has been told.
import {
  appendFileSync,
  closeSync,
  fstatSync,
  ftruncateSync,
  openSync,
  readFileSync,
  readdirSync,
  rmSync,
} from 'node:fs';

/** of one document */
export interface Change {
  /** of the player; 0 for the world */
  id: number;
  account: string;
  /** marks of the state that it continues, and of the one to which it leads */
  from: string;
  to: string;
  time: number;
  /** the changed parts, as JSON */
  parts: Record<string, string>;
}

/** It has a page for the time between two writings, journal-1 and so on: one line a request. */
export class Journal {
  private pages: number[];
  private file?: number;

  constructor(private readonly folder: string) {
    this.pages = readdirSync(folder)
      .flatMap(name => Number(/^journal-(\d+)$/.exec(name)?.[1]) || [])
      .sort((one, other) => one - other);
  }
  private pathOf(page: number) {
    return `${this.folder}/journal-${page}`;
  }

  /** What an earlier run of the game had no time to write into the files. Of a line that has no end nobody was told. */
  read(): Change[] {
    return this.pages.flatMap(page =>
      readFileSync(this.pathOf(page), 'utf8')
        .split('\n')
        .slice(0, -1)
        .flatMap(line => {
          try {
            return JSON.parse(line);
          } catch {
            console.warn('a line of the journal is spoilt, and passed over');
            return [];
          }
        }),
    );
  }
  /** throws when the disk doesn't take it: then it has never been here */
  add(changes: Change[]) {
    this.file ??= this.begin();
    const size = fstatSync(this.file).size;
    try {
      appendFileSync(this.file, JSON.stringify(changes) + '\n');
    } catch (error) {
      ftruncateSync(this.file, size);
      throw error;
    }
  }
  private begin() {
    const page = (this.pages.at(-1) ?? 0) + 1,
      file = openSync(this.pathOf(page), 'w');
    this.pages.push(page);
    return file;
  }
  /** Begins a new page. Once the files hold what the former ones tell, the function that is returned throws them away. */
  turn() {
    const past = [...this.pages];
    if (this.file) closeSync(this.file);
    this.file = undefined;
    return () => {
      for (const page of past) rmSync(this.pathOf(page), { force: true });
      this.pages = this.pages.filter(page => !past.includes(page));
    };
  }
}
