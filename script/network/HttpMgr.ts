import { timers } from '@engine';
import { mask } from './mask';

/** in milliseconds */
const TIME_LIMIT = 15_000;
/** in seconds */
const PAUSE = 1;

type Receiver = ((answer: any) => void) | null;
export interface HttpRequest {
  abort(): void;
  /** called in place of the receiver when the answer is an error, or not what was asked for */
  onRefused?: () => void;
}

/** the value that a text holds; what is no JSON is logged and gives none */
function parse(text: string) {
  console.debug('Http返回 :', mask(text));
  try {
    return JSON.parse(text);
  } catch (error) {
    console.log('err:', error);
  }
}

/** Talks to the management service. What could not be reached is asked again every second, until `abort()`. */
export class HttpManager {
  static getInstance = () => HttpMgr;
  /** in milliseconds, for each try; 0 sets none */
  timeout = TIME_LIMIT;
  private url = '';

  /** the address that goes ahead of relative paths */
  init(url: string) {
    this.url = url;
  }

  /** Posts the body as JSON and hands over the answer. */
  post(path: string, body: unknown = null, done?: Receiver, base = this.url) {
    const address = path.startsWith('http') ? path : base + path;
    return this.persist(address, { method: 'POST', body: JSON.stringify(body) }, parse, done);
  }
  request(address: string, done?: Receiver) {
    return this.persist(address, {}, parse, done);
  }
  requestText(address: string, done?: Receiver) {
    return this.persist(address, {}, text => ({ errcode: 0, text }), done);
  }

  /** The text of one of the service's files; no second try. */
  async getFile(name: string, done?: (text: string | undefined, isThere: boolean) => void) {
    const answer = await this.ask(`${this.url}file/${name}`, {});
    if (!answer || answer.ok) done?.(answer?.text, !!answer);
  }
  /** One try, with such headers. */
  async getWithHeader(path: string, headers: Record<string, string>, done?: Receiver) {
    const failed = (isLate: boolean) =>
      done?.(
        isLate
          ? { errcode: -3, errmsg: 'XMLHttpRequest timeout' }
          : { errcode: -4, errmsg: 'XMLHttpRequest error' },
      );
    const answer = await this.ask(this.url + path, { headers }, failed),
      value = answer?.ok ? parse(answer.text) : undefined;
    if (value !== undefined) done?.(value);
  }

  postPromise = (path: string, body?: unknown, base?: string) =>
    new Promise<any>(done => this.post(path, body, done, base));
  requestPromise = (address: string) => new Promise<any>(done => this.request(address, done));
  requestTextPromise = (address: string) => new Promise<any>(done => this.requestText(address, done));
  getFilePromise = (name: string) => new Promise<string | undefined>(done => this.getFile(name, done));
  getWithHeaderPromise = (path: string, headers: Record<string, string>) =>
    new Promise<any>(done => this.getWithHeader(path, headers, done));

  private persist(address: string, options: RequestInit, read: (text: string) => unknown, done?: Receiver) {
    let aborted = false;
    const request: HttpRequest = { abort: () => void (aborted = true) };
    const attempt = async () => {
      const answer = aborted ? undefined : await this.ask(address, options);
      if (aborted) return;
      if (!answer) return timers.once(attempt, PAUSE);
      const value = answer.ok ? read(answer.text) : undefined;
      if (value === undefined) request.onRefused?.();
      else done?.(value);
    };
    void attempt();
    return request;
  }
  /** nothing when the service could not be reached */
  private async ask(address: string, options: RequestInit, failed?: (isLate: boolean) => void) {
    console.debug('URL:', mask(address));
    const signal = this.timeout > 0 ? AbortSignal.timeout(this.timeout) : null;
    try {
      const answer = await fetch(address, { ...options, signal });
      return { ok: answer.ok, text: await answer.text() };
    } catch (error) {
      const isLate = (error as Error).name === 'TimeoutError';
      console.warn(isLate ? '请求超时!!!------' : '请求错误!!!------', mask(address), error);
      failed?.(isLate);
    }
  }
}

export const HttpMgr = new HttpManager();
