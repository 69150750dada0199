import { HttpManager, HttpMgr as used, type Receiver } from '../network/HttpMgr';

/** What else can be fetched from the management service, and from elsewhere. */
class FurtherHttpManager extends HttpManager {
  request(address: string, done?: Receiver) {
    return this.persist(address, {}, this.parse, done);
  }
  requestText(address: string, done?: Receiver) {
    return this.persist(address, {}, text => ({ errcode: 0, text }), done);
  }
  /** The text of one of the service's files; no second try. */
  async getFile(name: string, done?: (text: string | undefined, isThere: boolean) => void) {
    const answer = await this.ask(`${this.url}file/${name}`, {}).catch(() => undefined);
    if (!answer || answer.ok) done?.(answer?.text, !!answer);
  }
  /** One try, with such headers. */
  async getWithHeader(path: string, headers: Record<string, string>, done?: Receiver) {
    const answer = await this.ask(this.url + path, { headers }).catch((error: Error) => {
        const [errcode, cause] = error.name === 'TimeoutError' ? [-3, 'timeout'] : [-4, 'error'];
        done?.({ errcode, errmsg: `XMLHttpRequest ${cause}` });
      }),
      value = answer?.ok ? this.parse(answer.text) : undefined;
    if (value !== undefined) done?.(value);
  }

  postPromise(path: string, body?: unknown, base?: string) {
    return new Promise<any>(done => this.post(path, body, done, base));
  }
  requestPromise(address: string) {
    return new Promise<any>(done => this.request(address, done));
  }
  requestTextPromise(address: string) {
    return new Promise<any>(done => this.requestText(address, done));
  }
  getFilePromise(name: string) {
    return new Promise<string | undefined>(done => this.getFile(name, done));
  }
  getWithHeaderPromise(path: string, headers: Record<string, string>) {
    return new Promise<any>(done => this.getWithHeader(path, headers, done));
  }
}

/** the one that the game uses, which can do all this from now on */
export const HttpMgr = Object.setPrototypeOf(used, FurtherHttpManager.prototype) as FurtherHttpManager;
