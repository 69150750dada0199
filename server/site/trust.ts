import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

/** further pages that may use this server, joined by ',': http://192.168.1.2:8080 */
const ORIGINS = process.env.ORIGINS?.split(',') ?? [];

/**
 * Whether the page that sends this may play here: this server's own, or one that was named. Another name for this
 * machine does not count, since anybody can point a name of his at it. Who is no browser names no origin.
 */
export function isTrusted({ headers: { origin, host = '' } }: IncomingMessage) {
  if (!origin || ORIGINS.includes(origin)) return true;
  if (!URL.canParse(origin)) return false;
  const { host: page, hostname } = new URL(origin);
  return page === host && (hostname === 'localhost' || isIP(hostname.replace(/[[\]]/g, '')) > 0);
}
