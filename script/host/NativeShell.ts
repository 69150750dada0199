/** The app around a native build. A page has none. */
export interface NativeShell {
  os: 'android' | 'ios';
  /** calls a static method of one of the app's own classes, which answers at once */
  call(className: string, method: string, ...texts: string[]): unknown;
  restart(): void;

  /** a folder for files of the game's own */
  writablePath: string;
  /** where the app looks for the game's files, first to last */
  searchPaths: string[];
  readText(path: string): string | undefined;
  writeFile(path: string, content: Uint8Array): void;
}

declare global {
  var nativeShell: NativeShell | undefined;
}
