import type { NativeShell } from './NativeShell';

/** What a version of the game consists of. */
export interface Manifest {
  version: string;
  /** folder of the files, and address of the newest manifest */
  packageUrl: string;
  remoteManifestUrl: string;
  searchPaths: string[];
  /** by path; the digest is SHA-256 in hexadecimal digits */
  assets: Record<string, { size: number; digest: string }>;
}

const MANIFEST = '/project.manifest';
/** downloads side by side */
const LINES = 6;

async function digestOf(content: Uint8Array<ArrayBuffer>) {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', content));
  return Array.from(digest, byte => byte.toString(16).padStart(2, '0')).join('');
}

async function download(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  return answer;
}

/** Brings the files of a newer version into a folder of the game's own. */
export class AssetsManager {
  /** the version that runs: the last one brought, or else the one in the package */
  readonly local: Manifest | undefined;

  constructor(
    private shell: NativeShell,
    private folder: string,
    packaged: string,
  ) {
    this.local = this.read(folder + MANIFEST) ?? this.read(packaged);
  }
  /** Nothing if it isn't there, or damaged: the app may have been ended while it was written. */
  private read(path: string): Manifest | undefined {
    const text = this.shell.readText(path);
    try {
      return text ? JSON.parse(text) : undefined;
    } catch (error) {
      console.error(`${path} is damaged:`, error);
    }
  }

  async fetchRemote(): Promise<Manifest> {
    return (await download(this.local!.remoteManifestUrl)).json();
  }

  /** the paths of the files that the running version lacks or has otherwise */
  changed({ assets }: Manifest) {
    return Object.keys(assets).filter(path => assets[path]!.digest !== this.local!.assets[path]?.digest);
  }

  /** Downloads files and gives the paths of those that did not arrive as they should. */
  async bring(paths: string[], { packageUrl, assets }: Manifest, arrived: (path: string) => void) {
    const waiting = [...paths],
      failed: string[] = [];
    const work = async () => {
      for (let path = waiting.pop(); path; path = waiting.pop())
        try {
          const content = new Uint8Array(await (await download(packageUrl + path)).arrayBuffer());
          if ((await digestOf(content)) !== assets[path]!.digest) throw new Error(path + ' is damaged');
          this.shell.writeFile(`${this.folder}/${path}`, content);
          arrived(path);
        } catch (error) {
          console.error(error);
          failed.push(path);
        }
    };
    await Promise.all(Array.from({ length: LINES }, work));
    return failed;
  }

  /** From the next start on the app finds the new files first. */
  adopt(remote: Manifest) {
    this.shell.writeFile(this.folder + MANIFEST, new TextEncoder().encode(JSON.stringify(remote)));
    this.shell.searchPaths = [...remote.searchPaths, ...this.shell.searchPaths];
    return this.shell.searchPaths;
  }
}
