// What requests have changed since the files of players and world were last written. A line is on the disk before the reply
// leaves: when the server is killed, its next start goes on from there, and nobody loses what he has been told.
import { appendFileSync, closeSync, openSync, readFileSync, readdirSync, rmSync } from 'node:fs';

/** of one document */
export interface Change {
  /** of the player; 0 for the world */
  id: number;
  account: string;
  /** marks of the state that it continues, and of the one to which it leads */
  from: string;
  to: string;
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

  /** what an earlier run of the game had no time to write into the files */
  read(): Change[] {
    const lines = this.pages.flatMap(page => readFileSync(this.pathOf(page), 'utf8').split('\n'));
    return lines.filter(Boolean).flatMap(line => {
      try {
        return JSON.parse(line);
      } catch {
        console.warn('the journal ends in the middle of a line, whose reply nobody has had');
        return [];
      }
    });
  }
  add(changes: Change[]) {
    try {
      this.file ??= this.begin();
      appendFileSync(this.file, JSON.stringify(changes) + '\n');
    } catch (error) {
      console.error("the journal can't be written:", error);
    }
  }
  private begin() {
    const page = (this.pages.at(-1) ?? 0) + 1;
    this.pages.push(page);
    return openSync(this.pathOf(page), 'w');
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
