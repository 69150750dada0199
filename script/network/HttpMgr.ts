import { timers } from '@engine';
import { mask } from './mask';

/** in milliseconds */
const TIME_LIMIT = 15_000;
/** in seconds */
const PAUSE = 1;

interface Answer {
  ok: boolean;
  text: string;
}
export interface HttpRequest {
  abort(): void;
  /** called in place of the receiver when the answer is an error or no JSON */
  onRefused?: () => void;
}

/** nothing when the service could not be reached */
async function ask(address: string, body: unknown): Promise<Answer | undefined> {
  console.debug('Post URL:', mask(address));
  try {
    const signal = AbortSignal.timeout(TIME_LIMIT),
      answer = await fetch(address, { method: 'POST', body: JSON.stringify(body), signal });
    return { ok: answer.ok, text: await answer.text() };
  } catch (error) {
    console.warn('请求错误!!!------', mask(address), error);
  }
}

/** the value that a good answer holds; others are logged and give none */
function parse({ ok, text }: Answer) {
  console.debug('Http Post返回 :', mask(text));
  try {
    if (ok) return JSON.parse(text);
  } catch (error) {
    console.log('err:', error);
  }
}

/** Talks to the management service. */
class HttpManager {
  private url = '';

  /** the address that goes ahead of relative paths */
  init(url: string) {
    this.url = url;
  }

  /**
   * Posts the body as JSON and hands over the answer. A service that can't be reached is asked again
   * every second, until `abort()` of what this returns.
   */
  post(path: string, body: unknown = null, done?: ((answer: any) => void) | null, base = this.url) {
    const address = path.startsWith('http') ? path : base + path;
    let aborted = false;
    const request: HttpRequest = { abort: () => void (aborted = true) };
    const attempt = async () => {
      const answer = aborted ? undefined : await ask(address, body);
      if (aborted) return;
      if (!answer) return timers.once(attempt, PAUSE);
      const value = parse(answer);
      if (value === undefined) request.onRefused?.();
      else done?.(value);
    };
    void attempt();
    return request;
  }
}

export const HttpMgr = new HttpManager();
