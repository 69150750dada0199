// Every address of the local server.
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Content } from './content';
import { agreementAt, managementAt } from './management';
import { pictureFor } from './pictures';
import { tableAt } from './tables';
import { isTrusted } from './trust';

/**
 * Tries the possible sources for a request in turn: first the login's services, then the page,
 * tables, agreements and pictures. The result tells the caller whether a response was sent; after
 * false he still has to answer himself.
 */
type Page = (path: string) => Content | undefined;

/** Answers a request, unless it asks for something that is not here. */
export async function answer(request: IncomingMessage, response: ServerResponse, page?: Page) {
  const { origin, host = 'localhost' } = request.headers,
    address = `http://${host}${request.url}`;
  if (!URL.canParse(address)) return false;
  if (origin && isTrusted(request)) response.setHeader('access-control-allow-origin', origin);
  const url = new URL(address),
    told = isTrusted(request) && managementAt(url, request);
  if (told) {
    // The services read only the address, so the body is drained unread.
    request.resume();
    response.setHeader('content-type', 'application/json').end(JSON.stringify(told));
    return true;
  }
  if (request.method !== 'GET' && request.method !== 'HEAD') return false;
  // The first source that knows the path wins, so the page's own files go before all others.
  const path = url.pathname,
    content =
      page?.(path) ??
      tableAt(path) ??
      agreementAt(path) ??
      (await pictureFor(path, url.searchParams.get('ground')));
  await content?.send(request, response);
  return !!content;
}
