import { Component, Label, Node, Progress, ref, storage } from '@engine';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { restartGame } from '../screens/restart';
import { AssetsManager, type Manifest } from './AssetsManager';

const VERSION = 'curVersion',
  SEARCH_PATHS = 'HotUpdateSearchPaths',
  FOLDER = 'remotePath',
  /** seconds before files that failed are fetched again */
  PAUSE = 3;

const megabytes = (bytes: number) => (bytes / 1024 / 1024).toFixed(1) + 'MB';

/**
 * Keeps a native build up to date without a new install, on the login screen. The login goes on with
 * HOTUPDATE_SUCCESS; after an update the game restarts.
 */
export class Hotupdate extends Component {
  /** the manifest in the app's package */
  mainifestUrl = 'project.manifest';
  private label = ref(Label);
  private versionStr = ref(Label);
  private pb = ref(Progress);
  private pbLab = ref(Label);
  private hint = ref(Node);
  private updating = false;
  private manager?: AssetsManager;
  /** what the last check has found on the server */
  private remoteVersion = '';

  async checkUpdate() {
    const shell = globalThis.nativeShell;
    if (!shell || globalThis.TovikSDK || this.updating) return;
    this.updating = true;
    this.label.text = '检查版本中...';
    const manager = (this.manager = new AssetsManager(shell, this.getRootPath(), this.mainifestUrl));
    this.versionStr.text = 'v' + (this.getCurVesion() ?? '');
    const remote = await this.findNewer(manager);
    if (remote) await this.hotUpdate(manager, remote);
    else EventMgr.raiseEvent(GameEvent.HOTUPDATE_SUCCESS);
    this.updating = false;
  }

  /** -1 when the game is to be updated, else 0: any difference counts, but for trailing parts that only the local version has */
  versionCompareHanle(local: string, remote: string) {
    const [has, wants] = [local.split('.'), remote.split('.')],
      isOther = (part: string, index: number) => parseInt(part) !== parseInt(has[index]!);
    return local !== remote && (wants.length > has.length || wants.some(isOther)) ? -1 : 0;
  }
  /** where new files go */
  getRootPath() {
    return (globalThis.nativeShell?.writablePath ?? '/') + FOLDER;
  }
  getCurVesion() {
    return storage.get(VERSION) ?? this.manager?.local?.version;
  }
  getRemoteVersion() {
    return this.remoteVersion;
  }

  private async findNewer(manager: AssetsManager) {
    if (!manager.local) return void console.debug('没有本地manifest文件，跳过热更.');
    try {
      const remote = await manager.fetchRemote();
      this.remoteVersion = remote.version;
      if (this.versionCompareHanle(manager.local.version, remote.version)) return remote;
      console.debug('已经更新到远程最新版本.');
    } catch (error) {
      console.error('下载远程manifest文件失败，跳过热更.', error);
    }
  }

  private async hotUpdate(manager: AssetsManager, remote: Manifest) {
    const all = manager.changed(remote),
      sizeOf = (path: string) => remote.assets[path]!.size,
      bytes = all.reduce((sum, path) => sum + sizeOf(path), 0);
    let files = 0,
      arrived = 0;
    this.hint.active = true;
    for (let missing = all; missing.length;) {
      this.label.text = '正在下载资源包';
      missing = await manager.bring(missing, remote, path => {
        arrived += sizeOf(path);
        this.updateCb(++files / all.length, arrived, bytes);
      });
      if (!missing.length) break;
      this.label.text = '更新失败. ';
      await new Promise<void>(resolve => this.once(resolve, PAUSE));
    }
    this.finish(manager, remote);
  }

  private updateCb(part: number, bytes: number, totalBytes: number) {
    this.pb.value = Math.round(part * 10) / 10;
    this.pbLab.text = `${Math.floor(part * 100)}%(${megabytes(bytes)}/${megabytes(totalBytes)})`;
  }

  private finish(manager: AssetsManager, remote: Manifest) {
    storage.set(SEARCH_PATHS, JSON.stringify(manager.adopt(remote)));
    storage.set(VERSION, remote.version);
    this.label.text = '更新完成，即将重启游戏. ';
    this.once(restartGame, 1);
  }
}
