import { timers } from '@engine';
import { mask } from './mask';

/** in seconds */
const PAUSE = 1;

export type Receiver = ((answer: any) => void) | null;
export interface HttpRequest {
  abort(): void;
  /** called in place of the receiver when the answer is an error, or not what was asked for */
  onRefused?: () => void;
}

/** Talks to the management service. */
export class HttpManager {
  static getInstance = () => HttpMgr;
  /** in milliseconds, for each try; 0 sets none */
  timeout = 15_000;
  protected url = '';

  /** the address that goes ahead of relative paths */
  init(url: string) {
    this.url = url;
  }
  /** Posts the body as JSON and hands over the answer. */
  post(path: string, body: unknown = null, done?: Receiver, base = this.url) {
    const address = path.startsWith('http') ? path : base + path;
    return this.persist(address, { method: 'POST', body: JSON.stringify(body) }, this.parse, done);
  }

  /** What could not be reached is asked again every second, until `abort()`. */
  protected persist(address: string, options: RequestInit, read: (text: string) => unknown, done?: Receiver) {
    let isAborted = false;
    const request: HttpRequest = { abort: () => void (isAborted = true) };
    const attempt = async () => {
      const answer = isAborted ? undefined : await this.ask(address, options).catch(() => undefined);
      if (isAborted) return;
      if (!answer) return timers.once(attempt, PAUSE);
      const value = answer.ok ? read(answer.text) : undefined;
      if (value === undefined) request.onRefused?.();
      else done?.(value);
    };
    void attempt();
    return request;
  }
  protected async ask(address: string, options: RequestInit) {
    console.debug('URL:', mask(address));
    try {
      const signal = this.timeout > 0 ? AbortSignal.timeout(this.timeout) : null,
        answer = await fetch(address, { ...options, signal });
      return { ok: answer.ok, text: await answer.text() };
    } catch (error) {
      const isLate = (error as Error).name === 'TimeoutError';
      console.warn(isLate ? '请求超时!!!------' : '请求错误!!!------', mask(address), error);
      throw error;
    }
  }
  /** the value that a text holds; what is no JSON is logged and gives none */
  protected parse(text: string) {
    console.debug('Http返回 :', mask(text));
    try {
      return JSON.parse(text);
    } catch (error) {
      console.log('err:', error);
    }
  }
}

export const HttpMgr = new HttpManager();
