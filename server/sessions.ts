// Who has chosen a server gets a token, with which the game lets him in once.
import { randomUUID } from 'node:crypto';
import { now } from './frame';

const LASTS = 300,
  /** the oldest first */
  sessions = new Map<string, { account: string; ends: number }>();

export function openSession(account: string) {
  for (const [token, { ends }] of sessions)
    if (ends < now()) sessions.delete(token);
    else break;
  const token = randomUUID();
  sessions.set(token, { account, ends: now() + LASTS });
  return token;
}
export function redeem(token: string, account: string) {
  const session = sessions.get(token);
  sessions.delete(token);
  return session?.account === account && session.ends >= now();
}
